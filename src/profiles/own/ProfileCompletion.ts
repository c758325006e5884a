import {makeAutoObservable} from 'mobx';
import {getAuthStore} from '../../accounts/AuthStore';
import {numberOfCompletedProfile} from '../../config/constants';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import type {TextKey} from '../../i18n/AppTranslations';
import {openDescription} from '../../registration/description/openDescription';
import type {IconName} from '../../ui/icons/Icon';
import {getAlbumStore} from '../album/AlbumStore';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {getPersonalStore} from './PersonalStore';

export type CompletionStep = {isPending: boolean; label: TextKey; icon: IconName; open: () => void};

const getPictureStep = (): CompletionStep | undefined => {
  const {userHasAnApprovedImage, getUserAlbumStatus} = getAlbumStore({userUUID: session.uuid});
  if (userHasAnApprovedImage) return undefined;
  const isPending = getUserAlbumStatus().pictureStatus === 'PENDING';
  return {
    isPending,
    label: isPending ? 'PICTURE_PENDING' : 'UPLOAD_PICTURE',
    icon: isPending ? 'HOURGLASS_PENDING_IMAGE_SVG' : 'REJECTED_IMAGE_SVG',
    open: () => getAlbumStoreState().navigateToPictureAlbum(true),
  };
};

const getDescriptionStep = (isAboutPeer: boolean): CompletionStep | undefined => {
  const {status} = getPersonalStore().myProfile[isAboutPeer ? 'peerDescription' : 'description'];
  if (status === 'APPROVED') return undefined;
  const isPending = status === 'PENDING';
  const [pending, missing]: TextKey[] = isAboutPeer
    ? ['PEER_DESCRIPTION_PENDING', 'UPDATE_PEER_DESCRIPTION']
    : ['USER_DESCRIPTION_PENDING', 'UPDATE_DESCRIPTION'];
  return {
    isPending,
    label: (isPending ? pending : missing) as TextKey,
    icon: isPending ? 'HOURGLASS_PENDING_DESCRIPTION_SVG' : 'REJECTED_DESCRIPTION_SVG',
    open: () => openDescription(isAboutPeer ? 'PEER_DESCRIPTION' : 'MY_DESCRIPTION'),
  };
};

const getVerificationStep = (): CompletionStep | undefined => {
  const {isUserVerified, redirectToVerificationPage} = getAuthStore();
  if (isUserVerified) return undefined;
  return {isPending: false, label: 'PROGRESS_BAR_FACEBOOK', icon: 'NOT_VERIFIED_SVG', open: () => redirectToVerificationPage()};
};

/** What a member still has to do before the profile is complete. */
class ProfileCompletion {
  /** Whether the list of these steps is open. It stays so until the member closes it. */
  isProfileExpanded = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get openSteps() {
    return [getPictureStep(), getDescriptionStep(false), getDescriptionStep(true), getVerificationStep()].filter(step => !!step);
  }

  get profileCompletionCounter() {
    return numberOfCompletedProfile - this.openSteps.length;
  }

  setIsProfileExpanded(isExpanded: boolean) {
    this.isProfileExpanded = isExpanded;
  }
}

export const getProfileCompletion = memberStore(() => new ProfileCompletion());
