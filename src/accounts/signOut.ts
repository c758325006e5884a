import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {application} from '../core/application';
import {attempt} from '../core/attempt';
import {clearDelay, delay} from '../core/delay';
import {getMMKVStorageStore} from '../core/storage/AppCache';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {StorageKeys} from '../core/storage/StorageKeys';
import {facebookSession} from '../platform/signIn/facebookSession';
import {getGlobalStore} from '../shell/GlobalStore';

/** The phone remembers by itself that the member left, so a silent server doesn't hold them. */
const LONGEST_SIGN_OUT = 5000;

/** What belongs to the phone and not to the member. */
const getSurvivingKeys = () => [
  StorageKeys.APP_LANGUAGE(),
  StorageKeys.HAS_INSTALLED(),
  StorageKeys.ANDROID_NOTIFICATIONS_SETTINGS(),
  StorageKeys.SIGNED_OUT_HERE(),
  StorageKeys.LAUNCHING_PUSH(),
  StorageKeys.ANALYTICS_IS_FIRST_OPEN(),
];

/** The member leaves on purpose: the next start must not sign them in through the device link, whatever the server heard. */
export const rememberSignedOutHere = () => MMKVStorageAdapter.cacheCallSetSignedOutHere(true);

export const signOut = async () => {
  rememberSignedOutHere();
  await Promise.race([PrivateAPIAdapter.signOut({isLoggedOut: 1}), delay(LONGEST_SIGN_OUT, 'SIGN_OUT')]);
  clearDelay('SIGN_OUT');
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
  await attempt('SIGN_OUT', () => MMKVStorageAdapter.cacheCallSetIsAnalyticsFirstOpenFalse());
  await attempt('SIGN_OUT', () => getMMKVStorageStore().keepOnly(getSurvivingKeys()));
  await attempt('SIGN_OUT', application.destroy);
  void app.restartApp();
};
