import {type CountryCode, getCountryCallingCode, isSupportedCountry, parsePhoneNumberFromString} from 'libphonenumber-js/min';
import {CommonHelpers} from '../../core/CommonHelpers';

/** Digits of either Arabic kind become ASCII digits; all else stays. */
export const parseArabic = (text: string) => CommonHelpers.changeArabicNumbersToEnglish(text);

/** The number as the server and the phone sign-in know it. A plus sign that was typed begins a number with its own calling code. */
const getFullPhoneNumber = (callingCode: string, typed: string) => {
  const digits = parseArabic(typed).replace(/\s/g, '');
  return digits.startsWith('+') ? digits : `+${callingCode}${digits}`;
};

/** Empty for a country without one. */
export const getCallingCode = (country: string): string => (isSupportedCountry(country) ? getCountryCallingCode(country) : '');

/** Whether the number can do without a country: its calling code was typed, with or without the plus sign. */
export const hasCallingCode = (typed: string) => {
  const full = getFullPhoneNumber('', typed);
  return parseArabic(typed).trim().startsWith('+') || !!parsePhoneNumberFromString(full)?.isValid();
};

/** As typed, for an older account may hold it so, and as it is dialled from abroad: without the zero that begins calls at home. */
export const getNumberForms = (country: string, callingCode: string, typed: string) => {
  const full = getFullPhoneNumber(callingCode, typed);
  const dialled = parsePhoneNumberFromString(callingCode ? parseArabic(typed) : full, country as CountryCode)?.number;
  return [...new Set([full, dialled ?? full])];
};
