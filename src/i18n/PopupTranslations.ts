import {fillExtraData, findText, getReaderGender} from './AppTranslations';
import type {TranslationTable} from './TranslationEntry';
import {accountsPopupTexts} from './texts/accountsTexts';
import {commonPopupTexts} from './texts/commonTexts';
import {exampleDescriptions} from './texts/exampleDescriptions';
import {matchmakerPopupTexts} from './texts/matchmakerTexts';
import {messagingPopupTexts} from './texts/messagingTexts';
import {notificationsPopupTexts} from './texts/notificationsTexts';
import {profilesPopupTexts} from './texts/profilesTexts';
import {registrationPopupTexts} from './texts/registrationTexts';
import {searchPopupTexts} from './texts/searchTexts';
import {settingsPopupTexts} from './texts/settingsTexts';
import {shellPopupTexts} from './texts/shellTexts';

const LG: TranslationTable = {
  ...accountsPopupTexts,
  ...commonPopupTexts,
  ...matchmakerPopupTexts,
  ...messagingPopupTexts,
  ...notificationsPopupTexts,
  ...profilesPopupTexts,
  ...registrationPopupTexts,
  ...searchPopupTexts,
  ...settingsPopupTexts,
  ...shellPopupTexts,
  ...exampleDescriptions,
};

/** Popups also carry sentences that are already translated; those have no row and come back as they are. */
const get = (key: string): string => findText(LG, key, getReaderGender());

export const PopupTranslations = {
  LG,
  get,
  getWithExtraData: (key: string, extraText = ''): string => fillExtraData(get(key), extraText),
};
