import {application} from '../application';
import {attempt} from '../attempt';
import {delay} from '../delay';
import {reduce} from '../reduce';
import {session} from '../session';
import {MMKVStorageAdapter} from '../storage/MMKVStorageAdapter';
import type {APIResponse} from './APIPost';
import {type ErrorCode, errorNumberToErrorCode} from './errorCodes';

/** For these a private caller gets the name as the server sent it: names without a number arrive only that way. */
const keepServerName = new Set<ErrorCode>([
  'NO_ERROR_CODE',
  'RECAPTCHA_FAILED_VERIFICATION',
  'TRY_AGAIN_LATER',
  'UNAUTHORIZED_ROUTE',
  'INVALID_ACCESS_TOKEN',
  'INVALID_DEVICE_LINKAGE',
  'USER_BANNED',
  'USER_TEMPORARY_BANNED',
  'USER_ACCOUNT_UNDER_INVESTIGATION',
  'INVALID_INPUT',
  'INVALID_USERNAME_PASSWORD',
  'INVALID_EMAIL',
  'INVALID_PASSWORD',
  'PROVIDER_ACCOUNT_NOT_EXISTS',
  'EMAIL_NOT_EXISTS',
  'RESET_CODE_NOT_EXISTS',
  'INVALID_RESET_CODE',
  'USER_PHONE_DOES_NOT_EXIST',
  'EMAIL_ALREADY_EXISTS',
  'INVALID_USERNAME',
  'INVALID_PLATFORM',
  'INVALID_VERSION',
  'USER_NOT_ACTIVE',
  'USER_APPLE_DOES_NOT_EXIST',
]);

/** Nobody is signed in while there is no token. Wiping the phone would only start the same refused call again. */
const isSignedIn = () => session.accessToken !== '';

export const checkAppStatus = async <T>(envelope: T): Promise<T> => {
  await delay(1000, 'CHECK_APP_STATUS_DELAY');
  await application.endSession();
  return envelope;
};

export const processDeleteUser = (userID: unknown) =>
  attempt(`processDeleteUser ${userID}`, async () => {
    MMKVStorageAdapter.cacheCallDeleteUserInfo();
    await application.endSession();
  });

const resetAfterRefusal = async (context: string, isResetNow: boolean, envelope: APIResponse) => {
  if (isResetNow) await attempt(context, () => application.endSession());
  await attempt('onPostError-INVALID_ACCESS_TOKEN', () => checkAppStatus(envelope));
};

/** What a signed-in member's failed call comes to. Everything not handled here is for the caller to show. */
export const onPostErrorPrivate = async (envelope: APIResponse): Promise<APIResponse | undefined> => {
  const errorCode = errorNumberToErrorCode(envelope.errorNumber ?? 0);
  if (errorCode === 'INVALID_HEADER_CLIENT_VERSION') application.requireUpdate();
  if (errorCode === 'SUSPICIOUS_USER' || errorCode === 'APPLE_SERVER_NOT_VERIFIED') application.tellRefusal('POP_UP_SUSPICIOUS_USER');
  if (!keepServerName.has(errorCode)) return {...envelope, errorCode};

  const sent = envelope.errorCode;
  if (sent === 'USER_NOT_EXISTS') {
    const userID = Number(reduce(() => (envelope.data as {user_id?: number | string}).user_id, -1));
    // A peer whose account was erased is no reason to end the own session.
    if (userID > 0 && userID !== session.userID) return envelope;
    await processDeleteUser(userID);
    return undefined;
  }
  if ((sent === 'UNAUTHORIZED_ROUTE' || sent === 'INVALID_ACCESS_TOKEN') && isSignedIn()) {
    await resetAfterRefusal('onPostError-UNAUTHORIZED_ROUTE', sent === 'UNAUTHORIZED_ROUTE', envelope);
  }
  return envelope;
};

/** The same for calls that need no member. */
export const onPostErrorPublic = async (envelope: APIResponse): Promise<APIResponse | undefined> => {
  const errorCode = errorNumberToErrorCode(envelope.errorNumber ?? 0);
  const named = {...envelope, errorCode};
  switch (errorCode) {
    case 'INVALID_HEADER_CLIENT_VERSION':
      application.requireUpdate();
      return undefined;
    case 'RECAPTCHA_FAILED_VERIFICATION':
      application.tellRefusal('POP_UP_CAPTCHA_UNSUCCESSFUL');
      return named;
    case 'SUSPICIOUS_USER':
    case 'APPLE_SERVER_NOT_VERIFIED':
      application.tellRefusal('POP_UP_SUSPICIOUS_USER');
      return named;
    case 'UNAUTHORIZED_ROUTE':
    case 'INVALID_DEVICE_LINKAGE':
    case 'INVALID_ACCESS_TOKEN':
      if (!isSignedIn()) return named;
      await resetAfterRefusal(errorCode, errorCode !== 'INVALID_ACCESS_TOKEN', envelope);
      return envelope;
    case 'TRY_AGAIN_LATER':
      return envelope;
    default:
      return named;
  }
};
