import {analyticsEvents, analyticsUserProperties, answersloginType, getAnalyticsStore} from '../../core/AnalyticsModel';
import {AppUtilities} from '../../core/AppUtilities';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {finishSignIn, type LoginAttemptResult} from './signInResult';

export const loginByEmail = async (email: string, password: string): Promise<LoginAttemptResult> => {
  try {
    const result = await finishSignIn(await PublicAPIAdapter.loginByEmail(email, password, AppUtilities.getDeviceID()));
    if (result.status === 'SUCCESS') {
      void getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_LOGIN_TYPE, answersloginType.EMAIL);
      void getAnalyticsStore().sendEvent(analyticsEvents.HV_LOGIN_SUCCESS);
    }
    return result;
  } catch {
    return {status: 'ERROR'};
  }
};
