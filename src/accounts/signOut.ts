import {analyticsEvents, getAnalyticsStore} from '../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {application} from '../core/application';
import {attempt} from '../core/attempt';
import {removeLocalFiles} from '../core/localFiles';
import type {Leaving, UntoldSignOut} from '../core/records/StoredRecords';
import {session} from '../core/session';
import {soon} from '../core/soon';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {StorageKeys} from '../core/storage/StorageKeys';
import {FCMHelper} from '../notifications/push/FCMHelper';
import {picturePicker} from '../platform/media/picturePicker';
import {facebookSession} from '../platform/signIn/facebookSession';
import {getGlobalStore} from '../shell/GlobalStore';
import {openErrorPopUp} from '../shell/popups/notices';

/** The phone remembers by itself that the member left, so a silent server doesn't hold them. */
const LONGEST_SIGN_OUT = 5000;

/** What belongs to the phone and not to the member. */
const getSurvivingKeys = () => [
  StorageKeys.APP_LANGUAGE(),
  StorageKeys.HAS_INSTALLED(),
  StorageKeys.ANDROID_NOTIFICATIONS_SETTINGS(),
  StorageKeys.SIGNED_OUT_HERE(),
  StorageKeys.UNTOLD_SIGN_OUT(),
  StorageKeys.HAS_FORMER_PUSH_TOKEN(),
  StorageKeys.LAUNCHING_PUSH(),
  StorageKeys.ANALYTICS_IS_FIRST_OPEN(),
  StorageKeys.IS_INITIAL_LINK_USED(),
];

/** The member leaves on purpose: the next start must not sign them in through the device link, whatever the server heard. */
const setSignedOutHere = (value: boolean) => attempt('SIGN_OUT', () => MMKVStorageAdapter.cacheCallSetSignedOutHere(value));

const tellSignOut = async (member: UntoldSignOut) => {
  const reply = await PrivateAPIAdapter.signOut({isLoggedOut: 1}, member);
  if (reply?.status && reply.errorCode !== 'TRY_AGAIN_LATER') MMKVStorageAdapter.cacheCallDeleteUntoldSignOut();
};

const signOut = async () => {
  const member = {userID: session.userID, accessToken: session.accessToken};
  await setSignedOutHere(true);
  await attempt('SIGN_OUT', () => MMKVStorageAdapter.cacheCallSetUntoldSignOut(member));
  await soon(tellSignOut(member), undefined, LONGEST_SIGN_OUT);
};

/** For a start without a member: does what the last sign-out couldn't do without a connection. */
export const finishSignOut = async () => {
  const member = MMKVStorageAdapter.cacheCallGetUntoldSignOut();
  if (member) await tellSignOut(member);
  if (MMKVStorageAdapter.cacheCallGetHasFormerPushToken()) await FCMHelper.deleteFCMToken();
};

/** Wipes this phone but for what belongs to the phone and not to the member, then starts again. Whatever fails, the next step runs. */
export const restartAndRemoveAccessApp = async () => {
  const app = getGlobalStore();
  if (app.isRestarting) return;
  app.openLoading();
  app.setIsRestarting(true);
  await attempt('SIGN_OUT', async () => {
    if (await facebookSession.getToken()) await facebookSession.logOut();
  });
  // The restart doesn't wait for it: what isn't done by then is left to the next start.
  void attempt('SIGN_OUT', FCMHelper.deleteFCMToken);
  await attempt('SIGN_OUT', removeLocalFiles);
  await attempt('SIGN_OUT', picturePicker.removeAll);
  await attempt('SIGN_OUT', () => MMKVStorageAdapter.cacheCallSetIsAnalyticsFirstOpenFalse());
  await attempt('SIGN_OUT', () => getMMKVStorageStore().keepOnly(getSurvivingKeys()));
  await attempt('SIGN_OUT', application.destroy);
  void app.restartApp();
};

const store = (leaving: Leaving | undefined) => attempt('LEAVE', () => MMKVStorageAdapter.cacheCallSetLeaving(leaving));

/** Asks the server for what the member wants beside signing out. An account that isn't active has nothing left to refuse. */
const ask = async (leaving: Leaving) => {
  if (leaving.way === 'DEACTIVATE') {
    const reply = await PrivateAPIAdapter.deactivateAccount(leaving.reason, leaving.evaluation, leaving.description);
    return reply?.errorCode === 'USER_NOT_ACTIVE' ? {status: 'OK'} : reply;
  }
  if (leaving.way !== 'HIDE') return {status: 'OK'};
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_HIDE_PROFILE);
  return PrivateAPIAdapter.hideProfile({userID: session.userID});
};

/**
 * Every way out of the account. The decision is stored first: should the application be closed now, the next start goes on here.
 * Signing out comes first: a device that is still linked would sign the account in again, which brings it back.
 */
export const leave = async (leaving: Leaving) => {
  const app = getGlobalStore();
  app.openLoading();
  await store(leaving);
  if (leaving.way === 'SIGN_OUT_UNTOLD') await setSignedOutHere(true);
  else await signOut();
  const reply = await attempt('LEAVE', () => ask(leaving));
  if (reply?.status === 'OK') {
    await restartAndRemoveAccessApp();
    return;
  }
  // The server ended the session on the way. A device that signed itself in again would bring back an account that may be gone.
  if (app.isRestarting) return;
  await store(undefined);
  await setSignedOutHere(false);
  await attempt('LEAVE', MMKVStorageAdapter.cacheCallDeleteUntoldSignOut);
  void PrivateAPIAdapter.signOut({isLoggedOut: 0});
  openErrorPopUp(reply?.errorCode);
  app.closeLoading();
};
