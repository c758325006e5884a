import {lineHeightScalingiOS} from '../../config/constants';
import type {GetFieldStyle} from './fieldStyle';

/** Only a line that doesn't fit gets the field's whole height. */
const TALLER_THAN_FIELD = 1.1;

/** A browser cuts a field's text off at its line, and Arabic letters reach below it. */
export const getFieldStyle: GetFieldStyle = (style, isMultiline) => {
  if (!isMultiline && typeof style?.height === 'number') return {lineHeight: style.height * TALLER_THAN_FIELD};
  // As on a device, a field without a height is as high as its text.
  const sizing = isMultiline && style?.height === undefined ? ({fieldSizing: 'content'} as object) : undefined;
  if (!style?.fontSize || (isMultiline && style.lineHeight)) return sizing;
  return {lineHeight: style.fontSize * lineHeightScalingiOS, ...sizing};
};
