import {runInAction} from 'mobx';
import {getRecaptchaStore} from '../accounts/recaptcha/RecaptchaStore';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {getDynamicLinksStore} from '../core/DynamicLinksStore';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {getModalStore} from '../shell/popups/ModalStore';
import {ContactUs} from './ContactUsStore';

const success = 'SUCCESS_MODAL_POP_UP_CONTACT_US_SEND_SUCCESSFULLY_';

beforeEach(() => {
  getModalStore().resetPopUpsInCaseBlocked();
  getNavigationStore().setCurrentPage('contactUs');
});

test.each([
  ['accepted', async () => ({status: 'OK'}), '', success],
  ['address refused', async () => ({status: 'ERROR', errorCode: 'INVALID_EMAIL'}), 'INVALID_EMAIL', ''],
  ['input refused', async () => ({status: 'ERROR', errorCode: 'INVALID_INPUT'}), 'SOMETHING_WRONG', ''],
  ['explained already', async () => ({status: 'ERROR', errorCode: 'TRY_AGAIN_LATER'}), '', ''],
  ['no answer', async () => undefined, 'SOMETHING_WRONG', ''],
  ['broken', () => Promise.reject(new Error('broken')), 'SOMETHING_WRONG', ''],
])('a request for help: %s', async (_case, answer, error, popUp) => {
  const send = jest.spyOn(PublicAPIAdapter, 'submitContact').mockImplementation(answer);
  const store = new ContactUs();
  store.setEmail(' a@example.com ');
  await store.onContinueSubmitPress();
  expect(send.mock.calls[0]?.[0]).toMatchObject({email: 'a@example.com', recaptchaVerification: 'NO_TOKEN_USED'});
  expect([store.contactUsError, store.contactUsLoading, getModalStore().modalToShow.modalKey]).toEqual([error, false, popUp]);
});

test.each([
  ['a visitor', 'a@example.com', -1, 'ON', {checks: 1, sent: 0}],
  ['a visitor without checks', 'a@example.com', -1, 'OFF', {checks: 0, sent: 1}],
  ['a member', 'a@example.com', 1001, 'ON', {checks: 0, sent: 1}],
  ['an invalid address', 'a@example', 1001, 'OFF', {checks: 0, sent: 0}],
])('%s proves to be a person only where needed', async (_case, email, userID, recaptchaType, {checks, sent}) => {
  const send = jest.spyOn(PublicAPIAdapter, 'submitContact').mockResolvedValue({status: 'OK'});
  const check = jest.spyOn(getRecaptchaStore(), 'open').mockReturnValue();
  runInAction(() => {
    getDynamicLinksStore().recaptchaType = recaptchaType;
  });
  getPersonalStore().editProfileValueInStore('basic_info', 'user_id', userID);
  const store = new ContactUs();
  store.setEmail(email);
  await store.onSubmitPress();
  expect([check.mock.calls.length, send.mock.calls.length]).toEqual([checks, sent]);
  expect(store.contactUsError).toBe(checks + sent === 0 ? 'CONTACT_US_INVALID_EMAIL' : '');
});
