import {analyticsEvents, analyticsUserProperties, answersloginType, getAnalyticsStore} from '../../core/AnalyticsModel';
import type {APIResponse} from '../../core/api/APIPost';
import {readAuthError} from '../handleAuthErrors';
import {onLoginSuccess} from '../onLoginSuccess';

export type LoginAttemptResult =
  | {status: 'SUCCESS'}
  /** `statusChangeDate` is the end of a temporary ban. */
  | {status: 'serverWarning'; errorCode: string; serverData: {statusChangeDate: number}}
  | {status: 'ERROR'};

/** Starts the session that the server's answer brings, or says why there is none. */
export const finishSignIn = async (reply: APIResponse | undefined): Promise<LoginAttemptResult> => {
  if (reply?.status === 'OK' && (await onLoginSuccess(reply))) return {status: 'SUCCESS'};
  const {errorCode, statusChangeDateMS} = readAuthError(reply);
  return {status: 'serverWarning', errorCode, serverData: {statusChangeDate: statusChangeDateMS}};
};

export type LoginType = keyof typeof answersloginType;

export const reportSignIn = (type: LoginType) => {
  void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LOGIN_TYPE, answersloginType[type]);
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_LOGIN_SUCCESS);
};
