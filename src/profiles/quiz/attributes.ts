import {isDefinedString} from '../../core/checks';
import type {ProfileRecord} from '../../core/records/ProfileRecord';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getUserDataList} from '../../i18n/UserDataList';
import {profileOf} from '../header/profileOf';
import {getPeerStore} from '../peers/PeerStore';

export type AttributeType =
  'AGE' | 'WEIGHT' | 'HEIGHT' | 'TRIBE' | 'RELIGION' | 'MARITAL_STATUS' | 'SKIN_COLOR' | 'MARRIAGE' | 'DRINK' | 'SMOKE' | 'EDUCATION';

type Attribute = {value: string; isAnswered: boolean};
type Code = string | number;

/** Codes also come as texts. */
const isAbove0 = (code: Code) => Number(code) > 0;
const isNot = (none: number) => (code: Code) => Number(code) !== none;

const measure = (count: number, unit: 'YEARS_AGE' | 'KG' | 'CM'): Attribute => ({
  value: `${count > 0 || unit === 'YEARS_AGE' ? count : '-'} ${AppTranslations.get(unit)}`,
  isAnswered: count > 0,
});

const choice = (type: string, gender: string, code: Code, isAnswered: boolean): Attribute => ({
  value: isAnswered ? (getUserDataList().getValue({key: code, gender, type}) ?? '') : AppTranslations.get('UNDEFINED'),
  isAnswered,
});

const readers: Record<Exclude<AttributeType, 'EDUCATION'>, (profile: ProfileRecord, gender: string) => Attribute> = {
  AGE: ({basic_info}) => measure(basic_info.age, 'YEARS_AGE'),
  WEIGHT: ({basic_info}) => measure(basic_info.weight, 'KG'),
  HEIGHT: ({basic_info}) => measure(basic_info.height, 'CM'),
  TRIBE: ({basic_info: {tribe}}, gender) => choice('TRIBE', gender, tribe, isNot(-1)(tribe)),
  RELIGION: ({religion}, gender) => choice('RELIGION', gender, `${religion.religion}_${religion.subreligion}`, true),
  MARITAL_STATUS: ({marriage: {marital_status}}, gender) =>
    choice('MARITAL_STATUS', gender, marital_status, isDefinedString(marital_status) && marital_status !== 'none'),
  SKIN_COLOR: ({basic_info: {skin_color}}, gender) => choice('SKIN_COLOR', gender, skin_color, isNot(-1)(skin_color)),
  MARRIAGE: ({marriage: {marriage_readiness}}, gender) =>
    choice('MARRIAGE_READINESS', gender, marriage_readiness, isNot(-1)(marriage_readiness)),
  DRINK: ({basic_info: {drink}}, gender) => choice('DRINK', gender, drink, isAbove0(drink)),
  SMOKE: ({basic_info: {smoke}}, gender) => choice('SMOKE', gender, smoke, isAbove0(smoke)),
};

/** One fact about a member in words. `gender` is that of the member described. */
export const getUserQuizCardsData = (userID: number, gender: string, type: AttributeType, isOwnProfile: boolean): Attribute => {
  if (type !== 'EDUCATION') return readers[type](profileOf(userID, isOwnProfile), gender);
  const value = isOwnProfile ? '' : getPeerStore(userID).workAndEducation.education;
  return {value, isAnswered: isDefinedString(value)};
};
