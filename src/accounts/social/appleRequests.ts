/*
 * Carries an Apple credential to the server, either to sign a member in or to verify an account
 * that exists. Each request only fetches a reply; the shared sign-in and verification helpers deal
 * with what it means.
 */
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getGlobalStore} from '../../shell/GlobalStore';
import {signInByProof} from '../signIn/signInByProof';
import {finishSignIn} from '../signIn/signInResult';
import {finishVerification} from '../verification/finishVerification';

/** A field that Apple left out is empty. */
export type AppleCredentialRecord = {
  appleUserID: string;
  /**
   * Apple hands out the address and the name at the first authorization only, so later credentials
   * usually leave both empty.
   */
  appleEmail: string;
  /** The given name alone. */
  appleName: string;
  identityToken: string;
  /**
   * Belongs to the same request as identityToken; the two have to be passed on together.
   */
  nonce: string;
};

export const loginByApple = async (appleUserID: string) => finishSignIn(await PublicAPIAdapter.loginByApple({appleUserID}));

export const checkAppleLogin = ({appleUserID, identityToken, nonce}: AppleCredentialRecord) =>
  signInByProof({
    checkStatus: () => PublicAPIAdapter.checkAppleUserStatus(appleUserID, identityToken, nonce),
    signIn: () => loginByApple(appleUserID),
    loginType: 'APPLE',
  });

/** Marks the member's account as verified by an Apple ID. */
export const verifyByApple = async ({appleUserID, appleEmail, appleName, identityToken, nonce}: AppleCredentialRecord) => {
  getGlobalStore().openLoading();
  const reply = await PrivateAPIAdapter.verifyByApple(appleUserID, appleEmail, appleName, identityToken, nonce);
  await finishVerification(reply, 'apple');
};
