/*
 * Finds, applies and stores the application's language, and tells the server when a signed-in
 * member changes it. A start applies the stored language, or else one derived from the device,
 * without telling the server. A later choice is shown at once and then kept as untold until the
 * server answers OK. Requests run in one chain, and each reads the newest untold choice from the
 * storage when its turn comes.
 */
import {makeAutoObservable} from 'mobx';
import {TLanguageEnum} from '../config/enumerations';
import {isLanguage, type Language, languageCodes} from '../config/languages';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {application} from '../core/application';
import {attempt} from '../core/attempt';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {session} from '../core/session';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {deviceLocales} from '../platform/device/deviceLocales';
import {setPageLanguage} from '../platform/view/pageLanguage';
import {AppTranslations} from './AppTranslations';

const {AR, ENG} = TLanguageEnum;

const getUntoldLanguage = () => MMKVStorageAdapter.cacheCallGetUntoldChoices().language;

const tellNewestChoice = async () => {
  const appLanguage = getUntoldLanguage();
  // When two choices are made before the first call runs, that call sends the second choice, and
  // the next call may find nothing left to tell.
  if (!appLanguage || !session.isMember) return;
  const reply = await PrivateAPIAdapter.updateUserAppLanguage({userID: session.userID, appLanguage});
  // If FR is on its way and TR is chosen meanwhile, the reply to FR must not clear TR, which the
  // next call in the chain still has to send.
  if (reply?.status === 'OK' && getUntoldLanguage() === appLanguage) MMKVStorageAdapter.cacheCallSetUntoldChoices({language: undefined});
};

/**
 * Belongs to the module, so all instances of the model share one queue.
 */
let lastCall: Promise<void> = Promise.resolve();

/** One call after the other: an older choice that arrives last would win. */
const tellServer = () => {
  // The function given to then would be skipped after a rejection, so attempt must not reject, or
  // no later choice would be sent.
  lastCall = lastCall.then(() => attempt('UPDATE_APP_LANGUAGE', tellNewestChoice));
  return lastCall;
};

/** The language of the application and the direction in which its screens are laid out. */
export class LanguageModel {
  appDirection: 'LTR' | 'RTL' = 'LTR';
  hasChangedLanguageDirection = false;

  constructor() {
    // The other methods are bound and can be passed on as callbacks. getListLanguage is left out
    // and needs its object.
    makeAutoObservable(this, {getListLanguage: false}, {autoBind: true});
  }

  get isAppRTL() {
    return this.appDirection === 'RTL';
  }

  setHasChangedLanguageDirection(hasChanged: boolean) {
    this.hasChangedLanguageDirection = hasChanged;
  }

  setAppDirection(language: string) {
    const direction = language === AR ? 'RTL' : 'LTR';
    // Compared before the new direction is set. The flag is only raised here, also when the first
    // language applied is Arabic, and stays up until setHasChangedLanguageDirection lowers it.
    if (direction !== this.appDirection) this.hasChangedLanguageDirection = true;
    this.appDirection = direction;
  }

  /** The stored choice, on a first start the device's language. */
  async initLanguage() {
    try {
      const stored = MMKVStorageAdapter.cacheCallGetLanguage();
      // Awaited inside the try, so a failure to read the device's locale is logged too and does
      // not stop the start.
      await this.setAppLanguage(isLanguage(stored) ? stored : await this.getDeviceAppLanguage(), true);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'INIT_LANGUAGE', {});
    }
  }

  async getDeviceAppLanguage() {
    if (deviceLocales.hasUserDefaults) {
      const languages = deviceLocales.readUserDefault('AppleLanguages');
      const first = Array.isArray(languages) ? languages[0] : undefined;
      // AppleLocale goes before the first entry of the list. 'NONE' matches no code and so leads
      // to English.
      return this.changeLocaleToLanguage(String(deviceLocales.readUserDefault('AppleLocale') ?? first ?? 'NONE'));
    }
    const tags = deviceLocales.getPreferredTags();
    return this.changeLocaleToLanguage(tags.length > 1 ? await deviceLocales.getCurrentLocale() : (tags[0] ?? 'en'));
  }

  changeLocaleToLanguage(locale: string): Language {
    // Behind these marks stand calendars and first weekdays, such as "calendar=gregorian" and "fw-fri".
    const [tag = ''] = locale.split(/@|-u-/);
    // The search respects case and takes the first code in the table's order that occurs anywhere
    // in the tag, so "fr-CA" gives FR.
    const found = Object.entries(languageCodes).find(([, code]) => tag.includes(code))?.[0];
    return isLanguage(found) ? found : ENG;
  }

  async setAppLanguage(language: string | null, isForced: boolean) {
    // Null and 'LANG_NOT_SET' end here: Arabic is applied, and nothing is sent.
    if (!isLanguage(language)) return this.applyLanguage(AR);
    if (isForced) return this.applyLanguage(language);
    if (MMKVStorageAdapter.cacheCallGetLanguage() === language) return;
    // Must come before the server step, which does nothing while no valid language is stored.
    this.applyLanguage(language);
    await this.setAppLanguageOnServerAndAsync({lan: language});
  }

  /** Keeps a signed-in member's language. What is shown stays. */
  async setAppLanguageOnServerAndAsync({lan}: {lan: TLanguageEnum}) {
    if (!session.isMember || !isLanguage(MMKVStorageAdapter.cacheCallGetLanguage())) return;
    MMKVStorageAdapter.cacheCallSetLanguage(lan);
    // Written before the call is queued, because tellNewestChoice takes the language from the
    // storage and not from an argument.
    MMKVStorageAdapter.cacheCallSetUntoldChoices({language: lan});
    application.keepLanguage(lan);
    await tellServer();
  }

  /** The language of option lists and country names. */
  getListLanguage() {
    return session.languageInForce;
  }

  private applyLanguage(language: Language) {
    MMKVStorageAdapter.cacheCallSetLanguage(language);
    this.setAppDirection(language);
    AppTranslations.setLanguage(language);
    // Reads the language in force, so it has to follow setLanguage, or the page would keep the
    // previous code.
    setPageLanguage(languageCodes[AppTranslations.languageInForce]);
  }
}

let store: LanguageModel | undefined;
export const getAppLanguageStore = () => (store ??= new LanguageModel());
