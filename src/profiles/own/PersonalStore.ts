import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {analyticsUserProperties, getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isDefinedString} from '../../core/checks';
import {getGCCCountryCodes} from '../../core/location/countries';
import {memberStore} from '../../core/memberStores';
import {defaultProfileData, getUserProfileData, type ProfileRecord} from '../../core/records/ProfileRecord';
import type {QuizMap, QuizQuestionEntry} from '../../core/records/quizMap';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getLocationStore} from './LocationModel';
import {getPersonalProfileStore} from './PersonalProfileStore';
import {updateDeviceData} from './updateDeviceData';

type ProfileGroup = keyof ProfileRecord;
export type ProfileSource = 'SOCIAL' | 'PRESOCIAL';

/** The server calls a registered member's state "matches". The stored profile may hold either word. */
const toOwnState = (state: string) => (state === 'matches' || state === 'social' ? 'social' : 'presocial');

const withChange = (profile: ProfileRecord, group: ProfileGroup, field: string, value: unknown): ProfileRecord => ({
  ...profile,
  [group]: isDefinedString(field) ? {...(profile[group] as object), [field]: value} : value,
});

export class PersonalStore {
  /** Replaced whole at every change, so every reader sees it. */
  myProfile: ProfileRecord = getUserProfileData(defaultProfileData);
  myQuizDataMap = new Map<string, QuizQuestionEntry>();
  editQuizDataMap = new Map<string, QuizQuestionEntry>();
  isReady = false;
  isUserGCC = false;
  isInProfile = false;
  isEditing = false;
  /** The state in the stored user record, for the language switch before the profile is loaded. */
  detectLanguageState = '';

  constructor() {
    makeAutoObservable(this, {myProfile: observableRef}, {autoBind: true});
  }

  get userID(): number {
    return session.userID;
  }

  get uuid(): string {
    return session.uuid;
  }

  get isFemale() {
    return session.isFemale;
  }

  get isInSocial() {
    return this.myProfile.state === 'social';
  }

  // TODO(profiles): count the pending changes of the profile's editors
  get hasEditedProfile() {
    return false;
  }

  getUserState(): string {
    return this.myProfile.state ?? '';
  }

  getIfProfileLoaded() {
    return isDefinedString(this.myProfile.basic_info?.username) ? 'LOADED' : 'LOADING';
  }

  async getMyProfile() {
    try {
      await getPersonalProfileStore().getMyProfileFromDatabase();
    } catch {
      console.warn('The own profile could not be loaded; the previous one stays.');
    }
  }

  async getUserResidenceCountry(): Promise<string> {
    const country = this.myProfile.nationality?.residence_country;
    if (isDefinedString(country) && country !== 'none') return country;
    const found = (await getLocationStore().setLocationFromIP('PUBLIC'))?.countryCode;
    return isDefinedString(found) && found !== 'none' ? found : 'NO_COUNTRY_CODE';
  }

  setProfile(profile: ProfileRecord) {
    this.myProfile = profile;
    const {user_id = 0, uuid = '', gender = ''} = profile.basic_info ?? {};
    session.setMember({userID: user_id, uuid, gender});
  }

  async setMyProfile(profile: ProfileRecord, source: ProfileSource) {
    this.setProfile({...profile, state: toOwnState(profile.state)});
    const {latitude, longitude, residence_country} = profile.nationality ?? {};
    // Nothing else tells after a restart whether the member lives in the Gulf.
    this.setUserCountryCode(residence_country).catch(error => getCrashlyticsStore().logError(error, 'ERROR - setUserCountryCode', {}));
    if (!latitude && !longitude) await getLocationStore().setLocationFromIP(source);
    getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_TYPE_COUNTRY, profile.basic_info?.country_created_from);
    // TODO(registration): read both descriptions from the server while one is pending or missing
  }

  /** Fills in what is missing; an id that is known stays. */
  setPersonalIDLocally(userID: number | undefined, uuid: string | undefined) {
    if (!(this.userID >= 1) && typeof userID === 'number') this.editProfileValueInStore('basic_info', 'user_id', userID);
    if (!isDefinedString(this.uuid) && isDefinedString(uuid)) this.editProfileValueInStore('basic_info', 'uuid', uuid);
  }

  async setUserState(serverState: string) {
    await this.editMyProfileLocally('state', '', toOwnState(serverState));
  }

  async setUserCountryCode(countryCode: string | undefined) {
    if (!isDefinedString(countryCode)) return;
    const codes = await getGCCCountryCodes();
    runInAction(() => {
      this.isUserGCC = codes.includes(countryCode);
    });
  }

  /** Changes one field, or the whole group when no field is named, in memory and in the stored profile. */
  async editMyProfileLocally(group: ProfileGroup, field: string, value: unknown) {
    if (this.myProfile.basic_info?.user_id === 0 && field !== 'user_id') return;
    if (field === 'gender') MMKVStorageAdapter.cacheCallSetGender(value as string);
    const changed = withChange(this.myProfile, group, field, value);
    MMKVStorageAdapter.cacheCallSetUserProfileInfo({key: group, value: changed[group]});
    this.setProfile(changed);
  }

  editProfileValueInStore(group: ProfileGroup, field: string, value: unknown) {
    this.setProfile(withChange(this.myProfile, group, field, value));
  }

  async setDataQuiz(quiz: QuizMap, shouldCache: boolean) {
    if (shouldCache) MMKVStorageAdapter.cacheCallReplaceUserQuiz(quiz);
    const copy = () => new Map(Object.entries(JSON.parse(JSON.stringify(quiz)) as QuizMap));
    runInAction(() => {
      this.myQuizDataMap = copy();
      // The answers that a member is changing stay as they are on the screen.
      if (!this.isEditing) this.editQuizDataMap = copy();
      this.isReady = true;
    });
  }

  setQuizReady(isReady: boolean) {
    this.isReady = isReady;
  }

  setIsInProfile(isInProfile: boolean) {
    this.isInProfile = isInProfile;
  }

  setIsEditing(isEditing: boolean) {
    this.isEditing = isEditing;
  }

  setDetectLanguageState(state: string) {
    this.detectLanguageState = state;
  }

  // TODO(profiles): also drop the pending changes and put the saved values back
  cancelProfileEdit() {
    this.isEditing = false;
  }

  /** Tells the server that the member was here, and from which device. */
  async updateUserLogin() {
    await Promise.allSettled([PrivateAPIAdapter.updateUserLogin(), updateDeviceData()]);
  }

  // TODO(profiles): edit limits, editors and saving, device and start-up reports, completion
}

export const getPersonalStore = memberStore(() => new PersonalStore());
