import {deviceInformation} from '../platform/device/deviceInformation';
import {getInstalledSettings} from '../platform/device/installedSettings';
import {crashReporter} from '../platform/reports/crashReporter';
import {reduce} from './reduce';
import {session} from './session';

/**
 * What signs a member in, tells who or where they are, or is their own writing never leaves the phone in a report.
 * The end of a name decides, so that "apple_email" and "peerDescription" are known too.
 */
const privateFields = [
  /(password|token|nonce|recaptchaVerification|verificationCode|checkCode|^code)$/i,
  /(appleUserID|userIDFromFirebase|deviceID|email|phone|phoneNumber|username|location|latitude|longitude)$/i,
  /(message|description|^text|attachment)$/i,
];

/** The server spells the same fields with underscores. */
const isPrivate = (name: string) => privateFields.some(ending => ending.test(name.replaceAll('_', '')));

const withoutPrivateFields = (name: string, value: unknown) => {
  if (isPrivate(name)) return undefined;
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  // Records also travel as JSON text.
  const record = reduce(() => JSON.parse(value) as unknown, undefined);
  return record === undefined ? value : JSON.stringify(record, withoutPrivateFields);
};

const describe = (error: unknown, data: object) => {
  const message = reduce(() => (error as Error).message, undefined);
  const cause = message === undefined ? {} : {message};
  try {
    const values = JSON.parse(JSON.stringify(data, withoutPrivateFields) ?? '{}') as object;
    return JSON.stringify({...cause, ...values});
  } catch {
    // The data can't be written, as when a record contains itself. The cause still counts.
    return JSON.stringify(cause);
  }
};

const askWhetherEmulator = async () => {
  try {
    return await deviceInformation.isEmulator();
  } catch {
    return false;
  }
};
let emulatorTest: Promise<boolean> | undefined;
const isEmulator = () => (emulatorTest ??= askWhetherEmulator());

export class CrashlyticsStore {
  /** Reports keep the values of this moment until the application ends. */
  async init({page, conversationPeerID}: {page: string; conversationPeerID: number}) {
    const userID = String(session.userID || -1);
    const attributes = {
      username: userID,
      email: userID,
      gender: session.gender,
      page,
      conversationPeerID: String(conversationPeerID),
      isOnline: 'true',
      organization: getInstalledSettings().ORGANIZATION,
    };
    crashReporter.setUserID(userID);
    crashReporter.setAttributes({...attributes, isEmulator: String(await isEmulator())});
  }

  /** Reports a failure under the name of the operation that met it. Never fails itself. */
  logError(error: unknown, context: string, data: object = {}) {
    const text = describe(error, data);
    isEmulator()
      .then(isOnEmulator => {
        if (!isOnEmulator) crashReporter.recordError(text, context);
      })
      .catch(() => {});
  }
}

let store: CrashlyticsStore | undefined;
export const getCrashlyticsStore = () => (store ??= new CrashlyticsStore());
export default getCrashlyticsStore;
