import {analyticsUserProperties, answersUserProperties, getAnalyticsStore} from '../../core/AnalyticsModel';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getAlbumStore} from '../album/AlbumStore';
import {getPersonalStore} from './PersonalStore';

/** Reports how a review stands, unless the last report said the same. */
const tellReview = (status: string, property: string, getLast: () => string | null, setLast: (value: string) => void) => {
  const {YES, NO, PENDING} = answersUserProperties;
  const value = {APPROVED: YES, REJECTED: NO}[status] ?? PENDING;
  if (value === getLast()) return;
  setLast(value);
  getAnalyticsStore().sendUserProperty(property, value);
};

export async function sendAboutYouStatusAnalytics() {
  const {cacheCallGetAboutYouStatus, cacheCallSetAboutYouStatus} = MMKVStorageAdapter;
  const {status} = getPersonalStore().myProfile.description;
  tellReview(status, analyticsUserProperties.HV_ABOUTYOU_STATUS, cacheCallGetAboutYouStatus, cacheCallSetAboutYouStatus);
}

export async function sendPictureStatusAnalytics() {
  const {cacheCallGetPictureStatus, cacheCallSetPictureStatus} = MMKVStorageAdapter;
  const album = getAlbumStore({userUUID: session.uuid});
  await album.getUserImages(session.userID);
  const {pictureStatus} = album.getUserAlbumStatus();
  tellReview(pictureStatus, analyticsUserProperties.HV_PICTURE_STATUS, cacheCallGetPictureStatus, cacheCallSetPictureStatus);
}
