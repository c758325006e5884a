import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../config/AppConfig';
import {PrivateAPIAdapter} from '../core/api/PrivateAPIAdapter';
import {memberStore} from '../core/memberStores';
import {adsConsent} from '../platform/system/adsConsent';
import {getPersonalStore} from '../profiles/own/PersonalStore';

/** Whether the member has a consent to the ads platform to review. */
export class AdmobStore {
  isAdActiveFromMysql = true;
  consentFormAvailable = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setIsAdActiveFromMysql(value: boolean) {
    this.isAdActiveFromMysql = value;
  }

  setConsentFormAvailable(value: boolean) {
    this.consentFormAvailable = value;
  }

  async getIsAdActive() {
    try {
      if (getPersonalStore().isFemale) return;
      const isActive =
        (await PrivateAPIAdapter.getAdActive(getPersonalStore().myProfile.nationality?.residence_country ?? ''))?.data?.isActive ?? true;
      if (isActive) void getConsent();
      this.setIsAdActiveFromMysql(isActive);
    } catch (error) {
      console.warn('getIsAdActive', error);
    }
  }
}

export const getConsent = async () => {
  try {
    const {isConsentFormAvailable} = await adsConsent.requestInfoUpdate(getAppConfig().isProduction);
    getAdmobStore().setConsentFormAvailable(isConsentFormAvailable ?? false);
  } catch (error) {
    console.warn('getConsent', error);
  }
};

export const openPrivacyOptionsForm = () => {
  adsConsent.showPrivacyOptionsForm().catch(() => {});
};

export const getAdmobStore = memberStore(() => new AdmobStore());
