import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../config/AppConfig';
import {AppUtilities} from '../core/AppUtilities';
import type {DeviceDataRecord} from '../core/api/accountEndpoints';
import {PublicAPIAdapter} from '../core/api/PublicAPIAdapter';
import {isDefinedString} from '../core/checks';
import {MMKVStorageAdapter} from '../core/storage/MMKVStorageAdapter';
import {getDeviceStore} from '../core/time/DeviceStore';
import {getGlobalStore} from '../shell/GlobalStore';
import {openErrorPopUp, openRefusalPopUp} from '../shell/popups/notices';
import {handleAuthErrors, openAccountNotFoundPopUp, readAuthError} from './handleAuthErrors';
import {onLoginSuccess} from './onLoginSuccess';

const NO_DEVICE_ID = 'NO_DEVICE_ID';
const NOT_LINKED = 'NOT_LINKED';

/** The server links a device to an account, and may ban it. */
export class DeviceIDStore {
  deviceID = NO_DEVICE_ID;
  /** The linked account signed out on this device. */
  userHasSignedOutBefore = false;
  linkedUUID = '';

  constructor() {
    makeAutoObservable(this, {getDeviceData: false}, {autoBind: true});
  }

  getUserDeviceID() {
    this.deviceID = AppUtilities.getDeviceID() ?? NO_DEVICE_ID;
  }

  getDeviceData(): DeviceDataRecord {
    const {platform, version} = getAppConfig();
    return {
      platform,
      baseVersion: version.baseVersion,
      OSName: AppUtilities.getOSName(),
      OSVersion: AppUtilities.getOSVersion(),
      deviceID: AppUtilities.getDeviceID(),
      browserName: platform,
      browserVersion: platform,
    };
  }

  /** Signs the linked account in without a question, unless its owner signed out here or the answer comes when nobody waits for it any more. */
  async checkIfDeviceIDLinkedAndLogin(
    isAwaited = () => true,
  ): Promise<{status: 'NOT_LINKED' | 'USER_SIGNED_OUT' | 'ERROR' | 'SUCCESS'} | undefined> {
    try {
      const link = await PublicAPIAdapter.checkIfDeviceIDLinked({deviceID: this.knownDeviceID});
      const {uuid = '', isSignedOut = 0} = link?.data?.result ?? {};
      this.setLinkedUUID(uuid);
      if (!isDefinedString(uuid)) return {status: 'ERROR'};
      if (uuid === NOT_LINKED) return {status: 'NOT_LINKED'};
      if (isSignedOut === 1 || MMKVStorageAdapter.cacheCallGetSignedOutHere() || !isAwaited()) {
        this.setUserHasSignedOutBefore(true);
        return {status: 'USER_SIGNED_OUT'};
      }
      const reply = await PublicAPIAdapter.loginByUUID({uuid, deviceID: this.knownDeviceID});
      if (!isAwaited()) {
        this.setUserHasSignedOutBefore(true);
        return {status: 'USER_SIGNED_OUT'};
      }
      if (handleAuthErrors(readAuthError(reply)) === 'SHOULD_RETURN') return undefined;
      if (reply?.errorCode === 'INVALID_INPUT') openRefusalPopUp('POP_UP_SOMETHING_WRONG');
      if (reply?.status !== 'OK') return {status: 'ERROR'};
      return {status: (await onLoginSuccess(reply)) ? 'SUCCESS' : 'ERROR'};
    } catch {
      return {status: 'ERROR'};
    }
  }

  /** The visitor agreed to sign in with the linked account. */
  async loginFromRegisterLater(): Promise<{status: 'SUCCESS' | 'ERROR'} | undefined> {
    if (this.linkedUUID === NOT_LINKED) {
      this.setUserHasSignedOutBefore(false);
      return {status: 'ERROR'};
    }
    const app = getGlobalStore();
    try {
      app.openLoading();
      const reply = await PublicAPIAdapter.loginByUUID({uuid: this.linkedUUID, deviceID: this.knownDeviceID}).finally(app.closeLoading);
      if (reply?.errorCode === 'TRY_AGAIN_LATER') return undefined;
      if (handleAuthErrors(readAuthError(reply)) === 'SHOULD_RETURN') return undefined;
      const isRefused = reply?.status === 'ERROR' && reply.errorCode !== 'SERVER_ENCOUNTERED_ERROR';
      if (isRefused) {
        this.setUserHasSignedOutBefore(false);
        openAccountNotFoundPopUp();
      } else if (reply?.status === 'OK' && (await onLoginSuccess(reply))) return {status: 'SUCCESS'};
      // No answer says nothing about the account: the link stays.
      else openErrorPopUp(reply?.errorCode);
    } catch {
      openErrorPopUp();
    }
    return {status: 'ERROR'};
  }

  async checkDeviceBannedAndServerTime(): Promise<'NO_CONNECTION' | 'SHOULD_RETURN' | 'CAN_CONTINUE'> {
    const reply = await PublicAPIAdapter.checkDeviceBanned(AppUtilities.getDeviceID());
    if (reply?.serverTime) getDeviceStore().updateServerTimeOffset(reply.serverTime);
    if ((reply?.operationStatus ?? 'ERROR') === 'ERROR') return 'NO_CONNECTION';
    // Too many questions are no ban.
    return reply?.errorCode === 'TRY_AGAIN_LATER' ? 'CAN_CONTINUE' : handleAuthErrors(readAuthError(reply));
  }

  private get knownDeviceID() {
    return this.deviceID === NO_DEVICE_ID ? AppUtilities.getDeviceID() : this.deviceID;
  }

  private setLinkedUUID(value: string) {
    this.linkedUUID = value;
  }

  private setUserHasSignedOutBefore(value: boolean) {
    this.userHasSignedOutBefore = value;
  }
}

let store: DeviceIDStore | undefined;
export const getDeviceIDStore = () => (store ??= new DeviceIDStore());
