import {getAuth, PhoneAuthProvider, signInWithCredential, signOut, verifyPhoneNumber} from '@react-native-firebase/auth';

/** "verified" comes when the phone has read the message by itself, or when the number needed none: then without an id and a code. */
export type PhoneSignInEvent = {state: string; verificationId?: string | null; code?: string | null};
export type PhoneSignInFailure = {code?: string | null; message?: string | null};

export type PhoneSignIn = {
  /** This number's message counts as read with that code. */
  setTestNumber: (phoneNumber: string, code: string) => Promise<void>;
  /** Sends a message. Both callbacks may be called late, and more than once. */
  requestCode: (phoneNumber: string, onEvent: (event: PhoneSignInEvent) => void, onFailure: (failure: PhoneSignInFailure) => void) => void;
  /**
   * Proves the number and gives the service's id of its user, who isn't left signed in there. Rejects with a PhoneSignInFailure.
   * Both are null for a number that was verified without a message.
   */
  signIn: (verificationID: string | null, code: string | null) => Promise<string | undefined>;
};

const SECONDS_TO_READ_THE_MESSAGE = 60;

export const phoneSignIn: PhoneSignIn = {
  setTestNumber: async (phoneNumber, code) => {
    await getAuth().settings.setAutoRetrievedSmsCodeForPhoneNumber(phoneNumber, code);
  },
  requestCode: (phoneNumber, onEvent, onFailure) => {
    verifyPhoneNumber(getAuth(), phoneNumber, SECONDS_TO_READ_THE_MESSAGE).on('state_changed', onEvent, onFailure);
  },
  signIn: async (verificationID, code) => {
    const auth = getAuth();
    // Android's library keeps the proof of a number that needed no message, and takes it for a credential without an id.
    const credential = PhoneAuthProvider.credential(verificationID as string, code as string);
    const {user} = await signInWithCredential(auth, credential);
    // The number is proven either way.
    await signOut(auth).catch(() => {});
    return user?.uid;
  },
};
