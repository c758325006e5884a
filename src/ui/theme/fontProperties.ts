import {Platform, type TextStyle} from 'react-native';
import {lineHeightScalingiOS} from '../../config/constants';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {getTextAlign, type TextAlign} from './direction';

type FontFunction = (weight?: string) => string | undefined;

export const getFontProperties = (
  size: number,
  unit: number,
  align: TextAlign,
  fontFn: FontFunction,
  weight?: string,
  color?: string,
): TextStyle => {
  const fontSize = size * unit;
  const style: TextStyle = {fontSize, textAlign: getTextAlign(align), fontFamily: fontFn(weight), color};
  // Elsewhere than on Android, Arabic letters that reach below the line would be cut off.
  const needsLineHeight = Platform.OS !== 'android' && getAppLanguageStore().appDirection === 'RTL';
  return needsLineHeight ? {...style, lineHeight: fontSize * lineHeightScalingiOS} : style;
};

/** For chat bubbles: their text stands on the side where its own script begins, except on iOS, which can't tell. */
export const getConversationFontProperties = (
  size: number,
  unit: number,
  align: TextAlign,
  fontFn: FontFunction,
  weight?: string,
  color?: string,
): TextStyle => {
  const fontSize = size * unit;
  const style: TextStyle = {fontSize, fontFamily: fontFn(weight), color};
  if (Platform.OS === 'android') return {...style, textAlign: 'auto'};
  return {...style, textAlign: Platform.OS === 'ios' ? getTextAlign(align) : 'auto', lineHeight: fontSize * lineHeightScalingiOS};
};
