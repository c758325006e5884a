/*
 * Checks how a language is found on a first start, what a choice shows, stores and sends, and when
 * the layout direction changes. Storage, session and translations are shared by all tests, so they
 * are reset before each one, while the calls to the server are replaced by mocks.
 */
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {application} from '../core/application';
import {session} from '../core/session';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {deviceLocales} from '../platform/device/deviceLocales';
import {LanguageModel} from './AppLanguageStore';
import {AppTranslations} from './AppTranslations';

// Clearing the storage also removes a choice that an earlier test left untold.
beforeEach(() => {
  getMMKVStorageStore().clear();
  AppTranslations.setLanguage('LANG_NOT_SET');
});

// "de-DE" has no language here and "EN-US" fails on its capitals, so both end at the fallback. The
// "fr" in "fw-fri" must not count as French.
test.each([
  ['fr-CA', 'FR'],
  ['ar-SA', 'AR'],
  ['tr-TR', 'TR'],
  ['de-DE', 'ENG'],
  ['EN-US', 'ENG'],
  ['NONE', 'ENG'],
  ['ar_SA@calendar=gregorian', 'AR'],
  ['ar-SA-u-fw-fri', 'AR'],
])('the device locale %s gives %s', (tag, language) => {
  expect(new LanguageModel().changeLocaleToLanguage(tag)).toBe(language);
});

test.each([
  ['one locale', {getPreferredTags: () => ['fr-CA']}, 'FR'],
  ['no locale', {getPreferredTags: () => []}, 'ENG'],
  ['several locales', {getPreferredTags: () => ['fr-CA', 'tr'], getCurrentLocale: async () => 'ar-SA'}, 'AR'],
  ['user defaults', {hasUserDefaults: true, readUserDefault: (name: string) => (name === 'AppleLocale' ? 'tr_TR' : ['ar'])}, 'TR'],
  [
    'a list in the user defaults',
    {hasUserDefaults: true, readUserDefault: (name: string) => (name === 'AppleLocale' ? undefined : ['ar'])},
    'AR',
  ],
  ['nothing readable', {hasUserDefaults: true, readUserDefault: () => undefined}, 'ENG'],
])('a first start with %s', async (_case, device, language) => {
  // The stubs are written into the shared object, so the copy has to be put back before the next
  // row runs.
  const original = {...deviceLocales};
  Object.assign(deviceLocales, device);
  const model = new LanguageModel();
  await model.initLanguage();
  Object.assign(deviceLocales, original);
  expect([AppTranslations.language, MMKVStorageAdapter.cacheCallGetLanguage(), model.isAppRTL]).toEqual([
    language,
    language,
    language === 'AR',
  ]);
});

describe('a signed-in member', () => {
  // The empty reply lacks the status OK, so the choice stays untold. These tests only look at the
  // calls.
  const send = () => jest.spyOn(PrivateAPIAdapter, 'updateUserAppLanguage').mockResolvedValue(undefined);

  // ENG is now stored while the screen still has LANG_NOT_SET from the outer hook. The row that
  // chooses ENG can thus show that a choice already stored changes nothing.
  beforeEach(() => {
    session.setMember({userID: 7, uuid: 'u', gender: ''});
    MMKVStorageAdapter.cacheCallSetLanguage('ENG');
  });

  test.each([
    ['FR', false, 'FR', 1],
    ['FR', true, 'FR', 0],
    ['ENG', false, 'LANG_NOT_SET', 0],
    [null, false, 'AR', 0],
    ['LANG_NOT_SET', false, 'AR', 0],
  ])('choosing %s (forced: %s) shows %s and sends %d times', async (choice, isForced, shown, sent) => {
    const update = send();
    await new LanguageModel().setAppLanguage(choice, isForced);
    expect(AppTranslations.language).toBe(shown);
    expect(update).toHaveBeenCalledTimes(sent);
  });

  test('of two choices in a row the server holds the second, however long the first is on its way', async () => {
    // Holds one function for each request, so the test decides when each reply arrives.
    const answers: (() => void)[] = [];
    const update = jest
      .spyOn(PrivateAPIAdapter, 'updateUserAppLanguage')
      .mockImplementation(() => new Promise(resolve => answers.push(() => resolve({status: 'OK'}))));
    const model = new LanguageModel();
    const choices = [model.setAppLanguage('FR', false)];
    // Lets the queued first call read FR from the storage. Without this pause TR would overwrite
    // it first, and FR would never be sent.
    await Promise.resolve();
    choices.push(model.setAppLanguage('TR', false));
    // A timer runs after the pending promise callbacks, so a second request would have gone out by
    // now if it did not wait for the first.
    await new Promise(resolve => setTimeout(resolve));
    expect(update).toHaveBeenCalledTimes(1);
    answers[0]?.();
    // Gives the second request time to start, as its reply function exists only from then on.
    await new Promise(resolve => setTimeout(resolve));
    answers[1]?.();
    await Promise.all(choices);
    expect(update.mock.calls.map(([{appLanguage}]) => appLanguage)).toEqual(['FR', 'TR']);
    // toEqual treats a language of undefined like a missing one.
    expect(MMKVStorageAdapter.cacheCallGetUntoldChoices()).toEqual({});
  });

  test('only a change to or from Arabic turns the screens round', async () => {
    send();
    const keep = jest.spyOn(application, 'keepLanguage');
    const model = new LanguageModel();
    // French runs left to right like the initial direction, so the flag must stay down.
    await model.setAppLanguage('FR', false);
    expect(model.hasChangedLanguageDirection).toBe(false);
    await model.setAppLanguage('AR', false);
    expect(model.hasChangedLanguageDirection).toBe(true);
    expect(document.documentElement.lang).toBe('ar');
    expect(keep).toHaveBeenLastCalledWith('AR');
  });
});
