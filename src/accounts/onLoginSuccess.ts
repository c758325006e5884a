import type {APIResponse} from '../core/api/APIPost';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {application} from '../core/application';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {isDefinedString} from '../core/checks';
import {getUserSettings} from '../core/records/UserSettingsRecord';
import {soon} from '../core/soon';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getSettingsStore} from '../settings/SettingsStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {type Account, readAccount} from './signIn/readAccount';

/** A silent server doesn't keep a member whose session is there. */
const LONGEST_PREPARATION = 5000;

const prepareMember = async (userID: number, uuid: string, token: string, gender?: string) => {
  const personal = getPersonalStore();
  if (!getGlobalStore().accessToken && userID !== -1 && isDefinedString(token)) {
    personal.setPersonalIDLocally(userID, uuid);
    getGlobalStore().setAccessToken(token);
    await personal.editMyProfileLocally('basic_info', 'user_id', userID);
  }
  await personal.editMyProfileLocally('basic_info', 'gender', gender);
  await turnAlertsOn();
};

/** They are saved together with the theme, and that one is the account's, not this phone's. */
const turnAlertsOn = async () => {
  const reply = await PrivateAPIAdapter.getPersonalFullData();
  const profile = reply?.data?.profile;
  if (!profile) return;
  getSettingsStore().setSettings(getUserSettings(profile), false);
  await getSettingsStore().turnSettingsOn();
};

/** Turns the answer to a sign-in into a session and starts the application for it. Answers whether there is a session now. */
export const onLoginSuccess = async (reply: APIResponse): Promise<boolean> => {
  const account = readAccount((reply.data as {personal?: Partial<Account> | null} | undefined)?.personal);
  if (!account) return false;
  // A late answer doesn't put one member into the session of another.
  if (MMKVStorageAdapter.cacheCallGetUserInfo()) return true;
  const {user_id, uuid, access_token, state = '', gender, base_version = -1} = account;
  const isMember = state === 'matches';
  let isStored = false;
  try {
    getGlobalStore().setAppLoaded(false);
    void getPersonalStore().setUserState(state);
    MMKVStorageAdapter.cacheCallSetUserInfo({user_id, uuid, access_token, state: isMember ? 'social' : 'presocial', version: base_version});
    isStored = true;
    // The session is there: what fails on the way must not keep the application from starting.
    if (isMember) {
      const preparation = prepareMember(user_id, uuid, access_token, gender).catch(logFailure);
      await soon(preparation, undefined, LONGEST_PREPARATION);
    }
    await application.startForMember();
  } catch (error) {
    logFailure(error);
    if (!isStored) getGlobalStore().setAppLoaded(true);
  }
  return isStored;
};

const logFailure = (error: unknown) => {
  console.warn('onLoginSuccess', error);
  getCrashlyticsStore().logError(error, 'onLoginSuccess', {});
};
