import type {APIResponse} from '../../core/api/APIPost';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getModalStore} from '../../shell/popups/ModalStore';
import {FacebookLoginHelper} from '../social/FacebookLoginHelper';
import {LoginEmail} from './LoginEmailStore';
import {getLoginSocialStore} from './LoginSocialStore';
import {loginByFacebook} from './loginByFacebook';

const refused = (errorCode: string): APIResponse => ({status: 'ERROR', errorCode});
const shownPopUp = () => {
  const {modalToShow, modalTitle, modalSubtitle} = getModalStore();
  return modalToShow.modalType && (modalSubtitle || modalTitle);
};

beforeEach(() => getModalStore().resetPopUpsInCaseBlocked());

test.each<[string, APIResponse | undefined, string, string]>([
  ['a wrong password', refused('INVALID_USERNAME_PASSWORD'), 'INVALID_USERNAME_PASSWORD', 'POP_UP_INVALID_USERNAME_PASSWORD'],
  ['input it cannot read', refused('INVALID_INPUT'), 'INVALID_USERNAME_PASSWORD', 'POP_UP_FACEBOOK_ERROR_EMAIL'],
  ['what the member has been told already', refused('SUSPICIOUS_USER'), '', ''],
  ['an unknown account', refused('PROVIDER_ACCOUNT_NOT_EXISTS'), 'SERVER_ENCOUNTERED_ERROR', 'POP_UP_ERROR_ACCOUNT_NOT_FOUND_TEXT'],
  ['nothing', undefined, 'SERVER_ENCOUNTERED_ERROR', 'POP_UP_TRY_AGAIN_LATER'],
  ['a success without a session', {status: 'OK', data: {}}, 'SERVER_ENCOUNTERED_ERROR', 'POP_UP_TRY_AGAIN_LATER'],
])('the server answers a sign-in with %s', async (_case, reply, line, popUp) => {
  jest.spyOn(PublicAPIAdapter, 'loginByEmail').mockResolvedValue(reply as never);
  const form = new LoginEmail();
  form.setEmail('nour@example.com');
  form.setPasswrod('salaam123');
  await form.submitEmail();
  expect(form).toMatchObject({loginError: line, password: '', loginEmailisLoading: false});
  expect(shownPopUp()).toBe('');

  jest.spyOn(FacebookLoginHelper, 'login').mockResolvedValue({userID: '1', accessToken: 't'});
  jest.spyOn(PublicAPIAdapter, 'loginByFacebook').mockResolvedValue(reply as never);
  await loginByFacebook();
  expect([shownPopUp(), getLoginSocialStore().loginButtonsDisabled]).toEqual([popUp, false]);
});
