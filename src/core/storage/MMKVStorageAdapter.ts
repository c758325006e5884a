import {DEFAULT_ONBOARDING_NOTIFICATION_DATA, type OnboardingNotification} from '../../config/constants';
import type {TLanguageEnum} from '../../config/enumerations';
import {attempt} from '../attempt';
import {isDefinedString} from '../checks';
import type {LocationData} from '../location/LocationData';
import type {ProfileRecord} from '../records/ProfileRecord';
import type {QuizMap} from '../records/quizMap';
import type {
  HideMyProfileFromRecord,
  Leaving,
  RegistrationProgress,
  RegistrationStep,
  StoredUserInfo,
  UntoldChoices,
  UntoldSignOut,
  VerificationDataRecord,
} from '../records/StoredRecords';
import type {UserSettingsRecord} from '../records/UserSettingsRecord';
import {session} from '../session';
import {getMMKVStorageStore} from './AppCache';
import {JSONParse, JSONStringify} from './SafeJSON';
import {StorageKeys} from './StorageKeys';
import {StoredList} from './StoredList';

type Id = string | number;

const read = <T>(key: string) => getMMKVStorageStore().get(key) as T | null;
/** A full phone refuses it: that is logged, and keeps nobody from going on. */
const keep = (step: () => void) => void attempt('KEEP_ON_PHONE', step);
const write = (key: string, data: unknown) => keep(() => getMMKVStorageStore().set(key, {data}));
const remove = (key: string) => getMMKVStorageStore().remove(key);

const notifications = new StoredList(StorageKeys.NOTIFICATIONS_ARRAY_NEW());
const matches = new StoredList(StorageKeys.MATCHES_ARRAY_NEW());
const viewers = new StoredList(StorageKeys.VIEWERS_ARRAY_NEW());

/** Callers test for this text; it is never stored. */
const ERROR = 'ERROR' as const;
const readRecord = <T extends object>(key: string) => {
  const value = read<T>(key);
  return typeof value === 'object' && value !== null ? value : ERROR;
};

/** What a member gives at a step replaces the earlier answers of the same name; other steps only move the position. */
const getData = ({
  userInfo,
  currentState,
  currentLevel,
  order,
  data,
}: RegistrationStep & {userInfo: RegistrationProgress}): RegistrationProgress => {
  const {userData = {}, quizData = {}} = userInfo;
  const isBasic = ['build_profile', 'gender', 'about_you'].includes(currentState);
  return {
    currentState,
    currentLevel,
    order,
    quizData: currentState === 'quiz' ? {...quizData, ...data} : quizData,
    userData: isBasic ? {...userData, ...data} : userData,
  };
};

/**
 * What this phone keeps, one operation for each key and purpose. A read that finds nothing gives null or the default
 * named here. Lists whose entries belong to a feature take their type from the caller.
 */
export const MMKVStorageAdapter = {
  // Sign-in, account and device
  cacheCallGetUserInfo: () => read<StoredUserInfo>(StorageKeys.USER_INFO()),
  /** Signing in again ends what a deliberate sign-out left behind. */
  cacheCallSetUserInfo: (record: StoredUserInfo) => {
    write(StorageKeys.USER_INFO(), record);
    remove(StorageKeys.SIGNED_OUT_HERE());
    remove(StorageKeys.UNTOLD_SIGN_OUT());
  },
  cacheCallDeleteUserInfo: () => remove(StorageKeys.USER_INFO()),
  cacheCallGetSignedOutHere: () => read<boolean>(StorageKeys.SIGNED_OUT_HERE()) === true,
  cacheCallSetSignedOutHere: (value: boolean) => write(StorageKeys.SIGNED_OUT_HERE(), value),
  cacheCallGetUntoldSignOut: () => read<UntoldSignOut>(StorageKeys.UNTOLD_SIGN_OUT()),
  cacheCallSetUntoldSignOut: (record: UntoldSignOut) => write(StorageKeys.UNTOLD_SIGN_OUT(), record),
  cacheCallDeleteUntoldSignOut: () => remove(StorageKeys.UNTOLD_SIGN_OUT()),
  /** Push messages for whoever signed out here still reach this phone. */
  cacheCallGetHasFormerPushToken: () => read<boolean>(StorageKeys.HAS_FORMER_PUSH_TOKEN()) === true,
  cacheCallSetHasFormerPushToken: () => write(StorageKeys.HAS_FORMER_PUSH_TOKEN(), true),
  cacheCallDeleteHasFormerPushToken: () => remove(StorageKeys.HAS_FORMER_PUSH_TOKEN()),
  /** The id of the push message whose tap last started the application. */
  cacheCallGetLaunchingPush: () => read<string>(StorageKeys.LAUNCHING_PUSH()),
  cacheCallSetLaunchingPush: (messageID: string) => write(StorageKeys.LAUNCHING_PUSH(), messageID),
  cacheCallGetLeaving: () => read<Leaving>(StorageKeys.LEAVING()),
  cacheCallSetLeaving: (leaving: Leaving | undefined) => (leaving ? write(StorageKeys.LEAVING(), leaving) : remove(StorageKeys.LEAVING())),
  cacheCallGetIsInitialLinkUsed: () => read<boolean>(StorageKeys.IS_INITIAL_LINK_USED()) === true,
  cacheCallSetIsInitialLinkUsed: (value: boolean) => write(StorageKeys.IS_INITIAL_LINK_USED(), value),
  cacheCallGetUserCountryCreatedFrom: () => read<string>(StorageKeys.USER_COUNTRY_CREATED_FROM()),
  cacheCallSetUserCountryCreatedFrom: (code: string) => write(StorageKeys.USER_COUNTRY_CREATED_FROM(), code),
  cacheCallGetUserDeviceData: () => read(StorageKeys.USER_DEVICE_DATA()) !== null,
  cacheCallSetUserDeviceData: () => write(StorageKeys.USER_DEVICE_DATA(), true),
  cacheCallGetIsUserVerified: (userID: Id) => read<VerificationDataRecord>(StorageKeys.IS_USER_VERIFIED(userID)),
  cacheCallSetIsUserVerified: (userID: Id, record: VerificationDataRecord) => write(StorageKeys.IS_USER_VERIFIED(userID), record),
  cacheCallGetPhoneNumber: () => read<string>(StorageKeys.PHONE_NUMBER()),
  cacheCallSetPhoneNumber: (text: string) => write(StorageKeys.PHONE_NUMBER(), text),
  cacheCallGetVerificationCode: () => read<string>(StorageKeys.VERIFICATION_CODE()),
  cacheCallSetVerificationCode: (text: string) => write(StorageKeys.VERIFICATION_CODE(), text),
  cacheCallGetVerifyEmailPassword: () => read<{email: string}>(StorageKeys.PENDING_VERIFICATION_EMAIL()),
  cacheCallSetVerifyEmailPassword: (record: {email: string}) => write(StorageKeys.PENDING_VERIFICATION_EMAIL(), record),
  removeVerifyEmailPassword: () => remove(StorageKeys.PENDING_VERIFICATION_EMAIL()),
  cacheCallGetLanguage: (): TLanguageEnum => {
    const language = read<TLanguageEnum>(StorageKeys.APP_LANGUAGE());
    return isDefinedString(language) ? language : 'LANG_NOT_SET';
  },
  cacheCallSetLanguage: (language: TLanguageEnum) => write(StorageKeys.APP_LANGUAGE(), language),
  cacheCallGetHasInstalled: () => read<unknown>(StorageKeys.HAS_INSTALLED()),
  cacheCallSetHasInstalled: (value: unknown) => write(StorageKeys.HAS_INSTALLED(), value),
  cacheCallGetNotificationSettingsAndroid13: () => read<string>(StorageKeys.ANDROID_NOTIFICATIONS_SETTINGS()),
  cacheCallSetNotificationsSettingsAndroid13: (status: string | null | undefined) =>
    write(StorageKeys.ANDROID_NOTIFICATIONS_SETTINGS(), status),

  // Own profile and location
  /** Another member's profile is as good as none. */
  cacheCallGetUserProfileInfo: () => {
    const profile = read<ProfileRecord>(StorageKeys.USER_PROFILE_PERSONAL_DATA());
    const isOthers = session.isMember && profile?.basic_info?.user_id !== session.userID;
    return profile && !isOthers ? profile : ERROR;
  },
  cacheCallReplaceUserProfileInfo: (record: ProfileRecord) => write(StorageKeys.USER_PROFILE_PERSONAL_DATA(), record),
  /** Replaces one group of the stored profile; without a stored profile there is nothing to change. */
  cacheCallSetUserProfileInfo: ({key, value}: {key: string; value: unknown}) => {
    const stored = MMKVStorageAdapter.cacheCallGetUserProfileInfo();
    if (stored !== ERROR) write(StorageKeys.USER_PROFILE_PERSONAL_DATA(), {...stored, [key]: value});
  },
  cacheCallGetUserQuiz: () => read<QuizMap>(StorageKeys.USER_QUIZ_PERSONAL_DATA()) ?? ERROR,
  cacheCallReplaceUserQuiz: (quiz: QuizMap) => write(StorageKeys.USER_QUIZ_PERSONAL_DATA(), quiz),
  cacheCallGetUntoldChoices: () => read<UntoldChoices>(StorageKeys.UNTOLD_CHOICES()) ?? {},
  cacheCallSetUntoldChoices: (change: UntoldChoices) =>
    write(StorageKeys.UNTOLD_CHOICES(), {...MMKVStorageAdapter.cacheCallGetUntoldChoices(), ...change}),
  cacheCallGetUserSettings: () => readRecord<UserSettingsRecord>(StorageKeys.USER_SETTINGS()),
  cacheCallSetUserSettings: (record: UserSettingsRecord) => write(StorageKeys.USER_SETTINGS(), record),
  cacheCallGetUserHideMyProfileFrom: () => readRecord<HideMyProfileFromRecord>(StorageKeys.USER_HIDE_MY_PROFILE_FROM()),
  cacheCallSetUserHideMeFromProfile: (record: HideMyProfileFromRecord) => write(StorageKeys.USER_HIDE_MY_PROFILE_FROM(), record),
  cacheCallDeleteUserHideMeFromProfile: () => remove(StorageKeys.USER_HIDE_MY_PROFILE_FROM()),
  cacheCallGetProfileFieldEditDate: (field: string) => read<number>(StorageKeys.FIELD_EDIT_DATE(field)),
  cacheCallSetProfileFieldEditDate: (field: string, time: number) => write(StorageKeys.FIELD_EDIT_DATE(field), time),
  cacheCallGetUserAlbums: <T = unknown>(userID: Id) => read<T[]>(StorageKeys.USER_ALBUM(userID)),
  cacheCallSetUserAlbum: (userID: Id, pictures: unknown[]) => write(StorageKeys.USER_ALBUM(userID), pictures),
  cacheCallGetImageStatus: (pictureName: string) => read<'FINISHED' | 'UNFINISHED'>(StorageKeys.IMAGE_DATA(pictureName)),
  cacheCallSetImageStatus: (pictureName: string, state: 'FINISHED' | 'UNFINISHED') => write(StorageKeys.IMAGE_DATA(pictureName), state),
  cacheCallGetIsLocationFromGPS: (userID: Id) => read<boolean>(StorageKeys.IS_LOCATION_FROM_GPS(userID)),
  cacheCallSetIsLocationFromGPS: (userID: Id, value: boolean) => write(StorageKeys.IS_LOCATION_FROM_GPS(userID), value),
  /** False for the town of a network address, which a new member has until the server has found that of the position. */
  cacheCallGetIsTownFromGPS: (userID: Id) => read<boolean>(StorageKeys.IS_TOWN_FROM_GPS(userID)) === true,
  cacheCallSetIsTownFromGPS: (userID: Id) => write(StorageKeys.IS_TOWN_FROM_GPS(userID), true),
  cacheCallGetIPLocationData: () => read<LocationData>(StorageKeys.IP_LOCATION_DATA()) ?? ERROR,
  cacheCallSetIPLocationData: (record: LocationData) => write(StorageKeys.IP_LOCATION_DATA(), record),

  // Registration
  getData,
  cacheCallGetUserPresocialInfo: () => read<RegistrationProgress>(StorageKeys.USER_PRESOCIAL_PERSONAL_DATA()) ?? ERROR,
  cacheCallSetUserPresocialInfo: (step: RegistrationStep) => {
    const userInfo = MMKVStorageAdapter.cacheCallGetUserPresocialInfo();
    const {data, ...position} = step;
    // The first step's answers count as basic ones, whatever the step.
    const progress = userInfo === ERROR ? {...position, userData: data} : getData({userInfo, ...step});
    write(StorageKeys.USER_PRESOCIAL_PERSONAL_DATA(), progress);
  },
  cacheCallDeleteUserPresocialInfo: () => remove(StorageKeys.USER_PRESOCIAL_PERSONAL_DATA()),

  // Peers and conversations
  cacheCallGetPeerProfile: (peerID: Id) => read<ProfileRecord>(StorageKeys.PEER_PROFILE(peerID)),
  cacheCallSetPeerProfile: (record: ProfileRecord, peerID: Id) => write(StorageKeys.PEER_PROFILE(peerID), record),
  cacheCallDeletePeerProfile: (peerID: Id) => remove(StorageKeys.PEER_PROFILE(peerID)),
  cacheCallGetPeerQuiz: (peerID: Id) => read<QuizMap>(StorageKeys.PEER_QUIZ(peerID)),
  cacheCallSetPeerQuiz: (quiz: QuizMap, peerID: Id) => write(StorageKeys.PEER_QUIZ(peerID), quiz),
  /** Ids of the peers whose profiles are kept, oldest first. Stored as JSON text within the envelope. */
  cacheCallGetPeerProfileLimit: () => JSONParse<number[] | null>(read<string>(StorageKeys.PEER_PROFILE_LIMIT()), []),
  cacheCallSetPeerProfileLimit: (peerIDs: number[]) => write(StorageKeys.PEER_PROFILE_LIMIT(), JSONStringify(peerIDs)),
  cacheCallGetMessagesArray: <T = unknown>(peerID: Id) => read<T[]>(StorageKeys.MESSAGES_ARRAY(peerID)),
  cacheCallSetMessagesArray: (peerID: Id, messages: unknown[]) => write(StorageKeys.MESSAGES_ARRAY(peerID), messages),
  cacheCallDeleteMessagesArray: (peerID: Id) => remove(StorageKeys.MESSAGES_ARRAY(peerID)),
  cacheCallGetUnsentMessages: <T = unknown>(chat: Id) => read<T>(StorageKeys.UNSENT_MESSAGES(session.userID, chat)),
  cacheCallSetUnsentMessages: (chat: Id, unsent: object | undefined) => {
    const key = StorageKeys.UNSENT_MESSAGES(session.userID, chat);
    if (unsent) write(key, unsent);
    else remove(key);
  },
  cacheCallGetReportStatus: (peerID: Id) => read<{reported: 1; messageID: 0} | 'userNotReported'>(StorageKeys.REPORT_STATUS(peerID)),
  cacheCallSetReportStatus: (peerID: Id, status: {reported: 1; messageID: 0} | 'userNotReported') =>
    write(StorageKeys.REPORT_STATUS(peerID), status),
  cacheCallGetInboxNewArray: <T = unknown>() => read<T[]>(StorageKeys.INBOX_NEW_ARRAY()) ?? [],
  cacheCallSetInboxNewArray: (entries: unknown[]) => write(StorageKeys.INBOX_NEW_ARRAY(), entries),
  cacheCallDeleteInboxNewArray: () => remove(StorageKeys.INBOX_NEW_ARRAY()),
  cacheCallGetInboxSidedArray: <T = unknown>() => read<T[]>(StorageKeys.INBOX_SIDED_ARRAY_NEW()),
  cacheCallSetInboxSidedArray: (entries: unknown[]) => write(StorageKeys.INBOX_SIDED_ARRAY_NEW(), entries),
  cacheCallDeleteInboxSidedArray: () => remove(StorageKeys.INBOX_SIDED_ARRAY_NEW()),

  // Activity lists and home feed
  cacheCallGetFavoritesArray: <T = unknown>() => read<T[]>(StorageKeys.FAVORITES_ARRAY()) ?? [],
  cacheCallSetFavoritesArray: (entries: unknown[]) => write(StorageKeys.FAVORITES_ARRAY(), entries),
  cacheCallDeleteFavoritesArray: () => remove(StorageKeys.FAVORITES_ARRAY()),
  cacheCallGetNotificationsArray: <T = unknown>() => notifications.read<T>(),
  cacheCallSetNotificationsArray: (entries: unknown[]) => keep(() => notifications.write(entries)),
  cacheCallDeleteNotificationsArray: () => notifications.remove(),
  cacheCallGetMatchesArray: <T = unknown>() => matches.read<T>(),
  cacheCallSetMatchesArray: (entries: unknown[]) => keep(() => matches.write(entries)),
  cacheCallDeleteMatchesArray: () => matches.remove(),
  cacheCallGetViewersArray: <T = unknown>() => viewers.read<T>(),
  cacheCallSetViewersArray: (entries: unknown[]) => keep(() => viewers.write(entries)),
  cacheCallDeleteViewersArray: () => viewers.remove(),
  cacheCallGetMainSearchUserIDs: <T = unknown>() => read<T[]>(StorageKeys.MAIN_SEARCH_USER_IDS()),
  cacheCallSetMainSearchUserIDs: (entries: unknown[]) => write(StorageKeys.MAIN_SEARCH_USER_IDS(), entries),
  cacheCallGetMainSearchCustomCards: <T = unknown>() => read<T[]>(StorageKeys.MAIN_SEARCH_CUSTOM_CARDS()) ?? [],
  cacheCallSetMainSearchCustomCards: (entries: unknown[]) => write(StorageKeys.MAIN_SEARCH_CUSTOM_CARDS(), entries),

  // Server lists
  cacheCallGetGCCCountries: () => read<string[]>(StorageKeys.GCC_COUNTRIES()) ?? ERROR,
  cacheCallSetGCCCountries: (codes: string[]) => write(StorageKeys.GCC_COUNTRIES(), codes),
  cacheCallGetI18nFilterListArray: <T = unknown>() => read<T>(StorageKeys.I18N_FILTER_LISTS()) ?? [],
  cacheCallSetI18nFilterListArray: (table: unknown) => write(StorageKeys.I18N_FILTER_LISTS(), table),
  cacheCallGetI18nUserListArray: <T = unknown>() => read<T>(StorageKeys.I18N_USER_LISTS()) ?? [],
  cacheCallSetI18nUserListArray: (table: unknown) => write(StorageKeys.I18N_USER_LISTS(), table),

  // Refresh and lock times, on the device's clock
  cacheCallGetTimedPersonalProfile: () => read<number>(StorageKeys.TIMED_PERSONAL_PROFILE()),
  cacheCallSetTimedPersonalProfile: (time: number) => write(StorageKeys.TIMED_PERSONAL_PROFILE(), time),
  cacheCallGetTimedAlbumPictures: (userID: Id) => read<number>(StorageKeys.TIMED_ALBUM_PICTURE(userID)),
  cacheCallSetTimedAlbumPictures: (time: number, userID: Id) => write(StorageKeys.TIMED_ALBUM_PICTURE(userID), time),
  cacheCallGetTimedEditLocation: () => read<number>(StorageKeys.TIME_EDIT_LOCATION()),
  cacheCallSetTimedEditLocation: (time: number) => write(StorageKeys.TIME_EDIT_LOCATION(), time),
  cacheCallGetTimedRateUs: () => read<number>(StorageKeys.TIMED_RATE_US()),
  cacheCallSetTimedRateUs: (time: number) => write(StorageKeys.TIMED_RATE_US(), time),

  // Once-only flags and choices
  cacheCallGetHasAlreadyRatedUs: () => read<boolean>(StorageKeys.HAS_ALREADY_RATED_US()),
  cacheCallSetHasAlreadyRatedUs: (value: boolean) => write(StorageKeys.HAS_ALREADY_RATED_US(), value),
  cacheCallGetShouldShowSearchNotification: () => read<boolean>(StorageKeys.SHOULD_SHOW_SEARCH_NOTIFICATION()),
  cacheCallSetShouldShowSearchNotification: (value: boolean) => write(StorageKeys.SHOULD_SHOW_SEARCH_NOTIFICATION(), value),
  cacheCallGetShouldShowTutorial: () => read<boolean>(StorageKeys.SHOULD_SHOW_TUTORIAL()),
  cacheCallSetShouldShowTutorial: (value: boolean) => write(StorageKeys.SHOULD_SHOW_TUTORIAL(), value),
  cacheCallGetOpenDontAskAgainModal: (modalKey: string) => read<boolean>(StorageKeys.OPEN_AGAIN_MODAL(modalKey)),
  cacheCallSetDontOpenAskAgainModal: (value: boolean, modalKey: string) => write(StorageKeys.OPEN_AGAIN_MODAL(modalKey), value),
  cacheCallGetOnboardingNotification: () =>
    read<OnboardingNotification[]>(StorageKeys.ONBOARDING_NOTIFICATION()) ?? DEFAULT_ONBOARDING_NOTIFICATION_DATA.map(hint => ({...hint})),
  cacheCallSetOnboardingNotificationArray: (hints: readonly OnboardingNotification[]) =>
    write(StorageKeys.ONBOARDING_NOTIFICATION(), hints),
  cacheCallGetIsSpecialEvent: () => read<{isSpecialEventActive?: boolean}>(StorageKeys.IS_SPECIAL_EVENT())?.isSpecialEventActive ?? false,
  cacheCallSetIsSpecialEvent: (record: {isSpecialEventActive: boolean}) => write(StorageKeys.IS_SPECIAL_EVENT(), record),
  cacheCallGetSpecialEventImage: () => read<{type: string; base64: string}[]>(StorageKeys.SPECIAL_EVENT_IMAGES()),
  cacheCallSetSpecialEventImage: (images: {type: string; base64: string}[]) => write(StorageKeys.SPECIAL_EVENT_IMAGES(), images),
  cacheCallGetRewardedAdNumber: () => read<number>(StorageKeys.REWARDED_AD_NUMBER()) ?? 0,
  cacheCallSetRewardedAdNumber: (unit: number) => write(StorageKeys.REWARDED_AD_NUMBER(), unit),

  // What analytics already reported
  cacheCallGetIsAnalyticsFirstOpen: () => read<boolean>(StorageKeys.ANALYTICS_IS_FIRST_OPEN()),
  cacheCallSetIsAnalyticsFirstOpenFalse: () => write(StorageKeys.ANALYTICS_IS_FIRST_OPEN(), false),
  cacheCallGetIsPledgeTaken: () => read<boolean>(StorageKeys.ANALYTICS_IS_PLEDGE_TAKEN()),
  cacheCallSetIsPledgeTaken: () => write(StorageKeys.ANALYTICS_IS_PLEDGE_TAKEN(), true),
  cacheCallGetGender: () => read<string>(StorageKeys.ANALYTICS_GENDER_VALUE()),
  cacheCallSetGender: (value: string) => write(StorageKeys.ANALYTICS_GENDER_VALUE(), value),
  cacheCallGetPictureStatus: () => read<string>(StorageKeys.ANALYTICS_PICTURE_STATUS()),
  cacheCallSetPictureStatus: (value: string) => write(StorageKeys.ANALYTICS_PICTURE_STATUS(), value),
  cacheCallGetAboutYouStatus: () => read<string>(StorageKeys.ANALYTICS_ABOUT_YOU_STATUS()),
  cacheCallSetAboutYouStatus: (value: string) => write(StorageKeys.ANALYTICS_ABOUT_YOU_STATUS(), value),
  cacheCallGetHasTwoSided: () => read<string>(StorageKeys.ANALYTICS_HAS_TWO_SIDED()),
  cacheCallSetHasTwoSided: (value: string) => write(StorageKeys.ANALYTICS_HAS_TWO_SIDED(), value),
};
