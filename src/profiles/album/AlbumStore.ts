import {makeAutoObservable, observable, observableRef, runInAction} from 'mobx';
import {getAppConfig} from '../../config/AppConfig';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {isDefinedString} from '../../core/checks';
import {memberStoreByKey} from '../../core/memberStores';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getTimeBasedFunctionsStore} from '../../core/TimeBasedFunctionsStore';
import {files} from '../../platform/storage/files';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getPeerStore} from '../peers/PeerStore';
import {type AlbumPictureEntry, fromPhone, fromServer, newestFirst, type UserImageItem} from './AlbumPictureEntry';
import {checkAndDownloadImage} from './pictureFiles';

const isActive = ({status}: AlbumPictureEntry) => status === 'active';

/** One member's pictures. */
export class AlbumStore {
  /** In the order they came. Replaced whole at every change. */
  album: AlbumPictureEntry[] = [];
  /** False until a first answer. */
  imagesReady = false;
  relationshipStatusReady = false;
  /** The picture's path on the server → what an image view shows for its copy on this phone. */
  fullPictureImageAlbum = observable.map<string, string>();
  private ownerID = 0;
  /** The pictures are known, from the phone or the server. */
  isLoaded = false;
  private loading: Promise<void> | undefined;
  /** The server's earlier answers still have these. */
  private readonly deletedIDs = new Set<number>();

  constructor(readonly userUUID: string) {
    makeAutoObservable<AlbumStore, 'loading' | 'deletedIDs'>(
      this,
      {userUUID: false, album: observableRef, loading: false, deletedIDs: false},
      {autoBind: true},
    );
  }

  get isOwn() {
    return isDefinedString(this.userUUID) && this.userUUID === session.uuid;
  }

  /**
   * Read at every drawing, so that no kept copy outlives a refusal. One peer's consent never opens another's album.
   * A block on either side suspends it, and so does the owner's absence.
   */
  get isClear() {
    if (this.isOwn) return true;
    const {matchStatus, isPeerActive, getIsChannelBlocked, peerProfile} = getPeerStore(this.ownerID);
    return matchStatus === 'relation_accept' && isPeerActive && !getIsChannelBlocked && peerProfile.basic_info.uuid === this.userUUID;
  }

  /** What may be shown, newest first. Only the owner sees pictures that aren't approved. */
  get userImages(): UserImageItem[] {
    const shown = this.album.filter(entry => isActive(entry) && (this.isOwn || entry.isAccepted === 'Y'));
    return newestFirst(
      shown.map(entry => ({
        imageURL: this.getURLToUse(entry),
        imageURLUnblurred: entry.url,
        imageID: entry.imageID,
        dateUploaded: entry.dateUploaded,
        isAccepted: entry.isAccepted,
      })),
    ).filter(({imageURL}) => imageURL !== 'none');
  }

  get userHasAnApprovedImage() {
    return this.album.some(entry => isActive(entry) && entry.isAccepted === 'Y');
  }

  getUserAlbumStatus() {
    const count = (review: string) => this.album.filter(entry => isActive(entry) && entry.isAccepted === review).length;
    const hasPictureAndPending = count('P');
    const hasPictureAndApproved = count('Y');
    const hasPictureAndRejected = count('N');
    const pictureStatus =
      (hasPictureAndApproved && 'APPROVED') || (hasPictureAndPending && 'PENDING') || (hasPictureAndRejected && 'REJECTED') || 'NONE';
    return {pictureStatus, hasPictureAndPending, hasPictureAndApproved, hasPictureAndRejected};
  }

  /** Whether the owner shows the pictures to this member. Asked before the album, so that only one of the two copies is fetched. */
  async setAlbumRelation(userID: number) {
    if (!isDefinedString(this.userUUID)) return;
    this.setOwner(userID);
    const peer = getPeerStore(userID);
    if (userID === session.userID || (this.relationshipStatusReady && peer.alreadyGotFromServer)) return;
    if (!isDefinedString(peer.peerProfile.basic_info.uuid)) peer.setUUID(this.userUUID);
    const status = await peer.getPeerMatchStatus();
    // No answer takes nothing back that is known.
    if (!isDefinedString(status)) return;
    if (!isDefinedString(peer.matchStatus)) peer.updateLocalStatus(status);
    runInAction(() => {
      this.relationshipStatusReady = true;
    });
  }

  /** From the phone, and from the server when it is time to. */
  async getUserImages(userID: number) {
    if (!isDefinedString(this.userUUID)) return;
    this.setOwner(userID);
    this.loading ??= this.load(userID).finally(() => {
      this.loading = undefined;
    });
    await this.loading;
  }

  /** Whether the server answered. */
  async getUserAlbumFromServer(userID: number) {
    this.setOwner(userID);
    const reply = await (this.isOwn ? PrivateAPIAdapter.getPersonalAlbum() : PrivateAPIAdapter.getPeerAlbum(this.userUUID));
    // Without an answer the pictures stay.
    const pictures = reply?.data?.pictures;
    const isAnswered = reply?.status === 'OK' && Array.isArray(pictures);
    if (isAnswered) {
      this.setAlbum(fromServer(pictures).map(entry => (this.deletedIDs.has(entry.imageID) ? {...entry, status: 'inactive'} : entry)));
      MMKVStorageAdapter.cacheCallSetUserAlbum(userID, this.album);
    }
    this.setImagesReady();
    return isAnswered;
  }

  async deleteImage(userID: number, imageID: number) {
    if (!this.album.some(entry => entry.imageID === imageID)) return;
    this.deletedIDs.add(imageID);
    this.setPictureStatus(imageID, 'inactive');
    // Should the application be closed meanwhile, the next start asks the server.
    MMKVStorageAdapter.cacheCallSetTimedAlbumPictures(0, userID);
    const reply = await PrivateAPIAdapter.deletePicture(imageID);
    if (reply?.status !== 'OK') {
      // Others still see it, so its owner does too.
      this.deletedIDs.delete(imageID);
      this.setPictureStatus(imageID, 'active');
      openErrorPopUp(reply?.errorCode);
    }
    MMKVStorageAdapter.cacheCallSetUserAlbum(userID, this.album);
  }

  /** Brings a picture to this phone and shows it. One that fails is tried again when it is next asked for. */
  async getCurrentImageToShow(picturePath: string) {
    const found = await checkAndDownloadImage(picturePath);
    if (found === 'ERROR') return;
    const address = await files.getAddress(found.URLToUse);
    runInAction(() => this.fullPictureImageAlbum.set(picturePath, address));
  }

  /** The copy to draw. Until a clear picture is here its blurred one stays, never the reverse. */
  getPictureOnPhone(picturePath: string): string | undefined {
    const blurred = this.album.find(({url}) => url === picturePath)?.urlBlurred ?? '';
    return this.fullPictureImageAlbum.get(picturePath) ?? this.fullPictureImageAlbum.get(blurred);
  }

  /** The newest approved picture as a file, for a banner. */
  async getLastImageByUserID(userID: number) {
    await this.setAlbumRelation(userID);
    await this.getUserImages(userID);
    const newest = newestFirst(this.album.filter(entry => isActive(entry) && entry.isAccepted === 'Y'))[0];
    return newest ? checkAndDownloadImage(this.getURLToUse(newest)) : 'ERROR';
  }

  private getURLToUse({url, urlBlurred}: AlbumPictureEntry) {
    return this.isClear ? url : urlBlurred;
  }

  private async load(userID: number) {
    if (!this.isLoaded) {
      const kept = MMKVStorageAdapter.cacheCallGetUserAlbums<AlbumPictureEntry>(userID);
      if (!Array.isArray(kept)) {
        await this.getUserAlbumFromServer(userID);
        if (this.isLoaded) this.claimRefresh(userID);
        return;
      }
      this.setAlbum(fromPhone(kept));
      this.setImagesReady();
    }
    if (this.claimRefresh(userID)) await this.getUserAlbumFromServer(userID);
  }

  /** True when it is time to ask the server; the next time is then moved on. Where there is no picture yet, the first one may come at any moment. */
  private claimRefresh(userID: number) {
    return (
      getTimeBasedFunctionsStore().checkIfShouldCallFunction(
        () => MMKVStorageAdapter.cacheCallGetTimedAlbumPictures(userID),
        time => MMKVStorageAdapter.cacheCallSetTimedAlbumPictures(time, userID),
        getAppConfig().isProduction && this.userHasAnApprovedImage ? 'HOURS' : 'MINUTES',
      ) === 'SHOULD_CALL_FROM_SERVER'
    );
  }

  private setOwner(userID: number) {
    this.ownerID = userID;
  }

  private setImagesReady() {
    this.imagesReady = true;
  }

  private setAlbum(entries: AlbumPictureEntry[]) {
    this.album = entries;
    this.isLoaded = true;
  }

  private setPictureStatus(imageID: number, status: string) {
    this.album = this.album.map(entry => (entry.imageID === imageID ? {...entry, status} : entry));
  }
}

const getStoreOfUUID = memberStoreByKey((userUUID: string) => new AlbumStore(userUUID));
export const getAlbumStore = ({userUUID}: {userUUID: string}) => getStoreOfUUID(userUUID);
