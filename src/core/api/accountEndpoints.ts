import type {DeviceDescription} from '../../platform/device/deviceInformation';
import {AppUtilities} from '../AppUtilities';
import {isDefinedString} from '../checks';
import type {ServerFullData} from '../records/ProfileRecord';
import type {UntoldSignOut, VerificationDataRecord} from '../records/StoredRecords';
import {session} from '../session';
import {row} from './endpoints';

export type DeviceDataRecord = {
  platform: string;
  baseVersion: number;
  OSName: string | undefined;
  OSVersion: string | undefined;
  deviceID: string | undefined;
  browserName: string;
  browserVersion: string;
};

export type DeviceInformationRecord = DeviceDescription & {userID: number};

export type AppInitRecord = {
  appStoreVersion: string;
  baseVersion: number;
  platform: string;
  deviceToken: string;
  deviceID: string | undefined;
  appInstanceID: string;
};

export type RegistrationAnswers = {
  buildProfileAnswers: object;
  quizAnswers: object;
  picture: string;
  description: string;
  peerDescription: string;
  deviceData: DeviceDataRecord;
  countryCreatedFrom: string;
  appInstanceID: string;
};

type Settings = Record<
  | 'notificationAlert'
  | 'emailAlert'
  | 'newConversationAlert'
  | 'newUnseenMessageAlert'
  | 'offerAlert'
  | 'searchAlert'
  | 'encounterAlert'
  | 'relationAlert'
  | 'visitAlert',
  number
> & {appTheme: 'LIGHT' | 'DARK'};

type ServerPicture = {
  id: number;
  pic_resized: string;
  pic_blurred: string;
  accepted: string;
  status: string;
  date_uploaded: number | string;
};
type AlbumData = {pictures: ServerPicture[]};

/** The marks are times or ids of the first and last entries held, 0 when none. */
export type Page = [userID: number, limit: number, offset: number, latestID: number, oldestID: number];
export const pageBody = (...[userID, limit, offset, latestID, oldestID]: Page) => ({userID, limit, offset, latestID, oldestID});
export const reportUserID = (userID: number) => ({userID});

const deviceID = () => AppUtilities.getDeviceID();
const isMemberKnown = () => session.isMember;

export const accountEndpoints = {
  // Verification
  /** `accessToken` is Apple's identifier of the user, not a token. */
  verifyByApple: row<
    [accessToken: string, appleEmail: string | null, appleName: string | null, identityToken: string | null, nonce: string]
  >('vt7VerificationCall/vt7VerifyByAppleRoute', (accessToken, appleEmail, appleName, identityToken, nonce) => ({
    accessToken,
    appleEmail,
    appleName,
    identityToken,
    nonce,
  })),
  checkEmailVerificationCode: row<[email: string, verificationCode: string], {result: {status: string}}>(
    'vt7VerificationCall/vt7CheckEmailVerificationCodeRoute',
    (email, verificationCode) => ({email, verificationCode, deviceID: deviceID()}),
  ),
  sendEmailWithVerificationCode: row<[email: string, password: string]>(
    'vt7VerificationCall/vt7SendEmailWithVerificationCodeRoute',
    (email, password) => ({deviceID: deviceID(), email, password, userID: session.userID, language: session.language}),
  ),
  checkSMSDataWithDeviceID: row<[phoneNumber: string, deviceID: string | undefined], {result: 'ALREADY_HAS_ACCOUNT' | 'CAN_CONTINUE'}>(
    'vt7VerificationCall/vt7CheckSMSDataWithDeviceIDRoute',
    (phoneNumber, deviceID) => ({userID: session.userID, phoneNumber, deviceID}),
  ),
  verifyByFacebook: row<[accessToken: string]>('vt7VerificationCall/vt7VerifyByFacebookRoute', accessToken => ({accessToken})),
  verifyBySMS: row<[phoneNumber: string]>('vt7VerificationCall/vt7VerifyBySMSRoute', phoneNumber => ({
    userID: session.userID,
    phoneNumber,
  })),
  verificationStatus: row<[], VerificationDataRecord>('vt7VerificationCall/vt7VerificationStatusRoute', () => ({
    userID: session.userID,
  })),

  // Own account
  updateDeviceData: row<[deviceData: DeviceDataRecord & {latitude: number; longitude: number}, shouldSaveLocation: boolean]>(
    'vt7PersonalCall/vt7UpdateDeviceDataRoute',
    (deviceData, shouldSaveLocation) => (isMemberKnown() ? {deviceData, shouldSaveLocation} : undefined),
  ),
  deactivateAccount: row<[reason: number, evaluation: number, description: string]>(
    'vt7PersonalCall/vt7SubmitDeleteRequestRoute',
    (reason, evaluation, description) => ({reason, evaluation, description}),
  ),
  updateSettings: row<[updatedFields: Partial<Settings>]>('vt7PersonalCall/vt7UpdateSettingsRoute', updatedFields => ({updatedFields})),
  updateDescription: row<[description: string, isPeerDescription: boolean]>(
    'vt7PersonalCall/vt7UpdateDescriptionRoute',
    (description, isPeerDescription) => ({description, isPeerDescription}),
  ),
  signOut: row<[{isLoggedOut: number}, member?: UntoldSignOut]>(
    'vt7PersonalCall/vt7UpdateUserLogoutRoute',
    ({isLoggedOut}) => ({isLoggedOut, deviceID: deviceID(), email: 'NO_EMAIL'}),
    {context: false, token: (_body, member) => member?.accessToken ?? '', userID: (_body, member) => member?.userID ?? -1},
  ),
  updateProfileFields: row<[updatedFields: object, shouldSetAsEdited: boolean]>(
    'vt7PersonalCall/vt7UpdateProfileFieldsRoute',
    (updatedFields, shouldSetAsEdited) => ({updatedFields, shouldSetAsEdited}),
  ),
  updateUserLogin: row('vt7PersonalCall/vt7UpdateUserLoginRoute', () => (isMemberKnown() ? {} : undefined)),
  createFirebaseToken: row<[userID: number]>('vt7PersonalCall/vt7CreateFirebaseTokenRoute', userID => ({userID}), {report: reportUserID}),
  updateUserLocationByGPS: row<[{latitude: number; longitude: number}], {result: {countryCode: string; residenceCity: string}}>(
    'vt7PersonalCall/updateUserLocationByGPS',
    undefined,
    {context: 'vt7PersonalCall/updateUserLocationByGPS'},
  ),
  hideProfile: row<[{userID: number}]>('vt7NewPersonalCall/vt7HideProfile', undefined, {context: false}),
  getUserEditAttributes: row<[], {attribute_name: string; updated_on: string | number}[]>(
    'vt7NewPersonalCall/vt7GetUserEditAttributesRoute',
  ),
  updateUserAppLanguage: row<[{userID: number; appLanguage: string}]>('vt7NewPersonalCall/vt7UpdateUserAppLanguageRoute', undefined, {
    context: false,
  }),
  /** One answer of the questionnaire. */
  updateUserProfileFields: row<[{field: string; value: string}]>('vt7NewPersonalCall/vt7UpdateUserProfileAnswersRoute'),
  insertRateUs: row<[status: 'POSITIVE' | 'NEGATIVE', description: string, email: string]>(
    'vt7NewPersonalCall/vt7InsertRateUs',
    (status, description, email) => ({status, description, email}),
  ),
  getIfRated: row<[], {isRated: boolean}>('vt7NewPersonalCall/vt7GetIfRated'),
  submitEditProfile: row<[{profileDataChanges: object; quizDataChanges: object}]>('vt7VersionEightPersonal/vt7SubmitEditProfileRoute'),
  saveUserQuizData: row<
    [answers: RegistrationAnswers],
    {result: {personal: {state: string; user_id: number; uuid: string; access_token: string; base_version: number}}}
  >('vt7UserQuizCall/vt7SaveUserQuizDataRoute', undefined, {context: false}),

  // Member data and start-up reports
  getAdActive: row<[countryCode: string], {isActive: boolean; lastMessageSentOnDate: string}>(
    'vt7UserCall/vt7GetAdActiveRoute',
    countryCode => ({countryCode}),
    {context: false},
  ),
  getMatchesUserIDWithHasMore: row<
    Page,
    {users: {user_id: number; user_id_UUID: string; status: string; requested_on: number; requestor_id: number}[]; hasMore: boolean}
  >('vt7UserCall/vt7GetMatchesUserIDWithHasMoreRoute', pageBody, {context: 'getMatchesUserID', report: reportUserID}),
  getViewersUserIDWithHasMore: row<
    Page,
    {users: {user_id: number; user_id_UUID: string; last_viewed_on: number; view_count: number}[]; hasMore: boolean}
  >('vt7UserCall/vt7GetViewersUserIDWithHasMoreRoute', pageBody, {report: reportUserID}),
  updateUserDeviceInformation: row<[information: DeviceInformationRecord]>('vt7UserCall/vt7UpdateUserDeviceInformationRoute'),
  getUpdatedDescription: row<
    [],
    {
      description: string;
      description_status: string;
      description_language: string;
      peerDescription: string;
      peerDescriptionStatus: string;
      peerDescriptionLanguage: string;
    }
  >('vt7UserCall/getUserProfileDescription', () => ({userID: session.userID}), {context: false}),
  /** `userID` is the peer's number. */
  checkUserActiveStatus: row<[userID: number], {status: string}>('vt7UserCall/vt7CheckUserActiveStatusRoute', userID => ({userID})),
  getPersonalFullData: row<[], ServerFullData>('vt7UserCall/vt7GetPersonalFullDataRoute'),
  getPeerFullData: row<[{peerUUID: string; withQuestions: boolean; withCheck: boolean; isSilent: boolean}], ServerFullData>(
    'vt7UserCall/vt7GetPeerFullDataRoute',
    ({peerUUID, withQuestions, withCheck, isSilent}) =>
      isDefinedString(peerUUID)
        ? {peerID: peerUUID, withQuestions: Number(withQuestions), withCheck: Number(withCheck), isSilent: Number(isSilent)}
        : undefined,
  ),
  getI18n: row<[], {result: {filterListI18n: object[]; userListI18n: object[]}}>('appInit/vt7GetI18nListsRoute', undefined, {
    context: 'vt7GetI18nListsRoute',
  }),
  updatePersonalDataOnAppInit: row<[report: AppInitRecord]>('appInit/vt7UpdatePersonalDataOnAppInitRoute', undefined, {
    context: 'appInit/updatePersonalDataOnAppInit',
  }),
  testingUnlinkDevice: row('vt7DeviceCall/vt7UnlinkDeviceRoute', () => ({deviceID: String(deviceID())}), {context: false}),

  // Pictures
  /** `peerID` is a UUID. */
  getPeerAlbum: row<[peerID: string], AlbumData>('vt7PictureCall/vt7GetPeerAlbumRoute', peerID => ({peerID}), {
    context: 'vt7GetPeerAlbumRoute',
  }),
  /** The picture as base64 text. */
  addPicture: row<[picture: string]>('vt7PictureCall/vt7AddPictureRoute', picture => ({picture}), {once: true}),
  getPersonalAlbum: row<[], AlbumData>('vt7PictureCall/vt7GetPersonalAlbumRoute', undefined, {context: 'vt7GetPersonalAlbumRoute'}),
  deletePicture: row<[pictureID: number]>('picture/vt7DeletePictureRoute', pictureID => ({pictureID})),
};
