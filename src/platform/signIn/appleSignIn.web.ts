import type {AppleCredentialState, AppleSignIn} from './appleSignIn';
import {askDeveloper} from './askDeveloper.web';

const states = {
  Continue: 'authorized',
  'Credential revoked': 'revoked',
  'Credential not found': 'notFound',
  'Credential transferred': 'transferred',
  'Token refused': 'authorized',
} satisfies Record<string, AppleCredentialState>;

const endings = [...(Object.keys(states) as (keyof typeof states)[]), 'Fail', 'Cancel'] as const;

let state: AppleCredentialState | undefined;

/** The account is the user's id at Apple: "apple-" and a member's id. */
export const appleSignIn: AppleSignIn = {
  isSupported: async () => true,
  request: async () => {
    const {account, answer} = await askDeveloper('Apple', 'apple-1001', endings);
    if (answer === '' || answer === 'Cancel') return undefined;
    if (answer === 'Fail') throw new Error('Apple could not be reached.');
    state = states[answer];
    // The server takes any token but an empty one.
    const identityToken = answer === 'Token refused' ? '' : `browser-${account}`;
    return {user: account, email: 'member@example.com', givenName: 'Member', identityToken, nonce: `${Date.now()}`};
  },
  getCredentialState: async () => state,
};
