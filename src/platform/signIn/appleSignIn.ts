import * as Apple from 'expo-apple-authentication';
import * as Crypto from 'expo-crypto';

export type AppleAnswer = {
  user: string;
  /** Apple tells the address and the name only the first time. */
  email?: string | null;
  givenName?: string | null;
  identityToken?: string | null;
  nonce: string;
};

export type AppleCredentialState = 'authorized' | 'revoked' | 'notFound' | 'transferred';

export type AppleSignIn = {
  isSupported: () => Promise<boolean>;
  /** Shows Apple's own sheet. Undefined when the member closes it. */
  request: () => Promise<AppleAnswer | undefined>;
  getCredentialState: (user: string) => Promise<AppleCredentialState | undefined>;
};

const {AppleAuthenticationCredentialState: State, AppleAuthenticationScope: Scope} = Apple;

const states: Record<number, AppleCredentialState | undefined> = {
  [State.AUTHORIZED]: 'authorized',
  [State.REVOKED]: 'revoked',
  [State.NOT_FOUND]: 'notFound',
  [State.TRANSFERRED]: 'transferred',
};

export const appleSignIn: AppleSignIn = {
  isSupported: Apple.isAvailableAsync,
  request: async () => {
    const nonce = Crypto.randomUUID();
    try {
      // Apple signs the hash into the token; the server gets the nonce itself and compares.
      const {user, email, fullName, identityToken} = await Apple.signInAsync({
        requestedScopes: [Scope.EMAIL, Scope.FULL_NAME],
        nonce: await Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, nonce),
      });
      return {user, email, givenName: fullName?.givenName, identityToken, nonce};
    } catch (error) {
      if ((error as {code?: string}).code === 'ERR_REQUEST_CANCELED') return undefined;
      throw error;
    }
  },
  getCredentialState: async user => states[await Apple.getCredentialStateAsync(user)],
};
