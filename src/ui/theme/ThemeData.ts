import {inputValidator} from '../../core/textChecks/validators';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {type AppUnits, type UnitName, unitOfName} from './appUnits';
import {type AppTheme, type ColorPalette, newHvcolors} from './colors';
import {type FontWeightName, fontFamilies} from './fonts';

export type HeaderKind = 'PUBLIC' | 'PRESOCIAL' | 'SOCIAL' | 'CONVERSATION';
export type ButtonSizeName = 'NEW_LARGE' | 'NEW_MEDIUM' | 'NEW_SMALL' | 'NEW_MINI';

export type ButtonSizeParameters = {
  width: number;
  height: number;
  /** A count of text units, for `ThemedText`. */
  fontSize: number;
  fontFamily: FontWeightName;
  borderRadius: number;
  marginBottom: number;
};

export type ThemeData = AppUnits & {
  newHvColors: ColorPalette;
  getHvFontSize: (count: number) => number;
  getHvLineHeight: (count: number) => number;
  getHvFont: (weight?: string) => string | undefined;
  getHvHeaderSize: (kind: HeaderKind) => number;
  getHvFooterSize: () => number;
  getHvFooterWithMarginSize: () => number;
  getHvTabHeaderSize: () => number;
  getHvTabHeaderWithMarginSize: () => number;
  buttonParametersBySize: (size?: string, text?: string) => ButtonSizeParameters;
  getUnitByAxisAndDeviceType: (tabletCount: number, phoneCount: number, tabletUnit: UnitName, phoneUnit: UnitName) => number;
};

const HEADER_ROWS: Record<HeaderKind, number> = {PUBLIC: 15.5, PRESOCIAL: 24, SOCIAL: 18, CONVERSATION: 22};
const FOOTER_ROWS = 21.6;
const FOOTER_MARGIN_ROWS = 4.4;
const TAB_HEADER_ROWS = 13;
const TAB_HEADER_MARGIN_ROWS = 2.2;

const BUTTON_COLUMNS: Record<ButtonSizeName, number> = {NEW_LARGE: 99, NEW_MEDIUM: 90, NEW_SMALL: 81, NEW_MINI: 46};

const isLowArabicEnding = (text?: string) =>
  !!text && getAppLanguageStore().appDirection === 'RTL' && inputValidator.checkForArabicLettersIssues(text);

export const getThemeData = (appTheme: AppTheme, units: AppUnits, isTablet: boolean): ThemeData => {
  const {unitY, childX, childY} = units;
  return {
    ...units,
    newHvColors: {...newHvcolors[appTheme]},
    getHvFontSize: count => count * childX,
    getHvLineHeight: count => {
      const height = count * childY;
      if (count >= 15) return height - 0.06 * height;
      return count <= 3 ? height + 0.5 * height : height;
    },
    getHvFont: weight => fontFamilies[weight as FontWeightName],
    getHvHeaderSize: kind => HEADER_ROWS[kind] * unitY,
    getHvFooterSize: () => FOOTER_ROWS * unitY,
    getHvFooterWithMarginSize: () => (FOOTER_ROWS + FOOTER_MARGIN_ROWS) * unitY,
    getHvTabHeaderSize: () => TAB_HEADER_ROWS * unitY,
    getHvTabHeaderWithMarginSize: () => (TAB_HEADER_ROWS + TAB_HEADER_MARGIN_ROWS) * unitY,
    buttonParametersBySize: (size, text) => ({
      width: (BUTTON_COLUMNS[size as ButtonSizeName] ?? BUTTON_COLUMNS.NEW_MINI) * childX,
      height: 13 * childY,
      fontSize: 5,
      fontFamily: 'REGULAR',
      borderRadius: 10 * childX,
      // Lifts a label whose last letter reaches below the line.
      marginBottom: isLowArabicEnding(text) ? 1.8 * childY : 0,
    }),
    getUnitByAxisAndDeviceType: (tabletCount, phoneCount, tabletUnit, phoneUnit) =>
      isTablet ? tabletCount * unitOfName(units, tabletUnit) : phoneCount * unitOfName(units, phoneUnit),
  };
};
