/*
 * Answers yes or no to questions about typed texts and answer records, for forms and similar
 * callers. Most checks go through guarded, which turns a thrown error into a report and a refusal.
 * User names are handed on to textGuard, and addresses are matched against a pattern built by the
 * guards module.
 */
import {getAppConfig} from '../../config/AppConfig';
import {ARABIC_LETTERS_UI_ISSUES, desciptionMinimumLength, descriptionMaxLength} from '../../config/constants';
import {getCrashlyticsStore} from '../CrashlyticsStore';
import {emailPattern} from './guards';
import {textGuard} from './textGuard';

/**
 * None of these shared patterns has the g flag, so test() keeps no position from one call to the
 * next. All five also accept an empty text.
 */
const regASCII = /^[\u0000-\u007F]*$/;
const regEmail = new RegExp(`^(?:${emailPattern()})?$`);
const regEnglish = /^[A-Za-z0-9_.]*$/;
const regUpperCaseEnglish = /^[A-Z0-9_.]*$/;
const regArabic = /^[\u0600-\u061E\u0620-\u06FF0-9_.-]*$/;

/**
 * Not optional as regEmail is, so an empty address is refused here.
 */
const addressPattern = new RegExp(`^${emailPattern('[^<>()[\\]\\\\.,;:\\s@"\']+')}$`);

/**
 * Only the digits 0 to 9 count: "١٢٣" and an empty text give false.
 */
const isTextNumbersOnly = (text: string): boolean => /^[0-9]+$/.test(text);

/**
 * Values are compared strictly with strings. {a: 'none', b: '1'} has both a none value and a real
 * one, and an empty record has neither.
 */
type AnswerRecord = Record<string, unknown>;

/** A check that fails by itself, as on a missing value, is reported and counts as refused. */
function guarded<Value>(name: string, check: (value: Value) => boolean, describe: (value: Value) => object = () => ({})) {
  // Without a describe function the report carries an empty object. The password and both code
  // checks rely on this to keep their text out of the log.
  return (value: Value): boolean => {
    try {
      return check(value);
    } catch (error) {
      // Runs outside the try, so describe must not throw on the value that made the check fail.
      getCrashlyticsStore().logError(error, name, describe(value));
      return false;
    }
  };
}

const asEmail = (email: string) => ({email});
const asData = (data: AnswerRecord) => ({data});
const asDescription = (description: string) => ({description});

export const inputValidator = {
  regASCII,
  regEmail,
  regEnglish,
  regUpperCaseEnglish,
  regArabic,

  /** Digits with a mark between them count as Arabic, digits alone do not. */
  isArabic: (text: string): boolean =>
    typeof text === 'string' &&
    text !== '' &&
    !isTextNumbersOnly(text) &&
    (/[\u0600-\u06FF\u0750-\u077F\u08A0-\u08FF]/.test(text) || /^[0-9._-]+$/.test(text)),
  isTextNumbersOnly,
  // Not wrapped in guarded: an error thrown by the user name rule reaches the caller.
  isValidUsername: (userName: string): boolean => textGuard.isValidUserName({userName}),
  checkForArabicLettersIssues: (text: string): boolean => ARABIC_LETTERS_UI_ISSUES.some(letter => text.endsWith(letter)),

  isValidGender: guarded(
    'isValidGender',
    (gender: string) => gender === 'm' || gender === 'f',
    gender => ({gender}),
  ),
  // Accounts made without an address hold a placeholder with one of these marks.
  isValidEmail: guarded(
    'isValidEmail',
    (email: string) => !email.includes('@unknown') && !email.includes('sms_login') && addressPattern.test(email),
    asEmail,
  ),
  isPersonalEmail: guarded(
    'isPersonalEmail',
    (email: string) => {
      const {isProduction, serviceMailDomain} = getAppConfig();
      // Both sides are in capitals, so case does not matter. Outside production each address
      // counts as personal, even one at the service's own domain.
      return !email.toUpperCase().includes(`@${serviceMailDomain.toUpperCase()}`) || !isProduction;
    },
    asEmail,
  ),
  isValidPassword: guarded(
    'isValidPassword',
    (password: string) =>
      /[A-Za-z]/.test(password) &&
      /[0-9]/.test(password) &&
      password.length >= 6 &&
      password.length <= 20 &&
      !/[\u0600-\u06FF\u0750-\u077F]/.test(password),
  ),
  isValidVerificationCode: guarded('isValidVerificationCode', (code: string) => code.length === 6 && regUpperCaseEnglish.test(code)),
  isValidForgotCode: guarded('isValidForgotCode', (code: string) => code.length === 6),

  hasNoneValue: guarded('hasNoneValue', (data: AnswerRecord) => Object.values(data).includes('none'), asData),
  hasRealValue: guarded('hasRealValue', (data: AnswerRecord) => Object.values(data).some(value => value !== 'none'), asData),
  hasPositiveValue: guarded('hasPositiveValue', (data: AnswerRecord) => Object.values(data).includes('1'), asData),

  isValidAboutDescription: guarded(
    'isValidAboutDescription',
    ({length}: string) => length >= desciptionMinimumLength && length <= descriptionMaxLength,
    asDescription,
  ),
  isValidReportDescription: guarded('isValidReportDescription', ({length}: string) => length >= 15, asDescription),
  isValidContactDescription: guarded('isValidContactDescription', ({length}: string) => length >= 15, asDescription),
};
