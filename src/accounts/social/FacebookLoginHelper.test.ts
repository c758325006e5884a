/*
 * Runs the Facebook login through a table of outcomes, with the session at Facebook, the platform
 * and the app configuration replaced by mocks. Each row gives what differs from a smooth login,
 * the subtitles of the pop-ups expected in their order, and the number of logouts. The expected
 * return value is worked out from the row instead of being listed in it.
 */
import {Platform} from 'react-native';
import * as config from '../../config/AppConfig';
import {errorFBLogin} from '../../config/constants';
import {type FacebookConsent, facebookSession} from '../../platform/signIn/facebookSession';
import {getModalStore} from '../../shell/popups/ModalStore';
import {FacebookLoginHelper, type LoginPurpose} from './FacebookLoginHelper';

const token = {userID: '7', accessToken: 'token'};
const CANCELLED = 'POP_UP_FACEBOOK_CREATE_ACCOUNT_ERROR';
const OTHER_ACCOUNT = 'POP_UP_ERROR_FACEBOOK_DIFFERENT_ACCOUNT_LOGGED_IN_BODY';

/**
 * What a row leaves out falls back to the defaults at the top of the test: a full consent on
 * Android, outside production, with a real picture and a token.
 */
type Case = {
  purpose?: LoginPurpose;
  consent?: FacebookConsent | Error;
  OS?: 'ios' | 'android';
  isSilhouette?: boolean;
  isProduction?: boolean;
  hasToken?: boolean;
};

/**
 * A pop-up of another kind yields false here, so it fails the comparison with the expected texts.
 */
const shownSubtitles = () =>
  [...getModalStore().modalsOpened.values()].map(request => 'GENERAL_MODAL_OPTIONS' in request && request.GENERAL_MODAL_OPTIONS.subtitle);

test.each<[string, Case, string[], number]>([
  ['all granted', {}, [], 0],
  ['a cancelled import of pictures', {purpose: 'UPLOAD_IMAGE', consent: {isCancelled: true}}, [], 0],
  ['a cancelled sign-in', {consent: {isCancelled: true}}, [CANCELLED], 0],
  ['another permission declined', {consent: {declinedPermissions: ['user_friends']}}, [], 0],
  ['no e-mail', {consent: {declinedPermissions: ['email']}}, ['POP_UP_FACEBOOK_ERROR_EMAIL'], 0],
  ['another account', {consent: new Error(errorFBLogin)}, [OTHER_ACCOUNT], 1],
  ['any failure on Android', {consent: new Error('no network')}, ['POP_UP_FACEBOOK_ERROR_PERMISSION'], 0],
  ['any failure on iOS', {consent: new Error('no network'), OS: 'ios'}, [OTHER_ACCOUNT], 1],
  ['no picture of its own', {isSilhouette: true, isProduction: true}, ['POP_UP_FACEBOOK_ERROR_PICTURE'], 0],
  ['no picture of its own, in development', {isSilhouette: true}, [], 0],
  ['no token in the end', {hasToken: false}, ['POP_UP_UNABLE_LOGIN_FACEBOOK', CANCELLED], 0],
])('login with %s', async (_case, given, subtitles, logouts) => {
  const {purpose = 'LOGIN_OR_VERIFY', consent = {}, OS = 'android', isSilhouette = false, isProduction = false, hasToken = true} = given;
  getModalStore().resetPopUpsInCaseBlocked();
  jest.replaceProperty(Platform, 'OS', OS);
  // The rest of the configuration is kept; only isProduction is replaced, since the picture check
  // depends on it.
  const appConfig = config.getAppConfig();
  jest.spyOn(config, 'getAppConfig').mockReturnValue({...appConfig, isProduction});
  // An Error in the row stands for a rejected login, anything else for the consent that Facebook
  // returned.
  jest.spyOn(facebookSession, 'logIn').mockImplementation(async () => {
    if (consent instanceof Error) throw consent;
    return consent;
  });
  jest.spyOn(facebookSession, 'getProfile').mockResolvedValue({picture: {data: {is_silhouette: isSilhouette}}});
  jest.spyOn(facebookSession, 'getToken').mockResolvedValue(hasToken ? token : undefined);
  const logOut = jest.spyOn(facebookSession, 'logOut').mockResolvedValue();

  // A missing pop-up isn't enough to expect a token: a cancelled import of pictures is silent and
  // still returns undefined.
  const isLetIn = subtitles.length === 0 && !('isCancelled' in consent);
  expect(await FacebookLoginHelper.login(purpose)).toEqual(isLetIn ? token : undefined);
  expect([shownSubtitles(), logOut.mock.calls.length]).toEqual([subtitles, logouts]);
});
