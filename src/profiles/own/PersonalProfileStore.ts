import {AppUtilities} from '../../core/AppUtilities';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {memberStore} from '../../core/memberStores';
import {getUserProfileData, type ProfileRecord, type ServerFullData} from '../../core/records/ProfileRecord';
import {getUserCustomizedQuiz} from '../../core/records/quizMap';
import {getUserSettings} from '../../core/records/UserSettingsRecord';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getTimeBasedFunctionsStore} from '../../core/TimeBasedFunctionsStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {geti18nStore} from '../../i18n/I18nModel';
import type {OptionTextTable} from '../../i18n/optionLists';
import {getSettingsStore} from '../../settings/SettingsStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {editUnsettledDescription} from './editDescription';
import {getPersonalStore} from './PersonalStore';

/** Throws when the answer can't replace the profile, so that the call is repeated. */
async function fetchOwnData() {
  const {numberOfEdits} = getPersonalStore();
  const reply = await PrivateAPIAdapter.getPersonalFullData();
  // Asked for before the member saved something, the answer may not hold it.
  if (getPersonalStore().numberOfEdits !== numberOfEdits) throw reply;
  const data = reply?.data as ServerFullData | undefined;
  const quiz = data && getUserCustomizedQuiz(data);
  if (reply?.status !== 'OK' || !data?.profile || !quiz) throw reply;
  return {profile: getUserProfileData(data.profile), quiz, settings: getUserSettings(data.profile)};
}

export class PersonalProfileStore {
  getMyProfileFromAsync() {
    return {
      profile: MMKVStorageAdapter.cacheCallGetUserProfileInfo(),
      settings: MMKVStorageAdapter.cacheCallGetUserSettings(),
      quiz: MMKVStorageAdapter.cacheCallGetUserQuiz(),
      hideMyProfileFrom: MMKVStorageAdapter.cacheCallGetUserHideMyProfileFrom(),
    };
  }

  async getMyProfileFromServer(): Promise<ProfileRecord> {
    const {profile, quiz, settings} = await AppUtilities.retry(fetchOwnData, 5, 2000);
    MMKVStorageAdapter.cacheCallReplaceUserProfileInfo(profile);
    await getPersonalStore().setMyProfile(profile, 'SOCIAL');
    await getPersonalStore().setDataQuiz(quiz, true);
    getSettingsStore().setSettings(settings, true);
    void editUnsettledDescription();
    return getPersonalStore().myProfile;
  }

  /** From the phone when all is there and the server was asked within the last day, else from the server. */
  async getMyProfileFromDatabase() {
    const interfaceLanguage = AppTranslations.language;
    const {language, user_id} = getPersonalStore().myProfile.basic_info;
    const cached = this.getMyProfileFromAsync();
    const isDue =
      getTimeBasedFunctionsStore().checkIfShouldCallFunction(
        MMKVStorageAdapter.cacheCallGetTimedPersonalProfile,
        MMKVStorageAdapter.cacheCallSetTimedPersonalProfile,
        'DAYS',
      ) === 'SHOULD_CALL_FROM_SERVER';
    const isFromServer = isDue || Object.values(cached).includes('ERROR');
    // Until the server answers, and when it doesn't, what the phone holds is better than an empty profile.
    const isKnown = isFromServer && (await this.takeCached(cached));
    const optionTexts = this.loadOptionTexts(isDue);

    if (isFromServer) {
      try {
        await Promise.all([this.getMyProfileFromServer(), optionTexts]);
      } catch (error) {
        if (!isKnown) throw error;
        return;
      }
      void geti18nStore().getI18nFromServer();
      getGlobalStore().checkGooglePlayInstalled();
      return;
    }
    await optionTexts;
    if (interfaceLanguage === language && language !== 'LANG_NOT_SET' && user_id !== 0) {
      getPersonalStore().setQuizReady(true);
      return;
    }
    await this.takeCached(cached);
    void editUnsettledDescription();
  }

  private async takeCached({profile, quiz, settings}: ReturnType<PersonalProfileStore['getMyProfileFromAsync']>) {
    if (profile === 'ERROR' || quiz === 'ERROR') return false;
    await getPersonalStore().setMyProfile(profile, 'SOCIAL');
    await getPersonalStore().setDataQuiz(quiz, false);
    if (settings !== 'ERROR') getSettingsStore().setSettings(settings, false);
    return true;
  }

  private async loadOptionTexts(isDue: boolean) {
    const filterTexts = MMKVStorageAdapter.cacheCallGetI18nFilterListArray();
    const userTexts = MMKVStorageAdapter.cacheCallGetI18nUserListArray();
    const isMissing = !Object.keys(filterTexts ?? {}).length || !Object.keys(userTexts ?? {}).length;
    if (isMissing || isDue) return geti18nStore().getI18nFromServer();
    geti18nStore().seti18nFilterDataKeys(filterTexts as OptionTextTable);
    geti18nStore().seti18nUserDataKeys(userTexts as OptionTextTable);
  }
}

export const getPersonalProfileStore = memberStore(() => new PersonalProfileStore());
