import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getMessageListStore} from '../../messaging/conversation/MessageListStore';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getSettingsStore} from '../SettingsStore';
import {openRateUsPopUp, RateUsStore} from './RateUsStore';

const getPopUp = () => [...getModalStore().modalsOpened.values()].at(-1)?.modalType;

beforeEach(() => {
  getModalStore().modalsOpened.clear();
  MMKVStorageAdapter.cacheCallSetHasAlreadyRatedUs(false);
  MMKVStorageAdapter.cacheCallSetTimedRateUs(0);
});

test.each([
  ['has rated', {isRated: true}, 'main', undefined, true],
  ['has not rated', {isRated: false}, 'main', 'RATE_US_MODAL', false],
  ['has not rated, but writes to the next one', {isRated: false}, 'conversation', undefined, false],
  ['could not be asked about', undefined, 'main', undefined, false],
])('after a conversation a member who %s', async (_who, data, page, popUp, isKept) => {
  getNavigationStore().setCurrentPage(page);
  const ask = jest
    .spyOn(PrivateAPIAdapter, 'getIfRated')
    .mockResolvedValue({status: data && 'OK', data} as APIResponse<{isRated: boolean}>);
  const store = new RateUsStore();
  await store.checkIfShouldShowRateUsPopup();
  expect(ask).not.toHaveBeenCalled();

  jest.spyOn(getUserInboxSidedStore(), 'inboxSidedConversations', 'get').mockReturnValue([{conversation: {userID: 7}}] as never);
  jest.spyOn(getMessageListStore(7), 'isTwoSided', 'get').mockReturnValue(true);
  await store.checkIfShouldShowRateUsPopup();
  await store.checkIfShouldShowRateUsPopup();
  expect(ask).toHaveBeenCalledTimes(1);
  expect(getPopUp()).toBe(popUp);
  expect(MMKVStorageAdapter.cacheCallGetHasAlreadyRatedUs()).toBe(isKept);
});

test('a yes closes the question, and nothing that came over it', async () => {
  openRateUsPopUp();
  jest.spyOn(PrivateAPIAdapter, 'insertRateUs').mockImplementation(async () => {
    openErrorPopUp();
    return {status: 'OK'};
  });
  const store = new RateUsStore();
  store.setThumbsStatus('THUMBS_UP_ACTIVE');
  await store.submitButtonThumbsPage();
  expect([...getModalStore().modalsOpened.values()].map(({modalType}) => modalType)).toEqual(['ERROR_MODAL']);
});

const TEXT = 'x'.repeat(25);

test.each([
  ['accepted', {status: 'OK'}, 'SUCCESS_MODAL', ''],
  ['refused', {status: 'ERROR', errorCode: 'SOMETHING_WRONG'}, 'ERROR_MODAL', TEXT],
  ['told too often', {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}, undefined, TEXT],
  ['without an answer', undefined, 'ERROR_MODAL', TEXT],
])('what is wrong, %s, is kept until the service has it', async (_case, reply, popUp, left) => {
  jest.spyOn(PrivateAPIAdapter, 'insertRateUs').mockResolvedValue(reply as APIResponse);
  const store = new RateUsStore();
  store.setBadReviewText(TEXT);
  store.setEmail('cat@example.org');
  await store.submitBadReview();
  expect([getPopUp(), store.badReviewText, store.isLoading]).toEqual([popUp, left, false]);
});

test.each([
  ['INVALID', 24, 'cat@example.org', false],
  ['INVALID', 25, 'cat@example.org', true],
  ['INVALID', 25, ' cat@example.org', false],
  ['VALID', 500, '', true],
  ['VALID', 501, '', false],
])('with an address that is %s and %i characters, "%s" can be sent: %s', (status, length, email, canSend) => {
  getSettingsStore().emailStatus = status;
  const store = new RateUsStore();
  store.setBadReviewText('x'.repeat(length));
  store.setEmail(email);
  expect(store.isButtonEnabled).toBe(canSend);
});
