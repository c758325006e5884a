import {makeAutoObservable, observableRef} from 'mobx';
import {DEFAULT_ONBOARDING_NOTIFICATION_DATA, type OnboardingNotification} from '../../config/constants';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';

export type OnboardingNotificationEntry = OnboardingNotification;
export type OnboardingNotificationKey = 'HIDE_ME_STATUS' | 'PREFERENCE_STATUS' | 'SETTINGS_STATUS' | 'DARK_MODE_STATUS';

/** The dots beside what a member hasn't used yet. */
export class OnboardingStore {
  shouldShowOnboardingNotification: readonly OnboardingNotificationEntry[] = DEFAULT_ONBOARDING_NOTIFICATION_DATA;

  constructor() {
    makeAutoObservable(this, {shouldShowOnboardingNotification: observableRef, getOnboardingValue: false}, {autoBind: true});
  }

  get shouldShowProfileOnboardingDot() {
    return this.shouldShowOnboardingNotification.some(({isActive}) => isActive);
  }

  getNotificationFromMMKV() {
    const stored = MMKVStorageAdapter.cacheCallGetOnboardingNotification();
    this.shouldShowOnboardingNotification = stored.length > 0 ? stored : DEFAULT_ONBOARDING_NOTIFICATION_DATA;
    if (stored.length === 0) MMKVStorageAdapter.cacheCallSetOnboardingNotificationArray(DEFAULT_ONBOARDING_NOTIFICATION_DATA);
  }

  setShouldShowOnboardingNotification(key: OnboardingNotificationKey, isActive: boolean) {
    const entries = this.shouldShowOnboardingNotification;
    if (!entries.some(entry => entry.onboardingNotificationKey === key)) return;
    this.shouldShowOnboardingNotification = entries.map(entry => (entry.onboardingNotificationKey === key ? {...entry, isActive} : entry));
    MMKVStorageAdapter.cacheCallSetOnboardingNotificationArray(this.shouldShowOnboardingNotification);
  }

  getOnboardingValue(key: OnboardingNotificationKey) {
    return this.shouldShowOnboardingNotification.find(entry => entry.onboardingNotificationKey === key)?.isActive ?? false;
  }
}

export const getOnboardingStore = memberStore(() => new OnboardingStore());
