import {getRootStore} from '../../app/RootStore';
import {getAnalyticsStore} from '../../core/AnalyticsModel';
import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {checkSMSUserLogin, verifyBySMS} from './smsRequests';

const exists = {status: 'OK', data: {result: {code: 'USER_PHONE_EXISTS'}}};
const session = {
  status: 'OK',
  data: {personal: {user_id: 7, uuid: 'u7', access_token: 't', state: 'presocial', gender: 'f', base_version: 8}},
};

const shownPopUp = () => {
  const {modalToShow, modalTitle, modalSubtitle} = getModalStore();
  return modalToShow.modalType && [modalToShow.modalType, modalTitle, modalSubtitle];
};

beforeEach(() => getModalStore().resetPopUpsInCaseBlocked());

test.each<[string, APIResponse | undefined, APIResponse | undefined, unknown, number]>([
  ['signs in', exists, session, '', 1],
  [
    'unlisted refusal',
    exists,
    {status: 'ERROR', errorCode: 'NEW_ERROR'},
    ['ERROR_MODAL', 'POP_UP_ERROR_TITLE_ALL', 'POP_UP_TRY_AGAIN_LATER'],
    0,
  ],
  ['no answer to the sign-in', exists, {}, ['ERROR_MODAL', 'POP_UP_ERROR_TITLE_ALL', 'POP_UP_TRY_AGAIN_LATER'], 0],
  ['told before', exists, {status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}, '', 0],
  [
    'bad input',
    exists,
    {status: 'ERROR', errorCode: 'INVALID_INPUT'},
    ['ERROR_MODAL', 'POP_UP_ERROR_TITLE_ALL', 'POP_UP_SOMETHING_WRONG'],
    0,
  ],
  ['no answer at all', {}, undefined, ['ERROR_MODAL', 'POP_UP_ERROR_TITLE_ALL', 'POP_UP_TRY_AGAIN_LATER'], 0],
  [
    'no account',
    {status: 'OK', data: {result: {code: 'USER_PHONE_DOES_NOT_EXIST'}}},
    undefined,
    ['ACTION_MODAL', 'POP_UP_ERROR_ACCOUNT_NOT_FOUND_TEXT', ''],
    0,
  ],
])('phone sign-in: %s', async (_case, status, signIn, popUp, successes) => {
  jest.spyOn(PublicAPIAdapter, 'checkSMSUserStatus').mockResolvedValue(status as never);
  jest.spyOn(PublicAPIAdapter, 'loginBySMS').mockResolvedValue(signIn as never);
  jest.spyOn(getRootStore(), 'startApplicationAfterLogin').mockResolvedValue();
  const send = jest.spyOn(getAnalyticsStore(), 'sendEvent').mockResolvedValue();
  await checkSMSUserLogin('+966500000001', 'platform-user');
  expect(shownPopUp()).toEqual(popUp);
  expect(send).toHaveBeenCalledTimes(successes);
  expect(getGlobalStore().isAppLoading).toBe(false);
});

test.each<[string, APIResponse | undefined, unknown]>([
  ['another account has it', {status: 'ERROR', errorCode: 'EMAIL_ASSOCIATED_ANOTHER_ACCOUNT'}, 'POP_UP_VERIFIED_ANOTHER_ACCOUNT'],
  ['no answer', {}, 'POP_UP_ERROR_TITLE_ALL'],
  ['closed gate', undefined, undefined],
])('phone verification refused: %s', async (_case, reply, title) => {
  jest.spyOn(PrivateAPIAdapter, 'verifyBySMS').mockResolvedValue(reply as never);
  await verifyBySMS('+966500000001');
  expect(shownPopUp()[1]).toBe(title);
});
