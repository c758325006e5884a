import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import type {VerificationDataRecord} from '../../core/records/StoredRecords';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getAuthStore} from '../AuthStore';
import {checkEmailVerificationStatus} from './emailProgress';

const readFlags = (data: Partial<VerificationDataRecord> | null | undefined): VerificationDataRecord => ({
  isUserVerified: !!data?.isUserVerified,
  isFacebookVerified: !!data?.isFacebookVerified,
  isSMSVerified: !!data?.isSMSVerified,
  isAppleVerified: !!data?.isAppleVerified,
  isUserEmailVerified: !!data?.isUserEmailVerified,
});

/** Any way of verifying counts. Without an answer, everything known so far stays. */
export const checkUserVerificationStatusFromServer = async () => {
  const wasVerified = getAuthStore().isUserVerified;
  const reply = await PrivateAPIAdapter.verificationStatus();
  const flags = readFlags(reply?.data as Partial<VerificationDataRecord> | undefined);
  checkEmailVerificationStatus(flags.isUserEmailVerified);
  if (reply?.status !== 'OK') return;
  const record = {...flags, isUserVerified: Object.values(flags).includes(true)};
  // The member was verified while this answer was on its way.
  if (!record.isUserVerified && !wasVerified && getAuthStore().isUserVerified) return;
  getAuthStore().setVerificationData(record);
  MMKVStorageAdapter.cacheCallSetIsUserVerified(getPersonalStore().userID, record);
};

/** Answers whether the member is known to be verified. */
export const checkUserVerificationStatusFromCache = (): boolean => {
  const cached = MMKVStorageAdapter.cacheCallGetIsUserVerified(getPersonalStore().userID);
  if (!cached) return false;
  const record = readFlags(cached);
  getAuthStore().setVerificationData(record);
  return record.isUserVerified;
};
