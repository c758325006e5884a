import {makeAutoObservable} from 'mobx';
import type {VerificationDataRecord} from '../core/storage/StoredRecords';

export type ProviderData = {
  provider: string;
  authData: {accessToken: string; phoneNumber: string; appleUserID: string; appleEmail: string; appleName: string};
};

export class AuthStore {
  isUserVerified = false;
  isFacebookVerified = false;
  isSMSVerified = false;
  isAppleVerified = false;
  isUserEmailVerified = false;
  /** The server has refused a sign-in for coming too often. */
  rateLimitedLogIn = false;
  /** The texts of the last ban, which shows again after a visit to the contact page. */
  currentAuthError = {title: '', subTitle: ''};
  providerData: ProviderData | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setVerificationData(record: VerificationDataRecord) {
    this.isUserVerified = record.isUserVerified;
    this.isFacebookVerified = record.isFacebookVerified;
    this.isSMSVerified = record.isSMSVerified;
    this.isAppleVerified = record.isAppleVerified;
    this.isUserEmailVerified = record.isUserEmailVerified;
  }

  setRatelimitedLogIn(value: boolean) {
    this.rateLimitedLogIn = value;
  }

  setCurrentAuthError(texts: {title: string; subTitle: string}) {
    this.currentAuthError = texts;
  }

  setProviderData(data: ProviderData) {
    this.providerData = data;
  }

  // TODO(accounts): verification, the account choice, the question about signing out, the verification screen's state
}

let store: AuthStore | undefined;
export const getAuthStore = () => (store ??= new AuthStore());
