import type {TextKey} from '../../i18n/AppTranslations';
import type {PhoneSignInFailure} from '../../platform/signIn/phoneSignIn';

/** By the codes of the phone sign-in, which refuses numbers and codes under the same names. */
const texts: Partial<Record<string, TextKey>> = {
  'auth/invalid-phone-number': 'INVALID_PHONE_NUMBER',
  'auth/invalid-verification-code': 'WRONG_VERIFICATION_CODE',
  'auth/phone-number-already-exists': 'PHONE_NUMBER_ALREADY_USED_ERROR',
  'auth/credential-already-in-use': 'PHONE_NUMBER_ALREADY_USED_ERROR',
  'auth/network-request-failed': 'NETWORK_FAILURE',
  'auth/internal-error': 'NETWORK_FAILURE',
  'auth/too-many-requests': 'NUMBER_BLCOKED_TOO_MANY_REQUESTS',
  'auth/user-disabled': 'NUMBER_DISABLED_BY_ADMIN',
  'auth/session-expired': 'SESSION_EXPIRED',
  'auth/code-expired': 'SESSION_EXPIRED',
  'auth/unknown': 'AUTH_UNKNOWN',
};

export const expiredSession: PhoneSignInFailure = {code: 'auth/session-expired', message: 'SESSION_EXPIRED'};

/** A failure without a text of ours is told in the service's own words. */
export const getFailureText = (failure: unknown) => {
  const {code, message} = (failure ?? {}) as PhoneSignInFailure;
  return texts[code ?? ''] ?? (message || 'SERVER_ENCOUNTERED_ERROR');
};
