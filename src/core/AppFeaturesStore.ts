import {makeAutoObservable} from 'mobx';
import {PublicAPIAdapter} from './api/PublicAPIAdapter';
import {runLogged} from './runLogged';
import {MMKVStorageAdapter} from './storage/MMKVStorageAdapter';

/** What the server switches on. All is off until its list arrives. */
export class AppFeaturesStore {
  isSMSActive = false;
  isCitySearchEnabled = false;
  isPeerDescriptionActive = false;
  isIpgeolocationEnabled = false;
  isApiipEnabled = false;
  isHalvirasEnabled = false;
  isHalvirasComingSoonEnabled = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  async getAppFeatures() {
    const reply = await PublicAPIAdapter.getAppFeatures();
    const features = reply?.data?.features;
    if (!Array.isArray(features) || !features.length) return;
    const active = new Map(features.map(feature => [feature?.feature_name, feature?.active]));
    const isOn = (name: string) => active.get(name) === 1;
    this.setFeatures(isOn);
    // The next start draws its splash screen before any answer arrives.
    runLogged('getAppFeatures', {}, () => MMKVStorageAdapter.cacheCallSetIsSpecialEvent({isSpecialEventActive: isOn('specialEventNew')}));
  }

  private setFeatures(isOn: (name: string) => boolean) {
    this.isSMSActive = isOn('sms');
    this.isCitySearchEnabled = isOn('isCitySearchEnabled');
    this.isPeerDescriptionActive = isOn('peerDescription');
    this.isIpgeolocationEnabled = isOn('isIpgeolocationEnabled');
    this.isApiipEnabled = isOn('isApiipEnabled');
    this.isHalvirasEnabled = isOn('halviras_v2');
    this.isHalvirasComingSoonEnabled = isOn('halviras_v2_coming_soon');
  }
}

let store: AppFeaturesStore | undefined;
export const getAppFeaturesStore = () => (store ??= new AppFeaturesStore());
