import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../config/AppConfig';
import {PublicAPIAdapter} from './api/PublicAPIAdapter';

type Link = {platform: string; name: string; url?: string};

const configuredServices = () => {
  const {ipGeoLocationURL, iPGK, apiipLocationURL, apurl} = getAppConfig();
  return {ipGeolocationURL: ipGeoLocationURL + iPGK, apiipURL: apiipLocationURL + apurl};
};

/** Values that the server may change without a release. Until it answers, the build's own serve. */
export class DynamicLinksStore {
  ipGeolocationURL = configuredServices().ipGeolocationURL;
  apiipURL = configuredServices().apiipURL;
  admobRewardedID = '';
  admobRewardedVideoID2 = '';
  admobRewardedVideoID3 = '';
  admobInterstitialID = '';
  recaptchaSiteKey = getAppConfig().rsk;
  domainURL = getAppConfig().durl;
  /** "OFF", "ON" or "OPTIONAL" */
  recaptchaType = 'OPTIONAL';
  tutorialHalvirasFemale = '';
  tutorialHalvirasMale = '';
  /** The picture that covers the next splash; the empty text for none. */
  specialEventPicture = '';

  constructor() {
    makeAutoObservable(this, {getURLByName: false}, {autoBind: true});
  }

  async getDynamicLinks() {
    const reply = await PublicAPIAdapter.getDynamicLinks();
    const result = reply?.data?.result;
    const list = Array.isArray(result) ? result : [];
    this.setLinks(list);
  }

  /** The last link of that name for this platform, the empty text when there is none. */
  getURLByName(name: string, list: Link[]): string | undefined {
    if (!list.length) return undefined;
    const {platform} = getAppConfig();
    const link = list.findLast(each => each?.platform === platform && each.name === name);
    return link?.url ?? '';
  }

  private setLinks(list: Link[]) {
    const config = getAppConfig();
    const isIOS = config.platform === 'ios';
    const take = (name: string, fallback: string) => this.getURLByName(name, list) || fallback;
    const picture = this.getURLByName('position_splashscreen_full', list);
    this.specialEventPicture = picture ? config.specialDesignURL + picture : '';
    this.ipGeolocationURL = take('ipgeolocation', configuredServices().ipGeolocationURL);
    this.apiipURL = take('apiipL', configuredServices().apiipURL);
    this.admobRewardedID = take('admobRewardedID', isIOS ? config.rewardedAdIDiOS : config.rewardedAdIDAndroid);
    this.admobRewardedVideoID2 = take('admob_video_rewarded_id_2', isIOS ? config.rewardedAdIDiOS2 : config.rewardedAdIDAndroid2);
    this.admobRewardedVideoID3 = take('admob_video_rewarded_id_3', isIOS ? config.rewardedAdIDiOS3 : config.rewardedAdIDAndroid3);
    this.admobInterstitialID = take('admobInterstitialID', isIOS ? config.interstitialIDIOS : config.interstitialIDAndroid);
    this.recaptchaSiteKey = take('recaptchaSiteKey', config.rsk);
    this.domainURL = take('domainURL', config.durl);
    this.recaptchaType = take('recaptchaType', 'ON');
    this.tutorialHalvirasFemale = take('tutorialHalvirasFemale', config.website.tutorialHalvirasFemale);
    this.tutorialHalvirasMale = take('tutorialHalvirasMale', config.website.tutorialHalvirasMale);
  }
}

let store: DynamicLinksStore | undefined;
export const getDynamicLinksStore = () => (store ??= new DynamicLinksStore());
