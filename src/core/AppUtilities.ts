import {getAppConfig} from '../config/AppConfig';
import {deviceInformation} from '../platform/device/deviceInformation';
import {getInstalledSettings} from '../platform/device/installedSettings';
import {links} from '../platform/system/links';
import {setWindowSecure} from '../platform/system/screenshots';
import {application} from './application';
import {getCrashlyticsStore} from './CrashlyticsStore';
import {delay} from './delay';
import {session} from './session';

const logError = (error: unknown, context: string, data?: object) => getCrashlyticsStore().logError(error, context, data);

type OperationStatus = {operationStatus?: 'SUCCESS' | 'ERROR'};
type Run<T> = {succeeded: true; record: T} | {succeeded: false; record: object};

/** A failure carries the fields of a raised record, and none when the system failed. */
const run = async <T extends object>(operation: () => Promise<T | undefined>): Promise<Run<T>> => {
  try {
    return {succeeded: true, record: {...(await operation())} as T};
  } catch (error) {
    return {succeeded: false, record: error instanceof Error || typeof error !== 'object' ? {} : {...error}};
  }
};

/**
 * With 0 tries: one run that never rejects, its result tagged with `operationStatus`.
 * With more: the first success, or a rejection with the record of the last failure.
 */
const retry = async <T extends object>(
  operation: () => Promise<T | undefined>,
  tries: number,
  wait: number,
): Promise<T & OperationStatus> => {
  if (tries === 0) {
    const {succeeded, record} = await run(operation);
    return {...(record as T), operationStatus: succeeded ? 'SUCCESS' : 'ERROR'};
  }
  for (let left = tries; ; left--) {
    const {succeeded, record} = await run(operation);
    if (succeeded) return record as T;
    await delay(wait, 'FOR_RETRY');
    if (left <= 1) throw record;
  }
};

const readDevice = (name: 'getDeviceID' | 'getOSName' | 'getOSVersion', read: () => string) => {
  try {
    return read();
  } catch (error) {
    logError(error, name);
    return undefined;
  }
};

const openUrlByWebView = (url: string) => {
  try {
    application.openWebPage(url);
  } catch (error) {
    logError(error, `open url ${url}`);
  }
};

const hand = async (url: string) => {
  try {
    const supported = await links.canOpen(url);
    if (!supported) logError(undefined, 'openURL', {supported, url});
    await links.open(url);
  } catch (error) {
    logError(error, 'openURL', {url});
  }
};

const pageLanguages = {AR: 'Arabic', ENG: 'English', FR: 'French', TR: 'Turkish'} as const;
const pageLanguage = () => pageLanguages[session.languageInForce];

/** The application's page in the store of this platform. */
export const getAppStoreLink = () => {
  const {ANDROID_PACKAGE, APP_STORE_ID} = getInstalledSettings();
  return getAppConfig().platform === 'android'
    ? `market://details?id=${ANDROID_PACKAGE}`
    : `https://apps.apple.com/app/id${APP_STORE_ID}?mt=8`;
};

export const AppUtilities = {
  retry,
  getDeviceID: () => readDevice('getDeviceID', deviceInformation.getUniqueId),
  getOSName: () => readDevice('getOSName', deviceInformation.getOSName),
  getOSVersion: () => readDevice('getOSVersion', deviceInformation.getOSVersion),
  openStore: () => {
    try {
      AppUtilities.openURL(getAppStoreLink());
    } catch (error) {
      logError(error, 'openStore');
    }
  },
  openUrlByWebView,
  openTermsAndConditionsWebView: () => openUrlByWebView(getAppConfig().website[`appTermsAndConditionsURL${pageLanguage()}`]),
  openPrivacyPolicyWebview: () => openUrlByWebView(getAppConfig().website[`privacyPolicyURL${pageLanguage()}`]),
  /** Returns at once; a failure is reported, not thrown. */
  openURL: (url: string) => void hand(url),
  disableScreenshot: () => void setWindowSecure(true).catch(error => logError(error, 'disableScreenshot')),
  enableScreenshot: () => void setWindowSecure(false).catch(error => logError(error, 'enableScreenshot')),
};
