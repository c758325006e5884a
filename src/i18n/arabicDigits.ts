import {CommonHelpers} from '../core/CommonHelpers';
import {AppTranslations} from './AppTranslations';

/** In Arabic, a text or number with Arabic digits and commas; anything else stays as it is. */
export const changeFontToArabic = <Value>(value: Value): Value | string | undefined => {
  const isMappable = typeof value === 'string' || typeof value === 'number';
  return isMappable && AppTranslations.language === 'AR' ? CommonHelpers.transformToArabic(String(value)) : value;
};
