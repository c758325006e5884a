/*
 * Logs the member in at Facebook and returns a user ID with an access token, or undefined. The
 * login runs in a fixed order: consent first, then the picture check, then the token, and the
 * first step that fails ends it. Expected refusals come back as values, while unexpected errors
 * end in one catch that tells the member and logs them.
 */
import {Platform} from 'react-native';
import {getAppConfig} from '../../config/AppConfig';
import {errorFBLogin, errorFBLoginCore} from '../../config/constants';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {type FacebookConsent, type FacebookToken, facebookSession} from '../../platform/signIn/facebookSession';
import {openRefusalPopUp} from '../../shell/popups/notices';

/**
 * The status tells which kind of data is there, so checking it first narrows the type of data.
 */
type PermissionResult =
  {status: 'success'; data: FacebookConsent} | {status: 'error'; data: 'ERROR_DIFFERENT_ACCOUNT' | 'ERROR_LOGIN_FACEBOOK'};

/** An import of pictures may be given up without a word. */
export type LoginPurpose = 'LOGIN_OR_VERIFY' | 'UPLOAD_IMAGE';

/** The iOS library gives no reason that could be told apart. */
const handleError = (error: unknown): PermissionResult => {
  const message = (error as Error | undefined)?.message ?? '';
  // On iOS 'no network' therefore counts as another account too, while on Android it becomes
  // 'ERROR_LOGIN_FACEBOOK'.
  const isOtherAccount = message === errorFBLogin || message.includes(errorFBLoginCore) || Platform.OS === 'ios';
  return {status: 'error', data: isOtherAccount ? 'ERROR_DIFFERENT_ACCOUNT' : 'ERROR_LOGIN_FACEBOOK'};
};

const askForFacebookPermission = async (): Promise<PermissionResult> => {
  try {
    return {status: 'success', data: await facebookSession.logIn(['email'])};
  } catch (error) {
    return handleError(error);
  }
};

const logout = () => facebookSession.logOut();
const getUserGraphData = () => facebookSession.getProfile('email,picture');
/** The member's picture, 480 pixels high. */
const getImageGraphData = () => facebookSession.getProfile('picture.height(480)');

/** Answers whether the member let us in. */
const getConsent = async (purpose: LoginPurpose): Promise<boolean> => {
  const {status, data} = await askForFacebookPermission();
  if (status === 'error') {
    // Awaited before the pop-up opens: should the logout itself fail, login's catch shows its own
    // text instead of this one.
    if (data === 'ERROR_DIFFERENT_ACCOUNT') await logout();
    openRefusalPopUp(
      data === 'ERROR_DIFFERENT_ACCOUNT' ? 'POP_UP_ERROR_FACEBOOK_DIFFERENT_ACCOUNT_LOGGED_IN_BODY' : 'POP_UP_FACEBOOK_ERROR_PERMISSION',
    );
    return false;
  }
  if (data.isCancelled) {
    if (purpose === 'LOGIN_OR_VERIFY') openRefusalPopUp('POP_UP_FACEBOOK_CREATE_ACCOUNT_ERROR');
    return false;
  }
  // Only the e-mail is required; a declined 'user_friends', say, still lets the member in.
  if (data.declinedPermissions?.includes('email')) {
    openRefusalPopUp('POP_UP_FACEBOOK_ERROR_EMAIL');
    return false;
  }
  return true;
};

/** An account without a picture of its own is hardly a person's. */
const hasPicture = async (): Promise<boolean> => {
  const {picture} = await getUserGraphData();
  // Picture data that is missing counts as a picture, and outside production a silhouette passes
  // as well.
  if (!picture?.data?.is_silhouette || !getAppConfig().isProduction) return true;
  openRefusalPopUp('POP_UP_FACEBOOK_ERROR_PICTURE');
  return false;
};

/** Never rejects: without credentials, the member has been told why. */
const login = async (purpose: LoginPurpose): Promise<FacebookToken | undefined> => {
  try {
    // The profile is not requested unless consent was given.
    if (!(await getConsent(purpose)) || !(await hasPicture())) return undefined;
    const token = await facebookSession.getToken();
    if (token) return {userID: String(token.userID), accessToken: String(token.accessToken)};
    openRefusalPopUp('POP_UP_UNABLE_LOGIN_FACEBOOK');
    // Thrown into the catch below so that it is logged, which also opens a second pop-up after the
    // one above.
    throw new Error('UNABLE_LOGIN_FACEBOOK');
  } catch (error) {
    openRefusalPopUp('POP_UP_FACEBOOK_CREATE_ACCOUNT_ERROR');
    getCrashlyticsStore().logError(error, 'login_facebook', {});
    return undefined;
  }
};

export const FacebookLoginHelper = {
  askForFacebookPermission,
  handleError,
  login,
  logout,
  getUserGraphData,
  getImageGraphData,
};
