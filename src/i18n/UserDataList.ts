import type {LocalizedOption} from '../core/location/countries';
import {getAppLanguageStore} from './LanguageModel';
import {buildList, isGender, type OptionList, toLocalizedOptions} from './optionLists';
import type {Language} from './TranslationEntry';
import {UserAttributeTexts} from './UserAttributeTexts';

type Request = {gender?: string; type: string};

const build = (textKeys: Record<string, string>) => buildList(textKeys, UserAttributeTexts.get);

export const religionList = () =>
  build({muslim_other: 'RELIGION_1', muslim_sunnite: 'RELIGION_2', muslim_shiite: 'RELIGION_3', other_other: 'RELIGION_4'});
export const maritalStatusList = (gender?: string) =>
  build({
    single: 'MARITAL_STATUS_1',
    divorce: 'MARITAL_STATUS_2',
    divorce_with_children: 'MARITAL_STATUS_3',
    widower: 'MARITAL_STATUS_4',
    widower_with_children: 'MARITAL_STATUS_6',
    ...(gender === 'm' && {married: 'MARITAL_STATUS_5'}),
  });
export const marriageReadinessList = () => build({1: 'MARRIAGE_READINESS_1', 2: 'MARRIAGE_READINESS_2', 3: 'MARRIAGE_READINESS_3'});
export const smokeList = () => build({1: 'SMOKE_1', 2: 'SMOKE_2', 3: 'SMOKE_3'});
export const drinkList = () => build({1: 'DRINK_1', 2: 'DRINK_2', 3: 'DRINK_3'});
export const skinColorList = () =>
  build({1: 'SKIN_COLOR_1', 2: 'SKIN_COLOR_2', 3: 'SKIN_COLOR_3', 4: 'SKIN_COLOR_4', 5: 'SKIN_COLOR_5', 6: 'SKIN_COLOR_6'});
export const tribeList = () => build({0: 'TRIBE_0', 1: 'TRIBE_1'});

const lists: Record<string, (gender?: string) => OptionList> = {
  RELIGION: religionList,
  MARITAL_STATUS: maritalStatusList,
  MARRIAGE_READINESS: marriageReadinessList,
  SMOKE: smokeList,
  DRINK: drinkList,
  SKIN_COLOR: skinColorList,
  TRIBE: tribeList,
};

export const getUserData = ({type, gender}: Request): OptionList | undefined => lists[type]?.(gender);

/** The answers on a profile, worded for the gender of the member described. */
export class UserDataList {
  getList({gender, type}: Request): LocalizedOption[] {
    return toLocalizedOptions(getUserData({type, gender}), gender);
  }

  getValue({key, gender, type}: Request & {key?: string | number | null}): string | undefined {
    const language = getAppLanguageStore().getListLanguage() as Language;
    if (key === undefined || key === null || !isGender(gender)) return undefined;
    const entry = getUserData({type, gender})?.[key];
    return typeof entry === 'object' ? (entry[gender][language] ?? '') : '';
  }
}

let store: UserDataList | undefined;
export const getUserDataList = () => (store ??= new UserDataList());
export default getUserDataList;
