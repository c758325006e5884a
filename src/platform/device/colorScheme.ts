import {Appearance} from 'react-native';

export type GetSystemColorScheme = () => 'light' | 'dark' | undefined;

export const getSystemColorScheme: GetSystemColorScheme = () => {
  const scheme = Appearance.getColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : undefined;
};
