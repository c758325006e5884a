/*
 * Obtains an Apple credential and hands it to either the sign-in or the verification request. Both
 * public methods of the store go through one private step, which lets a single Apple request run
 * at a time and goes on only when a credential came back. Refusals are told in pop-ups here, so a
 * caller gets no error for them.
 */
import {Platform} from 'react-native';
import {memberStore} from '../../core/memberStores';
import type {PopupTextKey} from '../../i18n/PopupTranslations';
import {type AppleCredentialState, appleSignIn} from '../../platform/signIn/appleSignIn';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {type AppleCredentialRecord, checkAppleLogin, verifyByApple} from './appleRequests';

/**
 * A state without an entry falls back to the general Apple text at the lookup.
 */
const refusals: Partial<Record<AppleCredentialState, PopupTextKey>> = {
  revoked: 'POP_UP_ERROR_APPLE_SIGN_IN_REVOKED',
  notFound: 'POP_UP_ERROR_APPLE_SIGN_IN_NOT_FOUND',
  transferred: 'POP_UP_ERROR_APPLE_SIGN_IN_TRANSFERRED',
};

/** Android has no sign-in with Apple. */
export const hasApple = Platform.OS !== 'android';

export const checkIfSupported = () => appleSignIn.isSupported();

/** Undefined when the member closed Apple's sheet, or has been told why it doesn't work. */
const askApple = async (): Promise<AppleCredentialRecord | undefined> => {
  try {
    if (!(await checkIfSupported())) {
      openRefusalPopUp('POP_UP_ERROR_APPLE_NOT_SUPPORTED');
      return undefined;
    }
    // No answer means the sheet was closed, which ends without a pop-up; a thrown error gets the
    // general one below.
    const answer = await appleSignIn.request();
    if (!answer) return undefined;
    const state = await appleSignIn.getCredentialState(answer.user);
    if (state === 'authorized') {
      return {
        appleUserID: answer.user,
        appleEmail: answer.email ?? '',
        appleName: answer.givenName ?? '',
        identityToken: answer.identityToken ?? '',
        nonce: answer.nonce,
      };
    }
    // For example, 'revoked' opens its own text, while an undefined state opens
    // 'POP_UP_ERROR_APPLE_SIGN_IN'.
    openRefusalPopUp((state && refusals[state]) ?? 'POP_UP_ERROR_APPLE_SIGN_IN');
  } catch {
    openRefusalPopUp('POP_UP_ERROR_APPLE_SIGN_IN');
  }
  return undefined;
};

export class AppleStore {
  private isAsking = false;

  loginByApple() {
    return this.askFor(checkAppleLogin);
  }

  verifyByApple() {
    return this.askFor(verifyByApple);
  }

  /** Apple's sheet takes a moment to appear, and a second request would fail: an impatient tap is left out. */
  private async askFor(proceed: (credential: AppleCredentialRecord) => Promise<unknown>) {
    if (this.isAsking) return;
    // Raised before the first await, so a second tap in the meantime already finds it set.
    this.isAsking = true;
    const credential = await askApple();
    this.isAsking = false;
    if (credential) await proceed(credential);
  }
}

export const getAppleStore = memberStore(() => new AppleStore());
