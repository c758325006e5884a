import type {StateEnum, TLanguageEnum} from '../../config/enumerations';

/** The session. `state` may also hold the server's names "matches" and "build_profile". */
export type StoredUserInfo = {user_id: number; uuid: string; access_token: string; state: string; version?: number};

export type VerificationDataRecord = {
  isUserVerified: boolean;
  isFacebookVerified: boolean;
  isSMSVerified: boolean;
  isAppleVerified: boolean;
  isUserEmailVerified: boolean;
};

export type HideMyProfileFromRecord = {
  userHideHisProfileFrom: boolean;
  hideMeFromMaxAge: number;
  hideMeFromMinAge: number;
  hideMeFromLocationCodes: string[];
  hideMeFromNationalitiesCodes: string[];
  hideMeFromPrayFreqCodes: string[];
  hideMeFromMaritalStatusCodes: string[];
  hideMeFromMarriageTypeCodes: string[];
  hideMeFromReligionCodes: string[];
  hideMeFromEducationCodes: string[];
  hideMeFromWorkCodes: string[];
  hideMeFromIncomeOrVeilCodes: string[];
};

type Answers = Record<string, unknown>;

/** How far a member came in the registration questionnaire. */
export type RegistrationProgress = {
  currentState: StateEnum;
  currentLevel: number;
  order: number;
  userData?: Answers;
  /** Question id → chosen answer values. Missing in a record that was written only once. */
  quizData?: Answers;
};

export type RegistrationStep = Pick<RegistrationProgress, 'currentState' | 'currentLevel' | 'order'> & {data: Answers};

/** What a member decided about the account. It stays on the phone until it is done or refused. */
export type Leaving =
  {way: 'SIGN_OUT' | 'SIGN_OUT_UNTOLD' | 'HIDE'} | {way: 'DEACTIVATE'; reason: number; evaluation: number; description: string};

/** Who signed out here without the server hearing of it. */
export type UntoldSignOut = {userID: number; accessToken: string};

/** Chosen here, and not yet accepted by the server. */
export type UntoldChoices = {language?: TLanguageEnum; appTheme?: 'LIGHT' | 'DARK'};
