import {makeAutoObservable, observableRef, observableShallow, runInAction} from 'mobx';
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
import {getTimeBasedFunctionsStore} from '../../core/TimeBasedFunctionsStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getLocationStore} from './LocationStore';
import {getPersonalProfileStore} from './PersonalProfileStore';
import {updateDeviceData} from './reports';

type ProfileGroup = keyof ProfileRecord;
type ProfileSource = 'SOCIAL' | 'PRESOCIAL';
type Answers = QuizQuestionEntry['answers'];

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
  isReady = false;
  isUserGCC = false;
  isInProfile = false;
  isEditing = false;
  /** The changes are on their way to the server. */
  isSaving = false;
  /** What the member has changed and not saved yet: basic answers by their key, quiz answers by their question. */
  queriedKeysToChange = new Map<string, string>();
  quizQuestionIDsToChange = new Map<number, Answers>();
  /** The place may be set by satellite once a day. */
  isLocationEditEnabled = true;
  /** Which of the two descriptions is shown for editing. */
  chosenDescription: 'MY_DESCRIPTION' | 'PEER_DESCRIPTION' = 'MY_DESCRIPTION';
  /** The state in the stored user record, for the language switch before the profile is loaded. */
  detectLanguageState = '';
  /** How often something in the profile was saved in this run. */
  numberOfEdits = 0;
  private loading: Promise<void> | undefined;

  constructor() {
    makeAutoObservable<PersonalStore, 'loading'>(
      this,
      {myProfile: observableRef, quizQuestionIDsToChange: observableShallow, numberOfEdits: false, loading: false},
      {autoBind: true},
    );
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

  get quizToArray() {
    return [...this.myQuizDataMap.values()];
  }

  /** The quiz as the member is changing it. */
  get editQuizArray(): QuizQuestionEntry[] {
    return this.quizToArray.map(entry => ({...entry, answers: this.quizQuestionIDsToChange.get(entry.questionID) ?? entry.answers}));
  }

  get hasEditedProfile() {
    return this.queriedKeysToChange.size + this.quizQuestionIDsToChange.size > 0;
  }

  getUserState(): string {
    return this.myProfile.state ?? '';
  }

  getIfProfileLoaded() {
    return isDefinedString(this.myProfile.basic_info?.username) ? 'LOADED' : 'LOADING';
  }

  /** Never rejects. Whoever asks meanwhile waits for the same answer. */
  getMyProfile(): Promise<void> {
    this.loading ??= this.loadMyProfile().finally(() => {
      this.loading = undefined;
    });
    return this.loading;
  }

  /** Whether the profile is known. One that couldn't be loaded is asked for again. */
  async hasMyProfile() {
    if (this.getIfProfileLoaded() === 'LOADING') await this.getMyProfile();
    return this.getIfProfileLoaded() === 'LOADED';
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
    this.countEdit();
  }

  countEdit() {
    this.numberOfEdits++;
  }

  editProfileValueInStore(group: ProfileGroup, field: string, value: unknown) {
    this.setProfile(withChange(this.myProfile, group, field, value));
  }

  async setDataQuiz(quiz: QuizMap, shouldCache: boolean) {
    if (shouldCache) MMKVStorageAdapter.cacheCallReplaceUserQuiz(quiz);
    runInAction(() => {
      this.myQuizDataMap = new Map(Object.entries(quiz));
      this.isReady = true;
    });
  }

  /** Nothing for a question that the quiz lacks. */
  setQuizDataAnswers(questionID: number, answers: Answers) {
    const entry = this.myQuizDataMap.get(String(questionID));
    if (entry) this.myQuizDataMap.set(String(questionID), {...entry, answers});
  }

  setQuizReady(isReady: boolean) {
    this.isReady = isReady;
  }

  setIsSaving(isSaving: boolean) {
    this.isSaving = isSaving;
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

  setChosenDescription(description: PersonalStore['chosenDescription']) {
    this.chosenDescription = description;
  }

  /** Begins to edit the profile. */
  setEditing(isEditing: boolean) {
    this.isLocationEditEnabled = (MMKVStorageAdapter.cacheCallGetTimedEditLocation() ?? 0) < Date.now();
    this.isEditing = isEditing;
  }

  /** Going back to the saved answers is no change. */
  setQuizQuestionIDsToChange(questionID: number, answers: Answers) {
    const saved = this.myQuizDataMap.get(String(questionID))?.answers ?? [];
    if (String(saved) === String(answers)) this.quizQuestionIDsToChange.delete(questionID);
    else this.quizQuestionIDsToChange.set(questionID, answers);
  }

  setQueriedKeysToChange(key: string, value: string) {
    this.queriedKeysToChange.set(key, value);
  }

  deleteQueriedKeyToChange(key: string) {
    this.queriedKeysToChange.delete(key);
  }

  /** Ends editing and drops what isn't saved. */
  resetProfileEdit() {
    this.isEditing = false;
    this.queriedKeysToChange.clear();
    this.quizQuestionIDsToChange.clear();
  }

  private async loadMyProfile() {
    this.setQuizReady(false);
    try {
      await getPersonalProfileStore().getMyProfileFromDatabase();
    } catch {
      console.warn('The own profile could not be loaded; the previous one stays.');
    }
    this.setQuizReady(true);
  }

  /** Tells the server that the member was here, and from which device. */
  async updateUserLogin() {
    await Promise.allSettled([PrivateAPIAdapter.updateUserLogin(), updateDeviceData()]);
  }

  /** Takes the place from a satellite and, when it came, locks it for a day. */
  async onProfileEditLocationPress() {
    const app = getGlobalStore();
    app.openLoading();
    try {
      const {latitude, longitude} = await getLocationStore().setLocationFromGPS('SOCIAL');
      if (latitude === 0 && longitude === 0) return await getLocationStore().tellNotFound();
      getTimeBasedFunctionsStore().checkIfShouldCallFunction(
        MMKVStorageAdapter.cacheCallGetTimedEditLocation,
        MMKVStorageAdapter.cacheCallSetTimedEditLocation,
        'DAYS',
      );
      runInAction(() => {
        this.isLocationEditEnabled = false;
      });
    } finally {
      app.closeLoading();
    }
  }
}

export const getPersonalStore = memberStore(() => new PersonalStore());
