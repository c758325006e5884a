import type {GetSystemColorScheme} from './colorScheme';

export const getSystemColorScheme: GetSystemColorScheme = () => {
  if (window.matchMedia('(prefers-color-scheme: dark)').matches) return 'dark';
  return window.matchMedia('(prefers-color-scheme: light)').matches ? 'light' : undefined;
};
