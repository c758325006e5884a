import {runInAction} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {forgetMember} from '../../core/memberStores';
import {session} from '../../core/session';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {getModalStore} from '../../shell/popups/ModalModel';
import {getChosenOptions} from '../options/criterionOptions';
import {getHideMyProfileFromStore} from './HideMyProfileFromStore';

beforeEach(() => {
  forgetMember();
  getMMKVStorageStore().clear();
  getModalStore().resetPopUpsInCaseBlocked();
  session.setMember({userID: 7, uuid: 'u', gender: 'm'});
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
  // The next start reads what counts from the phone.
  const kept = MMKVStorageAdapter.cacheCallGetUserHideMyProfileFrom();
  expect(kept).toEqual(isSaved ? expect.objectContaining({userHideHisProfileFrom: true}) : 'ERROR');
});
