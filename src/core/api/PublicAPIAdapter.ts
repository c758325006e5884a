import {AppUtilities} from '../AppUtilities';
import {callEndpoint} from './callEndpoint';
import {buildOperations, row} from './endpoints';

/** On a refusal, `statusChangeDate` may tell when a temporary ban ends. */
export type SignInData = {
  personal: {user_id: number; uuid: string; access_token: string; state: string; gender: string; base_version: number};
  statusChangeDate: number;
};

type UserStatusData = {result: {code: string; message?: string; errorCode?: string}};

type AnonymousRegistration = {
  username: string;
  platform: string;
  baseVersion: number;
  deviceID: string | undefined;
  recaptchaVerification: string;
  location: {latitude: number; longitude: number};
  countryCreatedFrom: string;
  deviceToken: string;
};

const deviceID = () => AppUtilities.getDeviceID();

export const publicEndpoints = {
  loginByEmail: row<[email: string, password: string, deviceID: string | undefined], SignInData>(
    'vt7AuthCall/vt7LoginByEmailRoute',
    (email, password, deviceID) => ({email, password, isRememberSet: 1, deviceID}),
    {context: 'LoginByEmail'},
  ),
  loginByFacebook: row<[accessToken: string, deviceID: string | undefined], SignInData>(
    'vt7AuthCall/vt7LoginByFacebookRoute',
    (accessToken, deviceID) => ({accessToken, isRememberSet: 1, deviceID}),
    {context: 'LoginByFacebook'},
  ),
  requestNewPassword: row<[email: string, recaptchaVerification: string], {user_id: number; uuid: string}>(
    'vt7PasswordCall/vt7RequestPasswordRouteWithRecaptcha',
    (email, recaptchaVerification) => ({email, recaptchaVerification}),
    {context: 'RequestNewPassword'},
  ),
  /** `userID` is the account's UUID. The reply's token allows the change of the password. */
  checkResetCode: row<[userID: string, code: string], {access_token: string; statusChangeDate: number}>(
    'vt7PasswordCall/vt7CheckPasswordCodeRoute',
    (userID, code) => ({userID, code}),
    {context: 'CheckResetCode', report: uuid => ({uuid})},
  ),
  submitContact: row<[{email: string; deviceID: string | undefined; recaptchaVerification: string}]>(
    'vt7ContactCall/vt7SendContactEmailRouteWithRecaptcha',
    ({email, deviceID, recaptchaVerification}) => ({email: email.trim(), deviceID, recaptchaVerification}),
    {retry: true, bypass: true, context: 'SubmitContact'},
  ),
  getGCCCountryCodes: row<[], string[]>('vt7UserQuizCall/vt7GetGCCCountriesRoute', undefined, {context: 'GetGCCCountryCodes'}),
  anonymousRegisterWithRecaptcha: row<[param: AnonymousRegistration], SignInData>(
    'vt7VersionSevenAuthCall/vt7RegisterRouteWithRecaptcha',
    undefined,
    {report: data => ({data})},
  ),
  checkActionVersionWithUserID: row<[version: string, platform: string], {needUpdate: boolean; isUnderMaintenance: boolean}>(
    'vt7PersonalCall/vt7CheckActionVersionWithUserIDRoute',
    (version, platform) => ({version, platform}),
    {bypass: true, context: 'CheckActionVersionWithUserID'},
  ),
  getAppFeatures: row<[], {features: {feature_name: string; active: number}[]}>('vt7AppCall/vt7GetAppFeaturesRoute', undefined, {
    bypass: true,
    context: 'GetAppFeatures',
  }),
  loginBySMS: row<[phoneNumber: string, userIDFromFirebase: string], SignInData>(
    'vt7AuthCall/vt7LoginBySMSRoute',
    (phoneNumber, userIDFromFirebase) => ({phoneNumber, deviceID: deviceID(), userIDFromFirebase}),
    {context: 'LoginBySMS'},
  ),
  checkIfPhoneNumberExists: row<[{phoneNumber: string}]>(
    'vt7VersionSevenAuthCall/vt7CheckIfPhoneNumberExistsRoute',
    ({phoneNumber}) => ({phoneNumber, deviceID: deviceID()}),
    {context: 'CheckIfPhoneNumberExists'},
  ),
  checkSMSUserStatus: row<[phoneNumber: string], UserStatusData>('vt7AuthCall/vt7CheckSMSUserStatusRoute', phoneNumber => ({phoneNumber}), {
    context: 'CheckSMSUserStatus',
  }),
  checkDeviceBanned: row<[deviceID: string | undefined], {statusChangeDate: number}>(
    'vt7VersionSevenAuthCall/vt7CheckDeviceBannedRoute',
    deviceID => ({deviceID}),
    {time: true, bypass: true, context: 'CheckDeviceBanned'},
  ),
  checkAppleUserStatus: row<[appleUserID: string, identityToken: string | null, nonce: string], UserStatusData>(
    'vt7AuthCall/vt7CheckAppleUserStatusRoute',
    (appleUserID, identityToken, nonce) => ({appleUserID, identityToken, nonce}),
    {context: 'CheckAppleUserStatus'},
  ),
  loginByApple: row<[{appleUserID: string}], SignInData>(
    'vt7AuthCall/vt7LoginByAppleRoute',
    ({appleUserID}) => ({appleUserID, deviceID: deviceID()}),
    {context: 'LoginByApple'},
  ),
  checkIfDeviceIDLinked: row<[{deviceID: string | undefined}], {result: {uuid: string; isSignedOut: number}}>(
    'vt7VersionSevenAuthCall/vt7CheckIfDeviceIDLinkedRoute',
    undefined,
    {retry: true, context: 'CheckIfDeviceIDLinked'},
  ),
  initializeQuizStates: row<[{countryCode: string}], Record<string, unknown>>('vt7UserQuizCall/initializeNewQuiz', undefined, {
    context: 'initializeNewQuiz',
  }),
  getDynamicLinks: row<[], {result: {platform: string; name: string; url: string}[]}>('vt7AppCall/vt7GetDynamicLinksRoute', undefined, {
    bypass: true,
    context: 'GetDynamicLinks',
  }),
  /** `data` is JSON text. */
  logRequest: row<[type: string, from: string, data: string]>(
    'vt7UserCall/vt7LogRequestRoute',
    (type, from, data) => ({type, from, data}),
    {context: 'LogRequest'},
  ),
  /** The UUID travels as `userID`. */
  loginByUUID: row<[{uuid: string; deviceID: string | undefined}], SignInData>(
    'vt7VersionSevenAuthCall/vt7LoginByUUIDRoute',
    ({uuid, deviceID}) => ({userID: uuid, deviceID: String(deviceID)}),
    {retry: true, context: 'LoginByUUID', report: ({uuid}) => ({uuid})},
  ),
  ping: row('ping/checkTime'),
  /** `userID` is the account's number, `resetToken` what `checkResetCode` gave. */
  updatePassword: row<[userID: number, resetToken: string, password: string, forgetCheckCode: string]>(
    'vt7PasswordCall/vt7UpdatePasswordNewPublicRoute',
    (userID, _resetToken, password, forgetCheckCode) => ({userID, password, forgetCheckCode}),
    {
      retry: true,
      refusalWhenDone: 'RESET_CODE_NOT_EXISTS',
      token: (_userID, resetToken) => resetToken,
      context: 'changePassword',
      report: userID => ({userID}),
    },
  ),
};

const operations = buildOperations(publicEndpoints, (...call) => callEndpoint('PUBLIC', ...call));

/** Calls that work before or without a signed-in member. */
export const PublicAPIAdapter = {
  ...operations,
  /** The questionnaire's states by id; null when the server refuses. */
  initializeQuizStates: async (request: {countryCode: string}) => {
    const reply = await operations.initializeQuizStates(request);
    return reply?.status === 'ERROR' ? null : reply?.data;
  },
};
