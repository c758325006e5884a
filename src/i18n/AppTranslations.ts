import {session} from '../core/session';
import {textGuard} from '../core/textChecks/textGuard';
import {setReadingDirection} from './readingDirection';
import type {TranslationTable} from './TranslationEntry';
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

const texts = {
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

export type TextKey = keyof typeof texts;

/** Ready to show: what a lookup answers, or a sentence from outside. */
export type ReadyText = string & {readonly isReady: true};

const placeholder = '%EXTRA_DATA%';

/** The wording for a reader of this gender, else the general one. A text without a row is ready already. */
export function findText(table: TranslationTable, key: string, gender: string): ReadyText {
  const row = table[key];
  const language = AppTranslations.languageInForce;
  const worded = gender === 'm' || gender === 'f' ? row?.[gender]?.[language] : undefined;
  return (row ? worded || row.general[language] : key) as ReadyText;
}

/** The isolation marks keep a Latin name in an Arabic sentence, or the reverse, from reordering the words around it. */
export function fillExtraData(text: ReadyText, extraText: string): ReadyText {
  const filled = text.replace(placeholder, () => textGuard.handleTextWithDifferentLanguages({textToParse: extraText}));
  return setReadingDirection(filled, AppTranslations.languageInForce === 'AR') as ReadyText;
}

const isTextKey = (name: string): name is TextKey => Object.hasOwn(texts, name);

/** A name from outside, such as the server's name of an error. One without a text says that something went wrong. */
export const toTextKey = (name = ''): TextKey => (isTextKey(name) ? name : 'SERVER_ENCOUNTERED_ERROR');

const bareName = /^[A-Z\d_]*$/;

/** Words from outside: a sentence stays as it is, a bare name becomes its text. */
export const toReadyText = (words: string): ReadyText =>
  bareName.test(words) ? AppTranslations.get(toTextKey(words)) : (words as ReadyText);

class ScreenTexts {
  readonly LG: TranslationTable = texts;

  get language() {
    return session.language;
  }

  get languageInForce() {
    return session.languageInForce;
  }

  setLanguage = session.setLanguage;

  get = (key: TextKey): ReadyText => findText(texts, key, session.gender);

  getMessageWithOppositeGender = (key: TextKey): ReadyText => findText(texts, key, this.getOppositeGender(session.gender));

  getWithExtraData = (key: TextKey, extraText = '', isOppositeGender = false): ReadyText =>
    fillExtraData(isOppositeGender ? this.getMessageWithOppositeGender(key) : this.get(key), extraText);

  getOppositeGender = (gender: string): 'm' | 'f' => (gender === 'm' ? 'f' : 'm');
}

export const AppTranslations = new ScreenTexts();
