import {CommonHelpers} from '../../core/CommonHelpers';

/** Digits of either Arabic kind become ASCII digits; all else stays. */
export const parseArabic = (text: string) => CommonHelpers.changeArabicNumbersToEnglish(text);

/** The number as the server and the phone sign-in know it. A plus sign that was typed begins a number with its own calling code. */
export const getFullPhoneNumber = (callingCode: string, typed: string) => {
  const digits = parseArabic(typed).replace(/\s/g, '');
  return digits.startsWith('+') ? digits : `+${callingCode}${digits}`;
};
