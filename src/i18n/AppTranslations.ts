import {actionBound, makeObservable, observable} from 'mobx';
import {textGuard} from '../core/textChecks/textGuard';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import type {Language, TranslationTable} from './TranslationEntry';
import {accountsTexts} from './texts/accountsTexts';
import {commonTexts} from './texts/commonTexts';
import {matchmakerTexts} from './texts/matchmakerTexts';
import {messagingTexts} from './texts/messagingTexts';
import {notificationsTexts} from './texts/notificationsTexts';
import {profilesTexts} from './texts/profilesTexts';
import {registrationTexts} from './texts/registrationTexts';
import {searchTexts} from './texts/searchTexts';
import {settingsTexts} from './texts/settingsTexts';
import {shellTexts} from './texts/shellTexts';

const placeholder = '%EXTRA_DATA%';

/** The wording for a reader of this gender, else the general one, else the key itself. */
export function findText(table: TranslationTable, key: string, gender: string): string {
  const language = AppTranslations.languageInForce;
  const row = table[key];
  const worded = gender === 'm' || gender === 'f' ? row?.[gender]?.[language] : undefined;
  return worded || row?.general?.[language] || key;
}

/** The isolation marks keep a Latin name in an Arabic sentence, or the reverse, from reordering the words around it. */
export function fillExtraData(text: string, extraText: string): string {
  return text.replace(placeholder, () => textGuard.handleTextWithDifferentLanguages({textToParse: extraText}));
}

export const getReaderGender = (): string => getPersonalStore().myProfile?.basic_info?.gender ?? '';

class ScreenTexts {
  language = 'LANG_NOT_SET';
  readonly LG: TranslationTable = {
    ...accountsTexts,
    ...commonTexts,
    ...matchmakerTexts,
    ...messagingTexts,
    ...notificationsTexts,
    ...profilesTexts,
    ...registrationTexts,
    ...searchTexts,
    ...settingsTexts,
    ...shellTexts,
  };

  constructor() {
    makeObservable(this, {language: observable, setLanguage: actionBound});
  }

  get languageInForce(): Language {
    return (!this.language || this.language === 'LANG_NOT_SET' ? 'AR' : this.language) as Language;
  }

  setLanguage(language: string) {
    this.language = language;
  }

  get = (key: string): string => findText(this.LG, key, getReaderGender());

  getMessageWithOppositeGender = (key: string): string => findText(this.LG, key, this.getOppositeGender(getReaderGender()));

  getWithExtraData = (key: string, extraText = '', isOppositeGender = false): string =>
    fillExtraData(isOppositeGender ? this.getMessageWithOppositeGender(key) : this.get(key), extraText);

  getOppositeGender = (gender: string): 'm' | 'f' => (gender === 'm' ? 'f' : 'm');
}

export const AppTranslations = new ScreenTexts();
