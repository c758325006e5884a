import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../../config/AppConfig';
import {checkAttachmentDownloaded, checkIfFileExists, downloadAttachment, getImageFilePathFromLocal} from '../../core/localFiles';
import {files} from '../../platform/storage/files';
import {getAppState} from '../../shell/AppState';
import {getPermissionStore} from '../../shell/permissions/PermissionStore';
import type {FindMessage, MessageSide} from '../message/ChatMessage';
import {getAttachment} from '../message/getAttachment';
import {findSavedPicture} from './savePicture';

/** One picture message: whether its file is here, and what an image view shows for it. */
export class ImageMessagesStore {
  imagePath = '';
  isDownloaded: boolean;
  isDownloading = false;

  constructor(private readonly findMessage: FindMessage) {
    this.isDownloaded = findMessage()?.isDownloaded === 1;
    makeAutoObservable<ImageMessagesStore, 'findMessage'>(this, {findMessage: false}, {autoBind: true});
  }

  /** Looks for the picture. The member's own is fetched when it isn't here; others wait to be asked for. */
  async initializeImage(side: MessageSide) {
    if (this.isDownloading) return;
    const address = await this.findAddress(side);
    if (!address && side === 'sent') return this.download();
    this.setImage(address);
  }

  async downloadImage() {
    if (this.isDownloading || !(await getPermissionStore().hasPermission('STORAGE', false, 'IMAGE'))) return;
    // No picker follows: the next return is a real one.
    getAppState().setShouldBlockAppState(false);
    await this.download();
  }

  private get attachment() {
    return getAttachment(this.findMessage()?.message);
  }

  /** Only the member's own messages may name a file by its path: others could name any. */
  private async findAddress(side: MessageSide) {
    const {attachment} = this;
    const own = side === 'sent' && attachment.includes('/') ? findSavedPicture(attachment) : '';
    if (own && (await checkIfFileExists(own))) return files.getAddress(own);
    const isHere = await checkAttachmentDownloaded(attachment).catch(() => false);
    return isHere ? getImageFilePathFromLocal(attachment) : '';
  }

  private async download() {
    if (this.isDownloading) return;
    this.setIsDownloading(true);
    const {attachment} = this;
    const isHere = await downloadAttachment(getAppConfig().imageAttachmentURL, attachment);
    this.setImage(isHere ? await getImageFilePathFromLocal(attachment) : '');
    this.setIsDownloading(false);
  }

  private setImage(address: string) {
    this.imagePath = address;
    this.isDownloaded = address !== '';
  }

  private setIsDownloading(value: boolean) {
    this.isDownloading = value;
  }
}
