export type FontFamily = 'ReadexPro-Light' | 'ReadexPro-Regular' | 'ReadexPro-Medium' | 'ReadexPro-SemiBold' | 'ReadexPro-Bold';

/** Whether drawing can begin: the fonts are there, or never will be. */
export type UseFontFiles = () => boolean;

/** On a phone they are part of the application. */
export const useFontFiles: UseFontFiles = () => true;
