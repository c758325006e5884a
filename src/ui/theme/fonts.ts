import type {FontFamily} from '../../platform/view/fontFiles';

export type FontWeightName = 'LIGHT' | 'REGULAR' | 'MEDIUM' | 'SEMI-BOLD' | 'BOLD';

/** Each is also the name of a file in assets/fonts, which app.config.ts builds into the native projects. */
export const fontFamilies: Record<FontWeightName, FontFamily> = {
  LIGHT: 'ReadexPro-Light',
  REGULAR: 'ReadexPro-Regular',
  MEDIUM: 'ReadexPro-Medium',
  'SEMI-BOLD': 'ReadexPro-SemiBold',
  BOLD: 'ReadexPro-Bold',
};
