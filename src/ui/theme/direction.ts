import {type FlexStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';

// Layouts are written for Arabic while the platform itself always lays out left to right; these functions mirror them for the others.

const isMirrored = () => getAppLanguageStore().appDirection === 'LTR';

type AlignSelf = FlexStyle['alignSelf'];
export type AlignItems = FlexStyle['alignItems'];
export type TextAlign = TextStyle['textAlign'];

export const getRowDirection = () => (isMirrored() ? 'row-reverse' : 'row');

/** For a row that wraps: its first child is the one read first. */
export const getReadingDirection = () => (isMirrored() ? 'row' : 'row-reverse');

export const getAlignItems = (value?: AlignItems): AlignItems => {
  if (!isMirrored()) return value;
  if (value === 'flex-start') return 'flex-end';
  return value === 'flex-end' ? 'flex-start' : value;
};

export const getAlignSelf = (value?: AlignSelf): AlignSelf => (value === 'flex-end' && isMirrored() ? 'flex-start' : value);

export const getTextAlign = (value?: TextAlign): TextAlign => (value === 'right' && isMirrored() ? 'left' : value);

/** A copy of the style with its row and its `alignSelf` turned the way the language reads. */
export const changeStyle = (style?: StyleProp<ViewStyle>): ViewStyle | undefined => {
  const flat = StyleSheet.flatten(style);
  if (!flat) return undefined;
  const copy = {...flat};
  if (copy.flexDirection === 'row') copy.flexDirection = getRowDirection();
  if ('alignSelf' in copy) copy.alignSelf = getAlignSelf(copy.alignSelf);
  return copy;
};
