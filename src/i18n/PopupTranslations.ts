/*
 * Gathers the popup texts of the separate areas into one table and looks them up for the gender of
 * the current session. The union of their keys becomes PopupTextKey, so a misspelt key fails to
 * compile. Both lookups go through the same get, and getWithExtraData then fills the extra text
 * into what it found.
 */
import {session} from '../core/session';
import {fillExtraData, findText, type ReadyText} from './AppTranslations';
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

/**
 * All areas share one set of keys. If two of them define the same key, the later spread wins
 * without an error, so exampleDescriptions overrides the rest. A new area has to be spread here
 * before its keys are accepted.
 */
const texts = {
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

/**
 * Taken from texts and not from PopupTranslations.LG: the latter is widened to TranslationTable,
 * whose keys are any string, and would let a wrong key through.
 */
export type PopupTextKey = keyof typeof texts;

/** Popups also carry texts that are ready, and go without a title or a subtitle. */
export type PopupText = PopupTextKey | ReadyText | '';

/**
 * The gender is read at each call, not when the module loads, so a popup opened after the session
 * changes gets the wording for the new member. As a plain function it can also be called by
 * getWithExtraData without relying on this.
 */
const get = (text: PopupText): ReadyText => findText(texts, text, session.gender);

export const PopupTranslations = {
  LG: texts as TranslationTable,
  get,
  // Looks the text up first and fills it afterwards, so the extra text lands in the wording
  // already chosen for the member. Without an extra text an empty string is passed on.
  getWithExtraData: (key: PopupText, extraText = ''): ReadyText => fillExtraData(get(key), extraText),
};
