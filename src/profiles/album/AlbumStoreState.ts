import {makeAutoObservable} from 'mobx';
import {MAX_NUMBER_OF_ACTIVE_PICTURES} from '../../config/constants';
import {delay} from '../../core/delay';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {getPersonalStore} from '../own/PersonalStore';
import {getPeerStore} from '../peers/PeerStore';
import {getAlbumStore} from './AlbumStore';

const OPENING = 1000;

/** The full-screen album: whose it is, and which picture shows. It lies over the pages and isn't one of them. */
export class AlbumStoreState {
  albumUserID = 0;
  albumUserUUID = '';
  isAlbumOpened = false;
  /** Among the pictures that may be shown. */
  currentIndex = 0;
  isAlbumLoading = false;
  /** The sheet that asks where a new picture comes from. It outlives the album. */
  isAddPictureExpended = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get isAddPictureEnabled() {
    return getAlbumStore({userUUID: session.uuid}).userImages.length < MAX_NUMBER_OF_ACTIVE_PICTURES;
  }

  async openAlbum(userID: number, userUUID: string) {
    if (getPeerStore(userID).getIsChannelBlocked) return;
    this.albumUserID = userID;
    this.albumUserUUID = userUUID;
    this.isAlbumOpened = true;
    this.setAlbumLoading(true);
    await delay(OPENING, 'SUCCESS_POP_UP');
    this.setAlbumLoading(false);
  }

  /** The own album, and over it the question where a new picture comes from. */
  navigateToPictureAlbum(shouldAdd: boolean) {
    void this.openAlbum(session.userID, session.uuid);
    this.setAddPictureExpended(shouldAdd);
  }

  closeAlbum() {
    this.isAlbumOpened = false;
    this.setIndex(0);
  }

  setIndex(index: number) {
    this.currentIndex = index;
  }

  /** A full album takes no more. */
  setAddPictureExpended(isExpanded: boolean) {
    this.isAddPictureExpended = isExpanded && this.isAddPictureEnabled;
  }

  /** A press on the large picture of a profile. While the own one is edited, it also asks for a new picture. */
  onImageClickInProfile(isOwn: boolean, userID: number, userUUID: string) {
    const hasPicture = getAlbumStore({userUUID}).userImages.length > 0;
    if (!isOwn && !(hasPicture && getPeerStore(userID).isPeerActive)) return;
    void this.openAlbum(userID, userUUID);
    if (isOwn && getPersonalStore().isEditing) this.setAddPictureExpended(true);
  }

  private setAlbumLoading(isLoading: boolean) {
    this.isAlbumLoading = isLoading;
  }
}

export const getAlbumStoreState = memberStore(() => new AlbumStoreState());
