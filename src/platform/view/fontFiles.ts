import {useFonts} from 'expo-font';

/** Whether drawing can begin: the fonts are there, or never will be. Takes the files by family name. */
export type UseFontFiles = (files: Record<string, number>) => boolean;

export const useFontFiles: UseFontFiles = files => {
  const [areLoaded, error] = useFonts(files);
  return areLoaded || error !== null;
};
