import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getVerifyEmailStore} from './VerifyEmailStore';
import {checkUserVerificationStatusFromServer} from './verificationStatus';

/** Picks up a verification that began before the application was last closed. */
export const checkEmailVerificationStatus = (isUserEmailVerified: boolean) => {
  const store = getVerifyEmailStore();
  const pending = MMKVStorageAdapter.cacheCallGetVerifyEmailPassword();
  if (pending) {
    // The field may hold another address by now.
    if (store.verificationStatus !== 'PENDING') store.setEmail(pending.email);
    store.setVerificationStatus('PENDING');
  }
  if (isUserEmailVerified) store.setVerificationStatus('SUCCESS');
};

/** The mail holds a link with the code, for a member who is signed in. */
export const handleFromVerificationCode = async (link: string) => {
  const store = getVerifyEmailStore();
  const code = link.split('code=').at(-1) ?? '';
  await checkUserVerificationStatusFromServer();
  if (store.verificationStatus !== 'PENDING') return;
  store.setVerificationCode(code);
  await store.checkEmailVerificationCode();
};
