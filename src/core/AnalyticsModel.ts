import {GenderEnum, StateEnum} from '../config/enumerations';
import {analytics} from '../platform/reports/analytics';
import {facebookEvents} from '../platform/reports/facebookEvents';
import {isDefinedString} from './checks';
import {session} from './session';
import {MMKVStorageAdapter} from './storage/MMKVStorageAdapter';

const QUESTIONS = 20;
type QuestionKey = `HV_Q_ORDER${number}`;

const questionEvents: Record<QuestionKey, string> = Object.fromEntries(
  Array.from({length: QUESTIONS}, (_, index) => [`HV_Q_ORDER${index + 1}`, `HV_Q_Order${index + 1}`]),
);

/** Event names as the analytics services know them. */
export const analyticsEvents = {
  HV_FIRST_OPEN: 'HV_First_Open',
  HV_APP_START: 'HV_App_Start',
  HV_PLEDGE_TAKEN: 'HV_Pledge_Taken',
  HV_NEWUSER: 'HV_NewUser',
  HV_OLDUSER: 'HV_OldUser',
  HV_LOGIN_SUCCESS: 'HV_Login_Success',
  HV_UPLOADPICTURE: 'HV_UploadPicture',
  HV_ABOUTYOU: 'HV_AboutYou',
  HV_VERIFIED: 'HV_Verified',
  HV_SEND_MESSAGE: 'HV_Send_Message',
  HV_PICTUREREQUEST_SENT: 'HV_PictureRequest_Sent',
  HV_PICTUREREQUEST_ACCEPTED: 'HV_PictureRequest_Accepted',
  HV_PICTUREREQUEST_REJECTED: 'HV_PictureRequest_Rejected',
  HV_LANGUAGE: 'HV_Language',
  HV_GETMATCHES: 'HV_GetMatches',
  HV_GENDER: 'HV_Gender',
  HV_GENDER_FEMALE: 'HV_Gender_Female',
  HV_GENDER_MALE: 'HV_Gender_Male',
  ...questionEvents,
  HV_HIDE_PROFILE: 'HV_hide_profile',
  HV_CONTACT_US_SUCCESS: 'HV_CONTACT_US_SUCCESS',
  HV_TRY_CAMERA_UPLOAD: 'HV_TRY_CAMERA_UPLOAD',
  HV_TRY_GALLERY_UPLOAD: 'HV_TRY_GALLERY_UPLOAD',
  APP_INSTALL: 'APP_INSTALL',
  AD_WATCHED: 'Ad_Watched',
};

export const analyticsUserProperties = {
  HV_VERIFICATION_TYPE: 'HV_Verification_Type',
  HV_LOGIN_TYPE: 'HV_Login_Type',
  HV_GENDER: 'HV_Gender',
  HV_MARITALSTATUS: 'HV_MaritalStatus',
  HV_NATIONALITY: 'HV_Nationality',
  HV_AGE: 'HV_Age',
  HV_PROFILECOMPLETE: 'HV_ProfileComplete',
  HV_ABOUTYOU_STATUS: 'HV_AboutYou_Status',
  HV_PICTURE_STATUS: 'HV_Picture_Status',
  HV_2SIDED: 'HV_2sided',
  HV_TYPE_COUNTRY: 'HV_Type_Country',
  HV_LANGUAGE_SELECTED: 'HV_Language_Selected',
  HV_EDUCATION: 'HV_Education',
} as const;

export const answersUserProperties = {YES: 'Yes', NO: 'No', PENDING: 'Pending'} as const;
export const answersVerificationType = {facebook: 'FA', SMS: 'SMS', EM: 'EM', AP: 'AP'} as const;
export const answersloginType = {EMAIL: 'EMAIL', FACEBOOK: 'FA', SMS: 'SMS', APPLE: 'APPLE'} as const;
export const answersGender = {female: 'F', male: 'M'} as const;

/** By the answer's id; a level without a code is reported as the empty text. */
export const getEducationAnswerAttribute = (answerID: string | number) =>
  ({1: 'NO', 2: 'HS', 3: 'BA', 5: 'MA', 6: 'DR'})[String(answerID)] ?? '';

export class AnalyticsModel {
  async sendEvent(eventName = 'INVALID_EVENT') {
    try {
      await analytics.logEvent(eventName);
      facebookEvents.logEvent(eventName);
    } catch (error) {
      console.warn('event error ', error);
    }
  }

  async sendUserProperty(propertyName: string, value: unknown) {
    try {
      await analytics.setUserProperty(propertyName, String(value));
    } catch (error) {
      console.warn('user property error ', error);
    }
  }

  getAppInstanceId() {
    return analytics.getAppInstanceId();
  }

  async setUserId() {
    const {userID, isMember} = session;
    if (!isMember) return;
    try {
      await analytics.setUserId(String(userID));
      facebookEvents.setUserID(String(userID));
    } catch (error) {
      console.warn('user id error ', error);
    }
  }
}

let store: AnalyticsModel | undefined;
export const getAnalyticsStore = () => {
  if (!store) {
    store = new AnalyticsModel();
    store.setUserId();
  }
  return store;
};

const sendEvent = (name: string | undefined) => getAnalyticsStore().sendEvent(name);
const sendProperty = (name: string, value: unknown) => getAnalyticsStore().sendUserProperty(name, value);

export function sendAnalyticsFirstTime() {
  if (MMKVStorageAdapter.cacheCallGetIsAnalyticsFirstOpen() !== null) return;
  sendEvent(analyticsEvents.HV_FIRST_OPEN);
  MMKVStorageAdapter.cacheCallSetIsAnalyticsFirstOpenFalse();
}

export function sendAnalyticsAppStart() {
  sendEvent(analyticsEvents.HV_APP_START);
}

export function sendTakePledgeAnalytics() {
  if (MMKVStorageAdapter.cacheCallGetIsPledgeTaken()) return;
  MMKVStorageAdapter.cacheCallSetIsPledgeTaken();
  sendEvent(analyticsEvents.HV_PLEDGE_TAKEN);
}

const isKnownGender = (gender: unknown) => gender === GenderEnum.male || gender === GenderEnum.female;

export function sendGenderAnalytics({shouldUpdate = false} = {}) {
  const {gender, isFemale} = session;
  if (!isKnownGender(gender)) return;
  if (shouldUpdate) {
    const reported = MMKVStorageAdapter.cacheCallGetGender();
    if (!isKnownGender(reported) || reported === gender) return;
  } else {
    sendProperty(analyticsUserProperties.HV_PROFILECOMPLETE, answersUserProperties.NO);
  }
  sendProperty(analyticsUserProperties.HV_GENDER, isFemale ? answersGender.female : answersGender.male);
  if (!shouldUpdate) {
    sendEvent(analyticsEvents.HV_GENDER);
    sendEvent(isFemale ? analyticsEvents.HV_GENDER_FEMALE : analyticsEvents.HV_GENDER_MALE);
  }
  MMKVStorageAdapter.cacheCallSetGender(gender);
}

/** The registration's picture and description steps. */
export function sendPreSocialAnalytics({state, answers = {}}: {state: string; answers?: {picture?: unknown}}) {
  const {NO, PENDING, YES} = answersUserProperties;
  if (state === StateEnum.upload) {
    const value = answers.picture === 'NO_PICTURE' ? NO : PENDING;
    sendEvent(analyticsEvents.HV_UPLOADPICTURE);
    sendProperty(analyticsUserProperties.HV_PICTURE_STATUS, value);
    MMKVStorageAdapter.cacheCallSetPictureStatus(value);
  }
  if (state === StateEnum.about_you) {
    sendEvent(analyticsEvents.HV_ABOUTYOU);
    sendProperty(analyticsUserProperties.HV_ABOUTYOU_STATUS, PENDING);
    MMKVStorageAdapter.cacheCallSetAboutYouStatus(PENDING);
    sendProperty(analyticsUserProperties.HV_PROFILECOMPLETE, YES);
  }
}

export function sendQuestionAnalytics(order: number) {
  const event = questionEvents[`HV_Q_ORDER${order}`];
  if (event) sendEvent(event);
}

export function sendAnalyticsEducationProperty(answerID: string | number) {
  sendProperty(analyticsUserProperties.HV_EDUCATION, getEducationAnswerAttribute(answerID));
}

export function sendMaritalStatusProperty(status: string) {
  sendProperty(analyticsUserProperties.HV_MARITALSTATUS, status.slice(0, 2).toUpperCase());
}

export function sendEditProfileAnalytics(field: string, value: unknown) {
  if (field === 'marital_status' && isDefinedString(value)) sendMaritalStatusProperty(value);
  if (field === 'age') sendProperty(analyticsUserProperties.HV_AGE, value);
  if (field === 'origin_country') sendProperty(analyticsUserProperties.HV_NATIONALITY, value);
}

const VERIFICATION_TYPES: Record<string, string> = {
  facebook: answersVerificationType.facebook,
  sms: answersVerificationType.SMS,
  email: answersVerificationType.EM,
  apple: answersVerificationType.AP,
};

export function sendVerifiedRegisterAnalytics(kind: string) {
  const type = VERIFICATION_TYPES[kind];
  if (!type) return;
  sendProperty(analyticsUserProperties.HV_VERIFICATION_TYPE, type);
  sendEvent(analyticsEvents.HV_VERIFIED);
}

/** Once a member had a two-sided conversation, that stays reported. */
export function sendHasTwoSidedAnalytics(hasTwoSided: boolean) {
  const reported = MMKVStorageAdapter.cacheCallGetHasTwoSided();
  if (reported && !(reported === 'false' && hasTwoSided)) return;
  MMKVStorageAdapter.cacheCallSetHasTwoSided(String(hasTwoSided));
  sendProperty(analyticsUserProperties.HV_2SIDED, hasTwoSided ? answersUserProperties.YES : answersUserProperties.NO);
}
