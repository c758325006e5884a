import {analyticsUserProperties, answersUserProperties, getAnalyticsStore} from '../../core/AnalyticsModel';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPersonalStore} from './PersonalStore';

const getReviewAnswer = (status: string) => {
  if (status === 'REJECTED') return answersUserProperties.NO;
  return status === 'APPROVED' ? answersUserProperties.YES : answersUserProperties.PENDING;
};

export async function sendAboutYouStatusAnalytics() {
  const value = getReviewAnswer(getPersonalStore().myProfile.description?.status);
  if (value === MMKVStorageAdapter.cacheCallGetAboutYouStatus()) return;
  MMKVStorageAdapter.cacheCallSetAboutYouStatus(value);
  getAnalyticsStore().sendUserProperty(analyticsUserProperties.HV_ABOUTYOU_STATUS, value);
}

export async function sendPictureStatusAnalytics() {
  // TODO(profiles): load the own album and report its picture status in the same way
}
