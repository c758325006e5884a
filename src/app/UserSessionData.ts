import {sendGenderAnalytics} from '../core/AnalyticsModel';
import {getCrashlyticsStore} from '../core/CrashlyticsStore';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getGlobalStore} from '../shell/GlobalStore';

/** "social" is a member, "presocial" one who still answers the questionnaire. Anything else is a visitor, the empty text one of whom nothing is stored. */
export type UserSessionData = {userID: number; uuid: string; userAccessToken: string; userState: string};

export const noSession: UserSessionData = {userID: -1, uuid: '', userAccessToken: '', userState: ''};

const stateFromServerName: Record<string, string> = {matches: 'social', build_profile: 'presocial'};

export const getUserDataFromMMKV = (): UserSessionData | undefined => {
  try {
    const stored = MMKVStorageAdapter.cacheCallGetUserInfo();
    if (!stored) return noSession;
    const state = stored.state ?? 'public';
    return {
      userID: stored.user_id ?? -1,
      uuid: stored.uuid ?? '',
      userAccessToken: stored.access_token ?? '',
      userState: stateFromServerName[state] ?? state,
    };
  } catch (error) {
    getCrashlyticsStore().logError(error, 'GET_USER_DATA_FROM_MMKV', {});
    return undefined;
  }
};

export const setUserDataFromMMKV = ({userID, uuid, userAccessToken, userState}: UserSessionData) => {
  try {
    getPersonalStore().setPersonalIDLocally(userID, uuid);
    getGlobalStore().setAccessToken(userAccessToken);
    sendGenderAnalytics({shouldUpdate: true});
    getPersonalStore().setDetectLanguageState(userState);
  } catch (error) {
    getCrashlyticsStore().logError(error, 'SET_USER_DATA_FROM_MMKV', {});
  }
};
