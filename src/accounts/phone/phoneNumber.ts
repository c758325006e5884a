const ARABIC_ZERO = 0x0660;
const EXTENDED_ARABIC_ZERO = 0x06f0;

/** Digits of either Arabic kind become ASCII digits; all else stays. */
export const parseArabic = (text: string) =>
  text
    .replace(/[\u0660-\u0669]/g, digit => String(digit.charCodeAt(0) - ARABIC_ZERO))
    .replace(/[\u06f0-\u06f9]/g, digit => String(digit.charCodeAt(0) - EXTENDED_ARABIC_ZERO));

/** The number as the server and the phone sign-in know it. A plus sign that was typed begins a number with its own calling code. */
export const getFullPhoneNumber = (callingCode: string, typed: string) => {
  const digits = parseArabic(typed).replace(/\s/g, '');
  return digits.startsWith('+') ? digits : `+${callingCode}${digits}`;
};
