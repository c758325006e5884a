import {readAuthError} from '../../accounts/handleAuthErrors';
import {getRecaptchaStore} from '../../accounts/recaptcha/RecaptchaStore';
import {type Account, readAccount} from '../../accounts/signIn/readAccount';
import {getAppConfig} from '../../config/AppConfig';
import {AppUtilities} from '../../core/AppUtilities';
import type {APIResponse} from '../../core/api/APIPost';
import {PublicAPIAdapter, type SignInData} from '../../core/api/PublicAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {NO_LOCATION} from '../../core/location/LocationData';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {soon} from '../../core/soon';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {FCMHelper} from '../../notifications/push/FCMHelper';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';

type Reply = APIResponse<SignInData> | undefined;

/** The name of a request that got no answer. Its account may exist all the same; another name asks for another account. */
const getUnanswered = memberStore(() => ({name: ''}));

/** The server ties a device to its newest account: that tells whether the lost request has made one. */
const findLostAccount = async (): Promise<Reply> => {
  const deviceID = AppUtilities.getDeviceID();
  const link = (await PublicAPIAdapter.checkIfDeviceIDLinked({deviceID}))?.data?.result;
  if (!isDefinedString(link?.uuid) || link.uuid === 'NOT_LINKED' || link.isSignedOut === 1) return undefined;
  return PublicAPIAdapter.loginByUUID({uuid: link.uuid, deviceID});
};

const makeAccount = async (username: string): Promise<Reply> => {
  const {latitude, longitude, countryCode} = (await getLocationStore().setLocationFromIP('PUBLIC')) ?? NO_LOCATION;
  const {platform, version, isProduction} = getAppConfig();
  const countryCreatedFrom = (!isProduction && getGlobalStore().onlyForTestingCountryCreatedFrom) || countryCode;
  MMKVStorageAdapter.cacheCallSetUserCountryCreatedFrom(countryCreatedFrom);
  return PublicAPIAdapter.anonymousRegisterWithRecaptcha({
    username,
    platform,
    baseVersion: version.baseVersion,
    deviceID: AppUtilities.getDeviceID(),
    recaptchaVerification: getRecaptchaStore().tokenToUse,
    location: {latitude, longitude},
    countryCreatedFrom,
    deviceToken: await soon(FCMHelper.getFCMToken(), 'ERROR'),
  });
};

const keepAccount = async ({user_id, uuid, access_token, state = ''}: Account) => {
  const personal = getPersonalStore();
  // Without an id the profile keeps nothing.
  await personal.editMyProfileLocally('basic_info', 'user_id', user_id);
  await personal.setUserState(state);
  MMKVStorageAdapter.cacheCallSetUserInfo({user_id, uuid, access_token, state: personal.getUserState()});
  getPreSocialStore().keepFirstProgress();
};

/** From other pages the member signs in, or has done so. */
const isStillAwaited = () => !session.accessToken && ['register', 'auth', 'welcome'].includes(getNavigationStore().currentPage);

type Failure = {status: 'ERROR'} & ReturnType<typeof readAuthError>;

/** Nothing after a success, else why there is no account. Whoever went back to sign in gets that session. */
export const registerAnonymous = async (username: string): Promise<Failure | 'TOO_LATE' | null> => {
  const unanswered = getUnanswered();
  try {
    const found = unanswered.name === username ? await findLostAccount() : undefined;
    const reply = found?.status === 'OK' ? found : await makeAccount(username);
    const account = reply?.status === 'OK' ? readAccount(reply.data?.personal) : undefined;
    if (!account) {
      if (reply?.status !== 'ERROR') unanswered.name = username;
      return {status: 'ERROR', ...readAuthError(reply)};
    }
    await getPreSocialStore().loadData(isStillAwaited);
    // Should the sign-in come to nothing, the same name finds this account.
    unanswered.name = isStillAwaited() ? '' : username;
    if (unanswered.name) return 'TOO_LATE';
    await getPreSocialStore().onChangeUserBPData('username', username);
    await keepAccount(account);
    return null;
  } catch (error) {
    getCrashlyticsStore().logError(error, 'register', {});
    return {status: 'ERROR', ...readAuthError(undefined)};
  }
};
