import {fillExtraData, findText, getReaderGender} from './AppTranslations';
import {accountPopupTexts} from './popupTexts/accountPopupTexts';
import {exampleDescriptions} from './popupTexts/exampleDescriptions';
import {generalPopupTexts} from './popupTexts/generalPopupTexts';
import {memberPopupTexts} from './popupTexts/memberPopupTexts';
import type {TranslationTable} from './TranslationEntry';

const LG: TranslationTable = {...accountPopupTexts, ...exampleDescriptions, ...generalPopupTexts, ...memberPopupTexts};

/** Popups also carry sentences that are already translated; those have no row and come back as they are. */
const get = (key: string): string => findText(LG, key, getReaderGender());

export const PopupTranslations = {
  LG,
  get,
  getWithExtraData: (key: string, extraText = ''): string => fillExtraData(get(key), extraText),
};
