/*
 * Keeps the difference between the server's clock and the device's and derives from it whether the
 * device's time is too far off. Each new server time replaces the offset, and MobX passes the
 * change on to observers.
 */
import {makeAutoObservable} from 'mobx';
import {maximumPhoneTimeOffsetInHours} from '../../config/constants';

const HOUR = 3_600_000;

export class DeviceStore {
  /** Milliseconds by which the server's clock is ahead of this device's. */
  serverTimeOffset = 0;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isDeviceDateTimeIncorrect() {
    // A slow clock counts like a fast one, and an offset of exactly the maximum is still accepted.
    return Math.abs(this.serverTimeOffset) / HOUR > maximumPhoneTimeOffsetInHours;
  }

  setServerTimeOffset(offset: number) {
    this.serverTimeOffset = offset;
  }

  updateServerTimeOffset(serverTime: number) {
    this.setServerTimeOffset(serverTime - Date.now());
  }
}

let store: DeviceStore | undefined;
export const getDeviceStore = () => (store ??= new DeviceStore());
