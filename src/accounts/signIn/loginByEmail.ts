import {AppUtilities} from '../../core/AppUtilities';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {finishSignIn, type LoginAttemptResult, reportSignIn} from './signInResult';

export const loginByEmail = async (email: string, password: string): Promise<LoginAttemptResult> => {
  try {
    const result = await finishSignIn(await PublicAPIAdapter.loginByEmail(email, password, AppUtilities.getDeviceID()));
    if (result.status === 'SUCCESS') reportSignIn('EMAIL');
    return result;
  } catch {
    return {status: 'ERROR'};
  }
};
