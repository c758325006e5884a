import {runInAction} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {getUserProfileData} from '../../core/records/ProfileRecord';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getChosenOptions} from '../options/criterionOptions';
import {endVisit, leavePreferencesStep} from '../preferences/preferencesSteps';
import {getSearchStore} from '../preferences/SearchStore';
import {initSearchPreferences, updatePreferences} from '../preferences/savedPreferences';
import {getHideMyProfileFromStore} from './HideMyProfileFromStore';

beforeEach(() => {
  forgetMember();
  getMMKVStorageStore().clear();
  getModalStore().resetPopUpsInCaseBlocked();
  getPersonalStore().setProfile(getUserProfileData({user_id: 7, uuid: 'u', gender: 'm', username: 'Ali'}));
  runInAction(() => {
    getAuthStore().isUserVerified = true;
  });
});

test.each([
  ['MIN_AGE', 40, 20, 30, [40, 0]],
  ['MAX_AGE', 18, 20, 30, [0, 18]],
  ['MIN_AGE', 30, 20, 30, [30, 30]],
  ['MAX_AGE', 0, 20, 30, [20, 0]],
] as const)('%s %i after %i to %i', (state, numberValue, younger, older, expected) => {
  const store = getHideMyProfileFromStore();
  store.setHideMyProfileFrom({hideMeFromMinAge: younger, hideMeFromMaxAge: older}, false);
  store.setHideMeFromByState({state, numberValue});
  expect([store.hideMeFromMinAge, store.hideMeFromMaxAge]).toEqual(expected);
});

const hidden = {userHideHisProfileFrom: true, hideMeFromMarriageTypeCodes: ['7', '1'], hideMeFromWorkCodes: null};

test.each([
  ['saved and read again', {status: 'OK'}, {status: 'OK', data: {hideMeData: hidden}}, 'POP_UP_HIDE_ME_FROM_INFO', true],
  ['saved, though the server falls silent then', {status: 'OK'}, {}, 'POP_UP_HIDE_ME_FROM_INFO', true],
  ['not answered', {}, {}, 'POP_UP_TRY_AGAIN_LATER', false],
  ['refused', {status: 'ERROR', errorCode: 'X'}, {}, 'POP_UP_TRY_AGAIN_LATER', false],
])('hiding that is %s', async (_case, reply, read, told, isSaved) => {
  const save = jest.spyOn(PrivateAPIAdapter, 'hideMyProfileFrom').mockResolvedValue(reply);
  jest.spyOn(PrivateAPIAdapter, 'getUserIsHidingHisProfileFrom').mockResolvedValue(read as never);
  getNavigationStore().setCurrentPage('searchPreferencesAndHideMeFrom');
  const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  const store = getHideMyProfileFromStore();
  store.setHideMyProfileFrom({}, true);
  store.setHideMeFromByState({state: 'MARRIAGE_TYPE', arrayValue: getChosenOptions('RELATION', ['1', '7'])});
  await store.submitHideMeFrom();
  expect(save.mock.calls[0]?.[0]).toMatchObject({hideMeFromMarraigeTypeCodes: ['1', '7'], hideMeFromMaxAge: 0});
  expect(store.currentCriteria.hideMeFromMarriageTypeCodes).toEqual(['1', '7']);
  const {modalToShow, modalSubtitle} = getModalStore();
  expect([modalToShow.modalKey && modalSubtitle, back.mock.calls.length, store.hideMyProfileFromSubmitDisabled]).toEqual([
    told,
    isSaved ? 1 : 0,
    isSaved,
  ]);
  // The next start reads what counts from the phone, or asks the server where that isn't sure.
  const kept = MMKVStorageAdapter.cacheCallGetUserHideMyProfileFrom();
  expect(kept).toEqual(isSaved ? expect.objectContaining({userHideHisProfileFrom: true}) : 'ERROR');
});

test('what is chosen while a save is on its way is kept, and the page stays until it is saved too', async () => {
  const chooseWork = () => store.setHideMeFromByState({state: 'WORK', arrayValue: getChosenOptions('WORK', ['1'])});
  const read = {status: 'OK', data: {hideMeData: {userHideHisProfileFrom: true, hideMeFromMinAge: 25}}};
  jest.spyOn(PrivateAPIAdapter, 'getUserIsHidingHisProfileFrom').mockResolvedValue(read as never);
  jest.spyOn(PrivateAPIAdapter, 'hideMyProfileFrom').mockImplementation(async () => {
    chooseWork();
    store.clearCurrentState('MAX_AGE');
    return {status: 'OK'};
  });
  getNavigationStore().setCurrentPage('searchPreferencesAndHideMeFrom');
  const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  getSearchStore().setActiveComponent('HIDE_ME');
  const store = getHideMyProfileFromStore();
  store.setHideMyProfileFrom({}, false);
  store.setHideMeFromByState({state: 'MIN_AGE', numberValue: 25});
  await store.submitHideMeFrom();
  expect(store.currentCriteria).toMatchObject({hideMeFromMinAge: 0, hideMeFromWorkCodes: ['1']});
  expect([store.hideMeFromInitialState?.hideMeFromMinAge, store.hideMyProfileFromSubmitDisabled, back.mock.calls.length]).toEqual([
    25,
    false,
    0,
  ]);
});

test('criteria that the start could not load are never saved over: each visit asks again, and keeps what was chosen meanwhile', async () => {
  const load = jest.spyOn(PrivateAPIAdapter, 'getUserIsHidingHisProfileFrom').mockResolvedValue({});
  const store = getHideMyProfileFromStore();
  store.init();
  await store.loadIfUnknown();
  store.setHideMeFromByState({state: 'WORK', arrayValue: getChosenOptions('WORK', ['1'])});
  expect([getModalStore().modalSubtitle, store.hideMyProfileFromSubmitDisabled]).toEqual(['POP_UP_TRY_AGAIN_LATER', true]);

  const hideMeData = {hideMeFromMinAge: 25, hideMeFromReligionCodes: ['other_other'], hideMeFromWorkCodes: ['2']};
  load.mockResolvedValue({status: 'OK', data: {hideMeData}} as never);
  await store.loadIfUnknown();
  expect(store.currentCriteria).toMatchObject({
    hideMeFromMinAge: 25,
    hideMeFromReligionCodes: ['other_other'],
    hideMeFromWorkCodes: ['1', '2'],
  });
  expect(store.hideMyProfileFromSubmitDisabled).toBe(false);
  await store.loadIfUnknown();
  expect(load).toHaveBeenCalledTimes(3);
});

const halves = {
  HIDE_ME: {
    choose: (age: number) => getHideMyProfileFromStore().setHideMeFromByState({state: 'MIN_AGE', numberValue: age}),
    openEditor: () => getHideMyProfileFromStore().setHideMeFromState('WORK', 'PREFERENCES'),
    save: () => getHideMyProfileFromStore().submitHideMeFrom(),
    route: 'hideMyProfileFrom',
    sentAs: 'hideMeFromMinAge',
  },
  PREFERENCES: {
    choose: (age: number) => getSearchStore().setValue('currentMinAge', [], age || -1),
    openEditor: () => getSearchStore().setCurrentSearchState('SMOKE', 'PREFERENCES'),
    save: updatePreferences,
    route: 'updateSearchPreferences',
    sentAs: 'minAge',
  },
} as const;

test.each(['HIDE_ME', 'PREFERENCES'] as const)(
  'whoever leaves from %s is asked about that half only, until it is saved or cleared',
  async half => {
    const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
    jest.spyOn(PrivateAPIAdapter, 'getSearchPreferencesData').mockResolvedValue({status: 'OK', data: {}} as never);
    await initSearchPreferences();
    // This option isn't offered any more.
    getHideMyProfileFromStore().setHideMyProfileFrom({hideMeFromWorkCodes: ['99']}, false);
    getSearchStore().setActiveComponent(half);
    const other = half === 'HIDE_ME' ? 'PREFERENCES' : 'HIDE_ME';
    halves[other].choose(25);
    await leavePreferencesStep();
    expect([back.mock.calls.length, getModalStore().modalToShow.modalKey]).toEqual([1, '']);
    halves[half].choose(30);
    for (const _time of ['first', 'second']) {
      getModalStore().resetPopUpsInCaseBlocked();
      await leavePreferencesStep();
      expect([back.mock.calls.length, getModalStore().modalTitle]).toEqual([1, 'POP_UP_PREFERENCES_NOT_SAVED']);
    }
    getHideMyProfileFromStore().resetAll();
    getSearchStore().resetAll();
    await leavePreferencesStep();
    expect(back).toHaveBeenCalledTimes(2);
  },
);

test.each(['HIDE_ME', 'PREFERENCES'] as const)('%s: a save leads back, unless the member has gone on meanwhile', async half => {
  const {choose, openEditor, save, route, sentAs} = halves[half];
  const back = jest.spyOn(getNavigationStore(), 'toPrevPage').mockResolvedValue();
  const answers: (() => void)[] = [];
  const send = jest
    .spyOn(PrivateAPIAdapter, route)
    .mockImplementation(() => new Promise(resolve => answers.push(() => resolve({status: 'OK'}))));
  jest.spyOn(PrivateAPIAdapter, 'getUserIsHidingHisProfileFrom').mockResolvedValue({});
  jest.spyOn(PrivateAPIAdapter, 'getSearchPreferencesData').mockResolvedValue({status: 'OK', data: {}} as never);
  /** How often the answer to the oldest save has led back. */
  const answer = async () => {
    back.mockClear();
    answers.shift()?.();
    await new Promise(resolve => setTimeout(resolve));
    return back.mock.calls.length;
  };
  getNavigationStore().setCurrentPage('searchPreferencesAndHideMeFrom');
  getSearchStore().setActiveComponent(half);
  await initSearchPreferences();
  getHideMyProfileFromStore().setHideMyProfileFrom({}, false);

  choose(30);
  void save();
  await leavePreferencesStep();
  expect([back.mock.calls.length, getModalStore().modalToShow.modalKey]).toEqual([1, '']);
  // Also back to what was saved before.
  for (const age of [0, 40]) {
    getModalStore().resetPopUpsInCaseBlocked();
    choose(age);
    await leavePreferencesStep();
    expect(getModalStore().modalTitle).toBe('POP_UP_PREFERENCES_NOT_SAVED');
  }
  void save();
  // The second waits for the first.
  expect(send).toHaveBeenCalledTimes(1);
  expect(await answer()).toBe(0);
  expect([await answer(), send.mock.lastCall?.[0]]).toEqual([1, expect.objectContaining({[sentAs]: 40})]);

  choose(50);
  void save();
  openEditor();
  expect(await answer()).toBe(0);
  await leavePreferencesStep();
  choose(60);
  void save();
  // Meanwhile the member reads another page and comes back.
  endVisit();
  expect(await answer()).toBe(0);
});
