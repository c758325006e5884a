import {makeAutoObservable} from 'mobx';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {sendOnce} from '../../core/api/sendOnce';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {picturePicker} from '../../platform/media/picturePicker';
import {getAppState} from '../../shell/AppState';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getAlbumStore} from '../album/AlbumStore';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {type PictureSourceName, pictureSources} from './pictureSources';

export type UploadPictureEntry = {
  /** Base64. */
  sourceToUpload: string;
  /** For image views. */
  path: string;
  state: 'SELECTED' | 'SUBMITTING' | 'SUBMITTED';
  uploadingFrom: PictureSourceName;
};

const deleteFiles = (pictures: UploadPictureEntry[]) => {
  for (const picture of pictures) void picturePicker.remove(picture).catch(() => {});
};

/** The pictures that a member has chosen and not sent yet. They live as long as the application runs. */
export class UploadImageStore {
  /** Whether the editor shows. */
  isEditing = false;
  isSubmitting = false;
  picturesToUpload: UploadPictureEntry[] = [];
  selectedImageIndex = 0;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  /** The one that is shown large. */
  get selectedIndex() {
    return Math.min(this.selectedImageIndex, this.picturesToUpload.length - 1);
  }

  get hasFacebookPicture() {
    return this.picturesToUpload.some(({uploadingFrom}) => uploadingFrom === 'FACEBOOK');
  }

  setSelectedImageIndex(index: number) {
    this.selectedImageIndex = index;
  }

  setIsEditing(isEditing: boolean) {
    this.isEditing = isEditing;
  }

  async onChooseImageFrom(source: PictureSourceName) {
    // Facebook has only one to give.
    if (source === 'FACEBOOK' && this.hasFacebookPicture) return;
    // The return from the camera or the gallery is none to the foreground.
    getAppState().setShouldBlockAppState(true);
    const picture = await pictureSources[source]();
    if (picture) this.addPicturesToUpload({sourceToUpload: picture.data, path: picture.path, state: 'SELECTED', uploadingFrom: source});
  }

  addPicturesToUpload(entry: UploadPictureEntry) {
    this.isEditing = true;
    getAlbumStoreState().setAddPictureExpended(false);
    this.picturesToUpload.push(entry);
  }

  removePictureToUploadByIndex(index: number) {
    deleteFiles(this.picturesToUpload.splice(index, 1));
    if (this.picturesToUpload.length === 0) this.resetMode();
  }

  resetMode() {
    this.isEditing = false;
    deleteFiles(this.picturesToUpload);
    this.picturesToUpload = [];
  }

  /** Sends them all at once. Those that the server didn't take stay in the editor, to be sent again. */
  async submitPicturesToUpload() {
    if (this.isSubmitting) return;
    this.setIsSubmitting(true);
    // Should the application be closed meanwhile, the next start asks the server.
    MMKVStorageAdapter.cacheCallSetTimedAlbumPictures(0, session.userID);
    const errorCodes = await this.sendAll();
    this.keepUnsent();
    this.setIsSubmitting(false);
    void getAlbumStore({userUUID: session.uuid}).getUserAlbumFromServer(session.userID);
    if (this.picturesToUpload.length > 0) {
      const isFull = errorCodes.includes('ALBUM_PICTURES_ADDED_EXCEEDS_LIMIT');
      openErrorPopUp(errorCodes[0], isFull ? 'POP_UP_IMAGE_UPLOAD_ERROR_EXCEED_LIMIT' : 'POP_UP_IMAGE_UPLOAD_ERROR');
      return;
    }
    this.resetMode();
    if (getNavigationStore().currentPage === 'picture') await getNavigationStore().toPrevPage();
  }

  /** Gives the names of the refusals. What got no answer may be in the album all the same: as many new ones tell. */
  private async sendAll() {
    const album = getAlbumStore({userUUID: session.uuid});
    const known = album.isLoaded && new Set(album.album.map(({imageID}) => imageID));
    const refusals: string[] = [];
    let left = [...this.picturesToUpload];
    const send = async () => {
      const replies = await Promise.all(left.map(this.submit));
      refusals.push(...replies.flatMap(reply => reply?.errorCode || []));
      left = left.filter((_, index) => !replies[index]?.status);
      return left.length === 0 || undefined;
    };
    const look = async () => {
      if (!known || !(await album.getUserAlbumFromServer(session.userID))) return {isAnswered: false};
      const added = album.album.filter(({imageID}) => !known.has(imageID)).length;
      const unexplained = added - this.picturesToUpload.filter(({state}) => state === 'SUBMITTED').length;
      if (unexplained !== left.length) return {isAnswered: unexplained === 0};
      for (const entry of left) this.setState(entry, 'SUBMITTED');
      return {isAnswered: true, arrived: true};
    };
    await sendOnce(send, look);
    return refusals;
  }

  private async submit(entry: UploadPictureEntry) {
    this.setState(entry, 'SUBMITTING');
    const reply = await PrivateAPIAdapter.addPicture(entry.sourceToUpload);
    this.setState(entry, reply?.status === 'OK' ? 'SUBMITTED' : 'SELECTED');
    return reply;
  }

  private keepUnsent() {
    deleteFiles(this.picturesToUpload.filter(({state}) => state === 'SUBMITTED'));
    this.picturesToUpload = this.picturesToUpload.filter(({state}) => state !== 'SUBMITTED');
  }

  private setState(entry: UploadPictureEntry, state: UploadPictureEntry['state']) {
    entry.state = state;
  }

  private setIsSubmitting(isSubmitting: boolean) {
    this.isSubmitting = isSubmitting;
  }
}

export const getUploadPictureStore = memberStore(() => new UploadImageStore());
