/** The application's font files under their family names, as expo-font loads them. */
export const fonts = {
  'ReadexPro-Light': require('../../../assets/fonts/ReadexPro-Light.ttf'),
  'ReadexPro-Regular': require('../../../assets/fonts/ReadexPro-Regular.ttf'),
  'ReadexPro-Medium': require('../../../assets/fonts/ReadexPro-Medium.ttf'),
  'ReadexPro-SemiBold': require('../../../assets/fonts/ReadexPro-SemiBold.ttf'),
  'ReadexPro-Bold': require('../../../assets/fonts/ReadexPro-Bold.ttf'),
};

export type FontWeightName = 'LIGHT' | 'REGULAR' | 'MEDIUM' | 'SEMI-BOLD' | 'BOLD';

export const fontFamilies: Record<FontWeightName, keyof typeof fonts> = {
  LIGHT: 'ReadexPro-Light',
  REGULAR: 'ReadexPro-Regular',
  MEDIUM: 'ReadexPro-Medium',
  'SEMI-BOLD': 'ReadexPro-SemiBold',
  BOLD: 'ReadexPro-Bold',
};
