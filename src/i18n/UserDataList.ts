/*
 * Answers two questions about profile data: which options a type offers, and how one stored answer
 * reads. The type selects a list function, which pairs the shared codes with the texts in force,
 * and the result is then narrowed to the gender of the member described. Lists are built anew on
 * each call, so new server texts show up in the next one. An unknown type ends as an empty list or
 * an empty label and never throws.
 */
import type {LocalizedOption} from '../core/location/countries';
import {getAppLanguageStore} from './AppLanguageStore';
import {buildList, isGender, type OptionList, sharedTextKeys, toLocalizedOptions} from './optionLists';
import {UserAttributeTexts} from './UserAttributeTexts';

type Request = {gender?: string; type: string};

/**
 * Binds the lists to the wording of a member's own answers. The search uses the same codes, so
 * passing the other table's lookup here would swap the genders.
 */
const build = (textKeys: Record<string, string>) => buildList(textKeys, UserAttributeTexts.get);

export const religionList = () => build(sharedTextKeys.religion);
/**
 * Only men get the married code, since MARITAL_STATUS_5 has no text for women. For other genders,
 * or none, the condition is false, and spreading false adds nothing. Married comes last because
 * word codes keep the order in which they are written.
 */
export const maritalStatusList = (gender?: string) =>
  build({...sharedTextKeys.maritalStatus, ...(gender === 'm' && {married: 'MARITAL_STATUS_5'})});
export const marriageReadinessList = () => build(sharedTextKeys.marriageReadiness);
export const smokeList = () => build(sharedTextKeys.smoke);
export const drinkList = () => build(sharedTextKeys.drink);
export const skinColorList = () => build(sharedTextKeys.skinColor);
export const tribeList = () => build(sharedTextKeys.tribe);

/**
 * The functions are stored, not their results: lists built while the modules load would keep the
 * texts of that moment. Only maritalStatusList makes use of the gender.
 */
const lists: Record<string, (gender?: string) => OptionList> = {
  RELIGION: religionList,
  MARITAL_STATUS: maritalStatusList,
  MARRIAGE_READINESS: marriageReadinessList,
  SMOKE: smokeList,
  DRINK: drinkList,
  SKIN_COLOR: skinColorList,
  TRIBE: tribeList,
};

/**
 * The record's type claims a function for any string, but an unlisted type finds none, hence the
 * optional call and the undefined result.
 */
export const getUserData = ({type, gender}: Request): OptionList | undefined => lists[type]?.(gender);

/** The answers on a profile, worded for the gender of the member described. */
export class UserDataList {
  /**
   * Each option carries its labels in all languages, for the one gender. A gender other than m or
   * f gives an empty list.
   */
  getList({gender, type}: Request): LocalizedOption[] {
    return toLocalizedOptions(getUserData({type, gender}), gender);
  }

  /**
   * Undefined means there is nothing to word: no answer or no valid gender. An empty string means
   * there is an answer but no label for it, because the type, the code or the text is unknown.
   */
  getValue({key, gender, type}: Request & {key?: string | number | null}): string | undefined {
    const language = getAppLanguageStore().getListLanguage();
    // Compared with undefined and null explicitly, because 0 is a real answer: a plain falsy test
    // would lose TRIBE code 0.
    if (key === undefined || key === null || !isGender(gender)) return undefined;
    // Numbers work as well as strings, since a property key is turned into a string: 3 finds the
    // code '3' of SMOKE.
    const entry = getUserData({type, gender})?.[key];
    // A string entry is a bare text key, which must not reach the screen. The inner fallback
    // covers an entry that lacks this language, as a server row with missing columns can produce.
    return typeof entry === 'object' ? (entry[gender][language] ?? '') : '';
  }
}

let store: UserDataList | undefined;
/**
 * One shared instance, made on first use. The class keeps no state of its own, so nothing in it
 * can go stale.
 */
export const getUserDataList = () => (store ??= new UserDataList());
export default getUserDataList;
