import type {TLanguageEnum} from '../config/enumerations';
import {setClipboardText} from '../platform/system/clipboard';
import {getCrashlyticsStore} from './CrashlyticsStore';
import {isDefinedString} from './checks';
import type {LocalizedOption} from './location/countries';
import {runLogged} from './runLogged';
import {JSONParse} from './storage/SafeJSON';

const RANDOM_TEXT_ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const ARABIC_DIGIT_OFFSET = 0x660 - 0x30;
const CARDS_EVERY = 4;

type Row = Record<string, unknown>;

const truncateTo = (value: number, decimals: number) => Math.floor(value * 10 ** decimals) / 10 ** decimals;

const isSubset = <T>(part: T[], whole: T[]) => part.every(value => whole.some(other => other === value));

const lists = {
  getArrayIndex: <T>(data: T[], value: T) => runLogged('getArrayIndex', {data, value}, () => data.indexOf(value)),

  getArrayIndexByKey: <T>(data: T[], key: keyof T, value: unknown) =>
    runLogged('getArrayIndexByKey', {data, value}, () => data.findIndex(row => row[key] === value)),

  getArrayIndexByKeyArray: <T>(data: T[], key: keyof T, value: unknown) =>
    runLogged('getArrayIndexByKeyArray', {data, value}, () => data.flatMap((row, index) => (row[key] === value ? [index] : []))),

  popValueByIndex: <T>(data: T[] | undefined, index: number) =>
    runLogged('popValueByIndex', {data, index}, () => {
      if (data?.length) data.splice(index, 1);
    }),

  convertArrayToObject: (arrayData: Row[], keyName: string, keyValue: string) =>
    runLogged('convertArrayToObject', {arrayData, keyName, keyValue}, () =>
      Object.fromEntries(arrayData.map(row => [String(row[keyName]), row[keyValue]])),
    ),

  parseArrayToInt: (dirtyArray: unknown[]) =>
    runLogged('', {dirtyArray}, () => dirtyArray.map(value => Number.parseInt(String(value), 10))),

  falselyObject: (data: Row) =>
    runLogged('', {data}, () => {
      for (const key of Object.keys(data)) data[key] = false;
    }),

  /** A card before every fourth user; what is left of the cards follows the last one. */
  shuffleArrays: <U, C>(users: U[], notifications: C[]) =>
    runLogged(
      'shuffleArrays',
      {users, notifications},
      () => {
        const cards = [...notifications];
        const mixed = users.flatMap((user, position): (U | C)[] =>
          position > 0 && position % CARDS_EVERY === 0 ? [...cards.splice(0, 1), user] : [user],
        );
        return [...mixed, ...cards];
      },
      [] as (U | C)[],
    ),

  convertObjectBooleanToBit: (data: Row) =>
    runLogged('convertObjectBooleanToBit', {data}, () => ({
      notificationAlert: 0,
      allEmailAlert: 0,
      newConversationAlert: 0,
      newUnseenMessageAlert: 0,
      offerAlert: 0,
      searchAlert: 0,
      encounterAlert: 0,
      relationAlert: 0,
      visitAlert: 0,
      ...Object.fromEntries(Object.entries(data).map(([key, value]) => [key, value ? 1 : 0])),
    })),

  convertObjectKeysToStrings: (data: Row) =>
    runLogged('', {data}, () => Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value)]))),

  isArraySubset: isSubset,

  checkArrayEqual: <T>(first: T[], second: T[], shouldBeSame = false) =>
    first.length === second.length && (shouldBeSame ? first === second : isSubset(first, second)),

  /** Takes a chosen option out, or appends a new one; a full list then loses its oldest. */
  addOrRemoveDuplicateArrayOfObject: <T extends {key: unknown}>(option: T, chosen: T[], shouldDropFirst = false): T[] => {
    const others = chosen.filter(({key}) => key !== option.key);
    return others.length < chosen.length ? others : [...(shouldDropFirst ? chosen.slice(1) : chosen), option];
  },

  getReadableArrayValuebyLang: (options: LocalizedOption[], language: TLanguageEnum) =>
    options.map(option => option[language === 'LANG_NOT_SET' ? 'AR' : language]).join(' , '),
};

const LINK = /(\S*(?:\/\/|www\.|@)\S*)/i;
const GROUPS = /\+?[\d٠-٩]+(?:[ -][\d٠-٩]+)*/g;
const GAPS = /[ +-]/g;

/** Hyphens also stand in dates and between years. */
const isPhoneNumber = (groups: string) => groups.replace(GAPS, '').length >= (groups.includes('-') ? 9 : 7);

/** Groups of Arabic digits stand from right to left, unless what is between them runs the other way. */
const keepGroupsInOrder = (text: string) =>
  text.replace(GROUPS, groups => (isPhoneNumber(groups) ? groups.replace(GAPS, '\u200E$&\u200E') : groups));

const writeInArabic = (text: string) =>
  keepGroupsInOrder(text)
    .replace(/\d/g, digit => String.fromCharCode(digit.charCodeAt(0) + ARABIC_DIGIT_OFFSET))
    .replaceAll(',', '،');

const texts = {
  /** Links and addresses would lead nowhere with other digits. */
  transformToArabic: (enDigit: string) =>
    runLogged('transformToArabic', {enDigit}, () =>
      enDigit
        .split(LINK)
        .map((part, index) => (index % 2 === 1 ? part : writeInArabic(part)))
        .join(''),
    ),

  changeArabicNumbersToEnglish: (text: string) => text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, digit => String(digit.charCodeAt(0) & 0xf)),

  getTextWithoutExtraSpaces: (text: string) => text.replace(/\s{3,}/g, ' '),

  removeSpacesFromText: (text: string) => text.replace(/\s/g, ''),

  messageIncludesNewLine: (text: string) => text.includes('\n'),

  /** Picture and voice messages keep their attachment in JSON, which some keyboards fill with curly quotes. */
  convertJsonToObject: (pathString: unknown) =>
    runLogged('', {pathString}, () =>
      isDefinedString(pathString) ? JSONParse(pathString.replace(/[\u201C\u201D]/g, '"'), '') : undefined,
    ),
};

const randomValues = {
  getRandomNumber: (min: number, max: number) =>
    runLogged('getRandomNumber', {min, max}, () => Math.floor(Math.random() * (max - min)) + min) as number,

  getRandomFloat: (min: number, max: number, decimals: number) =>
    runLogged('getRandomFloat', {min, max}, () => truncateTo(Math.random() * (max - min) + min, decimals)) as number,

  getRandomString: (length: number) =>
    Array.from({length: Math.max(0, length)}, () => RANDOM_TEXT_ALPHABET[Math.floor(Math.random() * RANDOM_TEXT_ALPHABET.length)]).join(''),

  /** Options for the whole numbers from min up to, not including, max. */
  fillObjectByNumbers: (min: number, max: number) =>
    runLogged('', {min, max}, () =>
      Array.from({length: Math.max(0, max - min)}, (_, index): LocalizedOption => {
        const key = String(min + index);
        return {key, AR: texts.transformToArabic(key) ?? key, ENG: key, FR: key, TR: key};
      }),
    ) as LocalizedOption[],
};

/** Small stateless helpers of every subsystem. */
export const CommonHelpers = {
  ...lists,
  ...texts,
  ...randomValues,

  getAudioPath: () => `vt7_voice_note_${randomValues.getRandomString(10)}_${Date.now()}.aac`,

  copyToClipboard: (text: string) => {
    setClipboardText(text).catch(error => getCrashlyticsStore().logError(error, 'copyToClipboard', {}));
  },
};
