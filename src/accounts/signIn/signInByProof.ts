import type {APIResponse} from '../../core/api/APIPost';
import {isNamedError} from '../../core/api/errorCodes';
import {delay} from '../../core/delay';
import {toReadyText} from '../../i18n/AppTranslations';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openErrorPopUp, wasErrorShown} from '../../shell/popups/notices';
import {openAccountNotFoundPopUp} from '../handleAuthErrors';
import {onSocialLoginError} from './onSocialLoginError';
import {type LoginAttemptResult, type LoginType, reportSignIn} from './signInResult';

const KNOWN = ['USER_PHONE_EXISTS', 'USER_APPLE_EXISTS'];
const UNKNOWN = ['USER_PHONE_DOES_NOT_EXIST', 'USER_APPLE_DOES_NOT_EXIST'];

/** In the server's own words, if it has any. */
const explainStatus = (errorCode = '', code = '', message = '') => {
  if (wasErrorShown(errorCode)) return;
  const name = isNamedError(errorCode) ? errorCode : code;
  const title = name && toReadyText(name);
  const subtitle = message && toReadyText(message);
  if (!title && !subtitle) {
    openErrorPopUp();
    return;
  }
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs: false, subtitleExtraData: ''},
  });
};

type Proof = {
  checkStatus: () => Promise<APIResponse<{result: {code: string; message?: string}}> | undefined>;
  signIn: () => Promise<LoginAttemptResult>;
  loginType: LoginType;
};

/** Signs in the account of a confirmed number or an Apple ID, or offers a new one. Answers whether somebody is signed in. */
export const signInByProof = async ({checkStatus, signIn, loginType}: Proof): Promise<boolean> => {
  const app = getGlobalStore();
  app.openLoading();
  const reply = await checkStatus();
  const {code = '', message} = reply?.data?.result ?? {};
  const result = KNOWN.includes(code) ? await signIn() : undefined;
  app.closeLoading();
  if (result?.status === 'SUCCESS') {
    // The member's pages are on their way.
    await delay(1000, 'REDIRECT');
    reportSignIn(loginType);
    return true;
  }
  if (result) onSocialLoginError(result, {INVALID_INPUT: 'POP_UP_SOMETHING_WRONG'});
  else if (UNKNOWN.includes(code)) openAccountNotFoundPopUp();
  else explainStatus(reply?.errorCode, code, message);
  return false;
};
