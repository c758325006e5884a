/*
 * Supplies the choices for each search preference. Every list function maps answer codes to text
 * keys and has them built into options. getFilterData picks the function by type, and FilterList
 * turns its result into localized options and can narrow them to the chosen keys. No built list is
 * kept here, so each request builds its own.
 */
import type {LocalizedOption} from '../core/location/countries';
import {FilterOptionTexts} from './FilterOptionTexts';
import {buildList, type OptionList, sharedTextKeys, toLocalizedOptions} from './optionLists';

type Request = {gender?: string; type: string};

/**
 * The get function is handed over without its object, so it must work without this.
 */
const build = (textKeys: Record<string, string>) => buildList(textKeys, FilterOptionTexts.get);

export const maritalStatusList = (gender?: string) =>
  build({...sharedTextKeys.maritalStatus, ...(gender === 'f' && {married: 'MARITAL_STATUS_5'})});
/**
 * The codes do not follow the numbers of the texts: code 5 shows EDUCATION_4 and code 6 shows
 * EDUCATION_5.
 */
export const educationList = () => build({1: 'EDUCATION_1', 2: 'EDUCATION_2', 3: 'EDUCATION_3', 5: 'EDUCATION_4', 6: 'EDUCATION_5'});
/**
 * JavaScript lists keys like these in ascending order, however they are written, so 7 cannot be
 * moved between 2 and 3 here. orderToShowForWork holds that order.
 */
export const workList = () => build({1: 'WORK_1', 2: 'WORK_2', 3: 'WORK_3', 4: 'WORK_4', 5: 'WORK_5', 7: 'WORK_7'});
/**
 * Any gender other than 'f', or none, leaves no income options.
 */
export const incomeList = (gender?: string) => build(gender === 'f' ? {1: 'INCOME_1', 2: 'INCOME_2', 3: 'INCOME_3'} : {});
export const languageList = () => build({1: 'LANGUAGE_1', 2: 'LANGUAGE_2', 3: 'LANGUAGE_3', 4: 'LANGUAGE_4', 5: 'LANGUAGE_5'});
export const marriageReadinessList = () => build(sharedTextKeys.marriageReadiness);
export const prayFreqList = () =>
  build({1: 'PRAY_FREQUENCY_1', 2: 'PRAY_FREQUENCY_2', 3: 'PRAY_FREQUENCY_3', 4: 'PRAY_FREQUENCY_4', 5: 'PRAY_FREQUENCY_5'});
export const relationList = () => build({1: 'RELATION_1', 2: 'RELATION_2', 5: 'RELATION_5', 7: 'RELATION_7'});
export const religionList = () => build(sharedTextKeys.religion);
export const skinColorList = () => build(sharedTextKeys.skinColor);
export const smokeList = () => build(sharedTextKeys.smoke);
export const drinkList = () => build(sharedTextKeys.drink);
/** The tribe options. */
export const filterList = () => build(sharedTextKeys.tribe);
export const pictureList = () => build({0: 'PROFILE_PIC_0', 1: 'PROFILE_PIC_1'});
/**
 * The reverse of the income list: only 'm' gets options.
 */
export const veilList = (gender?: string) => build(gender === 'm' ? {1: 'VEIL_MALE_1', 2: 'VEIL_MALE_2', 3: 'VEIL_MALE_3'} : {});

/** A senior employee stands between an employee and a manager, though its code came last. */
export const orderToShowForWork = [1, 2, 7, 3, 4, 5];

/**
 * Holds functions and not finished lists, because the gender is known only when a request comes.
 */
const lists: Record<string, (gender?: string) => OptionList> = {
  MARITAL_STATUS: maritalStatusList,
  EDUCATION: educationList,
  WORK: workList,
  INCOME: incomeList,
  LANGUAGE: languageList,
  MARRIAGE_READINESS: marriageReadinessList,
  PRAY_FREQUENCY: prayFreqList,
  RELATION: relationList,
  RELIGION: religionList,
  SKIN_COLOR: skinColorList,
  SMOKE: smokeList,
  DRINK: drinkList,
  TRIBE: filterList,
  PICTURE: pictureList,
  VEIl: veilList,
};

/**
 * An unknown type gives undefined, whereas a known type without options for this gender still goes
 * through buildList.
 */
export const getFilterData = ({type, gender}: Request): OptionList | undefined => lists[type]?.(gender);

/** The options of the search preferences, worded for the gender of the member who searches. */
export class FilterList {
  getFilterList({gender, type}: Request): LocalizedOption[] {
    return toLocalizedOptions(getFilterData({type, gender}), gender);
  }

  getFilterListValuesByKeys({gender, type, keysChoosen}: Request & {keysChoosen: string[]}): LocalizedOption[] {
    // The result keeps the order of the options, not that of keysChoosen. Keys without an option
    // are dropped, a key given twice yields its option once, and an empty choice gives an empty
    // array.
    return this.getFilterList({gender, type}).filter(option => keysChoosen.includes(option.key));
  }
}

let store: FilterList | undefined;
export const getFilterList = () => (store ??= new FilterList());
export default getFilterList;
