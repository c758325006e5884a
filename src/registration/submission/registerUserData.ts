import {when} from 'mobx';
import {getDeviceIDStore} from '../../accounts/DeviceIDStore';
import {type Account, readAccount} from '../../accounts/signIn/readAccount';
import {getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {application} from '../../core/application';
import {attempt} from '../../core/attempt';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {getUserProfileData} from '../../core/records/ProfileRecord';
import {soon} from '../../core/soon';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getUploadPictureStore} from '../../profiles/upload/UploadPictureStore';
import {getSettingsStore} from '../../settings/SettingsStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getDescriptionStore} from '../description/DescriptionStore';
import {getUserCountryCreatedFrom} from '../questionnaire/fetchQuestionnaire';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {getFinalData, getQuizFinalData} from './profileRecord';

/** A silent server doesn't hold up what can do without its answer. */
const LONGEST_SIDE_CALL = 5000;
/** Pictures that take longer go on while the member looks around. */
const LONGEST_UPLOAD = 30_000;
const LONGEST_FEED = 12_000;

const withinLimit = (step: () => Promise<unknown>, limit = LONGEST_SIDE_CALL) => soon(attempt('REGISTRATION', step), undefined, limit);

const sendAnswers = async (countryCreatedFrom: string) => {
  const {presocialBPAnswers, presocialQuizAnswers} = getPreSocialStore();
  const {description, peerDescription} = getDescriptionStore();
  const reply = await PrivateAPIAdapter.saveUserQuizData({
    buildProfileAnswers: presocialBPAnswers,
    quizAnswers: Object.fromEntries([...presocialQuizAnswers].map(([questionID, answers]) => [questionID, answers.slice()])),
    picture: '',
    description,
    peerDescription,
    deviceData: getDeviceIDStore().getDeviceData(),
    countryCreatedFrom,
    appInstanceID: (await attempt('REGISTRATION', () => getAnalyticsStore().getAppInstanceId())) ?? '',
  });
  return reply?.result?.personal;
};

const keepOwnProfile = async (countryCreatedFrom: string) => {
  const profile = getUserProfileData({...getFinalData(), country_created_from: countryCreatedFrom});
  await withinLimit(() => getAppLanguageStore().setAppLanguageOnServerAndAsync({lan: MMKVStorageAdapter.cacheCallGetLanguage()}));
  await withinLimit(() => getPersonalStore().setMyProfile(profile, 'PRESOCIAL'));
  await getPersonalStore().setDataQuiz(getQuizFinalData(), false);
};

/** As `indexLocationAnswer` says it. */
const BY_DEVICE = 1;

/** The answers hold the town of the network's address, which needn't be that of a position by satellite. */
const findTown = async () => {
  if (getPreSocialStore().presocialBPAnswers.indexLocationAnswer !== BY_DEVICE) return;
  await getLocationStore().editResidenceCity(getPersonalStore().myProfile.nationality);
};

/** Starts the application for what the server has made of the account. */
export const onCompleteUserRegistration = async (account: Partial<Account>) => {
  const {state = '', base_version = -1} = account;
  // Half an answer doesn't end the session that asked.
  const whole: Partial<Account> = readAccount(account) ?? MMKVStorageAdapter.cacheCallGetUserInfo() ?? {};
  const {user_id = -1, uuid = '', access_token = ''} = whole;
  const personal = getPersonalStore();
  await personal.setUserState(state);
  MMKVStorageAdapter.cacheCallSetUserInfo({user_id, uuid, access_token, state: personal.getUserState(), version: base_version});
  await withinLimit(getSettingsStore().turnSettingsOn);
  await application.startForMember();
  // The home feed ends the loading when it is there; one that doesn't come keeps nobody out.
  if (personal.isInSocial) await when(() => !getGlobalStore().isAppLoading, {timeout: LONGEST_FEED}).catch(() => {});
};

/** Hands everything in. What fails can be handed in again: it is the same account. */
export const registerUserData = async (): Promise<{status: 'success'} | null> => {
  const app = getGlobalStore();
  app.openLoading();
  try {
    const countryCreatedFrom = getUserCountryCreatedFrom();
    await keepOwnProfile(countryCreatedFrom);
    const account = await sendAnswers(countryCreatedFrom);
    if (account) {
      await Promise.all([withinLimit(getUploadPictureStore().submitPicturesToUpload, LONGEST_UPLOAD), withinLimit(findTown)]);
      await onCompleteUserRegistration(account);
      return {status: 'success'};
    }
    openErrorPopUp(undefined, 'POP_UP_SOMETHING_WRONG');
  } catch (error) {
    getCrashlyticsStore().logError(error, 'registerUserData', {});
    openErrorPopUp(undefined, 'POP_UP_SOMETHING_WRONG');
  } finally {
    app.closeLoading();
    if (!getPersonalStore().isInSocial) getPreSocialStore().setAlreadySubmitted(false);
  }
  return null;
};
