import {analyticsEvents, analyticsUserProperties, answersloginType, getAnalyticsStore} from '../../core/AnalyticsModel';
import type {APIResponse} from '../../core/api/APIPost';
import {TimeHelpers} from '../../core/time/TimeHelpers';
import {onLoginSuccess} from '../onLoginSuccess';

export type LoginAttemptResult =
  | {status: 'SUCCESS'}
  /** `statusChangeDate` is the end of a temporary ban. */
  | {status: 'serverWarning'; errorCode: string; serverData: {statusChangeDate: number}}
  | {status: 'ERROR'};

/** Starts the session that the server's answer brings, or says why there is none. */
export const finishSignIn = async (reply: APIResponse | undefined): Promise<LoginAttemptResult> => {
  if (reply?.status === 'OK' && (await onLoginSuccess(reply))) return {status: 'SUCCESS'};
  const {statusChangeDate} = (reply?.data ?? {}) as {statusChangeDate?: number};
  return {
    status: 'serverWarning',
    errorCode: reply?.errorCode ?? 'NO_ERROR_CODE',
    serverData: {statusChangeDate: statusChangeDate ?? TimeHelpers.getDefaultTempBanStatusChangeDate()},
  };
};

export type LoginType = keyof typeof answersloginType;

export const reportSignIn = (type: LoginType) => {
  void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LOGIN_TYPE, answersloginType[type]);
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_LOGIN_SUCCESS);
};
