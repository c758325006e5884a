import {type CountryCode, getCountryCallingCode, isSupportedCountry, parsePhoneNumberFromString} from 'libphonenumber-js/min';
import {CommonHelpers} from '../../core/CommonHelpers';

/** Digits of either Arabic kind become ASCII digits; all else stays. */
export const parseArabic = (text: string) => CommonHelpers.changeArabicNumbersToEnglish(text);

/** Blanks, and the marks that a text copied from a mail or the phone's contacts may bring along. */
const UNSEEN = /[\s\p{Cf}]/gu;

/** A code or a number as it was meant, however it was typed or pasted. */
export const readTyped = (text: string) => parseArabic(text).replace(UNSEEN, '');

/** The number as the server and the phone sign-in know it. A plus sign that was typed begins a number with its own calling code. */
const getFullPhoneNumber = (callingCode: string, typed: string) => {
  const digits = readTyped(typed);
  return digits.startsWith('+') ? digits : `+${callingCode}${digits}`;
};

/** Empty for a country without one. */
export const getCallingCode = (country: string): string => (isSupportedCountry(country) ? getCountryCallingCode(country) : '');

/** Whether the number can do without a country: its calling code was typed, with or without the plus sign. */
export const hasCallingCode = (typed: string) => {
  const full = getFullPhoneNumber('', typed);
  return readTyped(typed).startsWith('+') || !!parsePhoneNumberFromString(full)?.isValid();
};

/** As typed, for an older account may hold it so, and as it is dialled from abroad: without the zero that begins calls at home. */
export const getNumberForms = (country: string, callingCode: string, typed: string) => {
  const full = getFullPhoneNumber(callingCode, typed);
  const dialled = parsePhoneNumberFromString(callingCode ? readTyped(typed) : full, country as CountryCode)?.number;
  return [...new Set([full, dialled ?? full])];
};
