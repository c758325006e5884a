import {makeAutoObservable, observableShallow} from 'mobx';
import {isRecord} from '../../core/checks';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {PopupText} from '../../i18n/PopupTranslations';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getSafeViewStore} from '../frame/SafeView';
import {getGlobalStore} from '../GlobalStore';
import type {ModalType, PopUpAction, PopUpOptions, PopUpRequest} from './PopUpRequest';

export type {PopUpAction, PopUpRequest} from './PopUpRequest';

/** The queue of everything that a member must acknowledge or answer. The newest request shows. */
export class ModalModel {
  modalsOpened = new Map<string, PopUpRequest>();
  modalAskAgainDontAskValue = new Map<string, boolean>();

  constructor() {
    makeAutoObservable(this, {modalsOpened: observableShallow, getModalKey: false}, {autoBind: true});
  }

  get modalToShow(): {modalKey: string; modalType: ModalType | ''} {
    const newest = [...this.modalsOpened].at(-1);
    return newest ? {modalKey: newest[0], modalType: newest[1].modalType} : {modalKey: '', modalType: ''};
  }

  get isModalClosable() {
    return this.requestToShow?.isClosable ?? true;
  }

  get modalTitle(): PopupText {
    return this.options.title ?? '';
  }

  get modalSubtitle(): PopupText {
    return (this.modalToShow.modalType === 'ASK_AGAIN_MODAL' ? this.options.title : this.options.subtitle) ?? '';
  }

  get modalSubtitleExtraData() {
    return this.options.subtitleExtraData ?? '';
  }

  get modalHasContactUs() {
    return this.options.hasContactUs ?? false;
  }

  get modalHasClose() {
    return this.options.withClose ?? false;
  }

  get modalImage() {
    return this.options.modalImage;
  }

  get modalActionText(): PopupText {
    return this.options.actionText ?? '';
  }

  get modalActionType() {
    return this.options.modalActionType ?? '';
  }

  get modalAction() {
    return this.options.action;
  }

  get modalRejectAction() {
    return this.options.rejectAction;
  }

  get modalQuestionAcceptText(): PopupText {
    return this.options.acceptText ?? '';
  }

  get modalQuestionRejectText(): PopupText {
    return this.options.rejectText ?? '';
  }

  get modalQuestionType() {
    return this.options.modalQuestionType ?? '';
  }

  get modalQuestionAcceptAction() {
    return this.options.acceptAction;
  }

  get modalQuestionRejectAction() {
    return this.options.rejectAction;
  }

  get modalBannedTitleText() {
    return this.modalTitle;
  }

  get modalBannedSubtitleText() {
    return this.modalSubtitle;
  }

  get modalImageUrl() {
    return this.options.image ?? '';
  }

  get modalImageTime() {
    return this.options.createdOnRendered ?? '';
  }

  get modalImageUserName() {
    return this.options.getSenderName?.() ?? '';
  }

  get modalAskAgainAcceptText() {
    return this.modalQuestionAcceptText;
  }

  get modalAskAgainRejectText() {
    return this.modalQuestionRejectText;
  }

  get modalAskAgainAcceptAction() {
    return this.options.acceptAction;
  }

  get modalAskAgainRejectAction() {
    return this.options.rejectAction;
  }

  get modalAskAgainShowDontShowAgainButton() {
    return this.options.showDontShowAgainButton ?? false;
  }

  get conversationActionPeerId() {
    return this.options.peerID ?? -1;
  }

  get conversationActionPeerUUId() {
    return this.options.peerUUID ?? '';
  }

  openPopUp(request: PopUpRequest) {
    const key = this.getModalKey(request);
    // A restart ends what the popup would be about.
    if (!key || getGlobalStore().isRestarting) return;
    const isShownAgain = !this.modalsOpened.has(key) || this.modalToShow.modalKey === key;
    this.modalsOpened.set(key, request);
    if (isShownAgain) this.showNextPopUp();
  }

  closePopUp() {
    const {modalKey, modalType} = this.modalToShow;
    if (!modalKey || !this.isModalClosable) return;
    getKeyBoardStore().hideKeyboard();
    if (modalType === 'CONVERSATION_ACTION') getSafeViewStore().setSafeViewColorsOnModal('CLOSE_CONVERSATION_ACTION');
    this.modalsOpened.delete(modalKey);
    this.showNextPopUp();
  }

  /** Closes this very popup, wherever it stands in the queue. */
  closePopUpOf(modalKey: string) {
    if (this.modalToShow.modalKey === modalKey) this.closePopUp();
    else this.modalsOpened.delete(modalKey);
  }

  /** What a button does. The action comes as an argument: once this popup is closed, the store names the next one's. */
  closeAndRun(action: PopUpAction | undefined) {
    this.closePopUp();
    action?.();
  }

  /** The accept button of an ask-again popup: keeps the tick and acts first, then closes this very popup. */
  acceptAskAgain() {
    const {modalKey} = this.modalToShow;
    MMKVStorageAdapter.cacheCallSetDontOpenAskAgainModal(this.modalAskAgainDontAskValue.get(modalKey) ?? false, modalKey);
    this.modalAskAgainAcceptAction?.();
    this.closePopUpOf(modalKey);
  }

  closeLanguageAndUploadTutorial() {
    const removed = [this.modalsOpened.delete('CHANGE_LANGUAGE'), this.modalsOpened.delete('UPLOAD_TUTORIAL')];
    if (removed.includes(true)) this.showNextPopUp();
  }

  resetPopUpsInCaseBlocked() {
    if (this.modalsOpened.size === 0) return;
    this.modalsOpened.clear();
    this.showNextPopUp();
  }

  setDontAskValue(modalKey: string, value: boolean) {
    this.modalAskAgainDontAskValue.set(modalKey, value);
  }

  /** Two requests with one key are one popup. Empty for a request that can't be shown. */
  getModalKey(request: PopUpRequest): string {
    const join = (options?: {title: string; subtitle: string}) =>
      options ? `${request.modalType}_${options.title}_${options.subtitle}` : '';
    switch (request.modalType) {
      case 'CONVERSATION_ACTION': {
        const options = request.CONVERSATION_ACTION_MODAL_OPTIONS;
        return options ? `CONVERSATION_ACTION_${options.peerID}_${options.peerUUID}` : '';
      }
      case 'ASK_AGAIN_MODAL':
        return request.ASK_AGAIN_MODAL_OPTIONS ? `ASK_AGAIN_MODAL_${request.ASK_AGAIN_MODAL_OPTIONS.title}` : '';
      case 'IMAGE_MODAL':
        return request.IMAGE_MODAL_OPTIONS?.image ?? '';
      case 'UPLOAD_TUTORIAL':
      case 'CHANGE_LANGUAGE':
        return request.modalType;
      case 'BANNED_MODAL':
        return join(request.BANNED_MODAL_OPTIONS);
      case 'ACTION_MODAL':
        return join(request.ACTION_MODAL_OPTIONS);
      case 'QUESTION_MODAL':
        return join(request.QUESTION_MODAL_OPTIONS);
      case 'ERROR_MODAL':
      case 'SUCCESS_MODAL':
      case 'INFO_MODAL':
      case 'RATE_US_MODAL':
      case 'EXAMPLES_MODAL':
      case 'RESTART_MODAL':
        return join(request.GENERAL_MODAL_OPTIONS);
      default:
        return '';
    }
  }

  private get requestToShow() {
    return this.modalsOpened.get(this.modalToShow.modalKey);
  }

  /** The only record in a request. */
  private get options(): PopUpOptions {
    return Object.values(this.requestToShow ?? {}).find(isRecord) ?? {};
  }

  private showNextPopUp() {
    const {modalKey, modalType} = this.modalToShow;
    getKeyBoardStore().hideKeyboard();
    getSafeViewStore().setSafeViewColorsOnModal(modalType);
    if (modalType !== 'ASK_AGAIN_MODAL') return;
    this.modalAskAgainDontAskValue.clear();
    if (MMKVStorageAdapter.cacheCallGetOpenDontAskAgainModal(modalKey) !== true) return;
    const accept = this.modalAskAgainAcceptAction;
    this.modalsOpened.delete(modalKey);
    this.showNextPopUp();
    accept?.();
  }
}

let store: ModalModel | undefined;
export const getModalStore = () => (store ??= new ModalModel());
