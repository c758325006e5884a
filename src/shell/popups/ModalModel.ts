import {makeAutoObservable, observableRef, observableShallow} from 'mobx';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import type {PopupText} from '../../i18n/PopupTranslations';
import type {IconName} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {getSafeViewStore} from '../frame/SafeView';
import {getGlobalStore} from '../GlobalStore';
import type {
  ActionModalOptions,
  AskAgainModalOptions,
  ImageModalOptions,
  ModalType,
  PopUpAction,
  PopUpRequest,
  QuestionModalOptions,
} from './PopUpRequest';

export type {PopUpAction, PopUpRequest} from './PopUpRequest';

const hasOptions = (request: PopUpRequest): request is Exclude<PopUpRequest, {modalType: 'UPLOAD_TUTORIAL' | 'CHANGE_LANGUAGE'}> =>
  request.modalType !== 'UPLOAD_TUTORIAL' && request.modalType !== 'CHANGE_LANGUAGE';

/** The queue of everything that a member must acknowledge or answer. The newest request shows. */
export class ModalModel {
  modalsOpened = new Map<string, PopUpRequest>();
  isModalClosable = false;

  modalTitle: PopupText = '';
  modalSubtitle: PopupText = '';
  modalSubtitleExtraData = '';
  modalHasContactUs = false;
  modalHasClose = false;
  modalImage: IconName | undefined = undefined;
  modalActionText: PopupText = '';
  modalActionType: ActionModalOptions['modalActionType'] | '' = '';
  modalAction: PopUpAction | undefined = undefined;
  modalRejectAction: PopUpAction | undefined = undefined;

  modalQuestionAcceptText: PopupText = '';
  modalQuestionRejectText: PopupText = '';
  modalQuestionType: QuestionModalOptions['modalQuestionType'] | '' = '';
  modalQuestionAcceptAction: PopUpAction | undefined = undefined;
  modalQuestionRejectAction: PopUpAction | undefined = undefined;

  modalBannedTitleText: PopupText = '';
  modalBannedSubtitleText: PopupText = '';

  modalImageUrl = '';
  modalImageTime = '';
  private getImageSenderName: ImageModalOptions['getSenderName'] = undefined;

  modalAskAgainAcceptText: PopupText = '';
  modalAskAgainRejectText: PopupText = '';
  modalAskAgainAcceptAction: PopUpAction | undefined = undefined;
  modalAskAgainRejectAction: PopUpAction | undefined = undefined;
  modalAskAgainShowDontShowAgainButton = true;
  modalAskAgainDontAskValue = new Map<string, boolean>();

  conversationActionPeerId = -1;
  conversationActionPeerUUId = '';

  constructor() {
    makeAutoObservable<ModalModel, 'getImageSenderName'>(
      this,
      {
        modalsOpened: observableShallow,
        modalAction: observableRef,
        modalRejectAction: observableRef,
        modalQuestionAcceptAction: observableRef,
        modalQuestionRejectAction: observableRef,
        modalAskAgainAcceptAction: observableRef,
        modalAskAgainRejectAction: observableRef,
        getImageSenderName: observableRef,
        getModalKey: false,
      },
      {autoBind: true},
    );
  }

  get modalToShow(): {modalKey: string; modalType: ModalType | ''} {
    const newest = [...this.modalsOpened].at(-1);
    return newest ? {modalKey: newest[0], modalType: newest[1].modalType} : {modalKey: '', modalType: ''};
  }

  get modalImageUserName() {
    return this.getImageSenderName?.() ?? '';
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

  /** What a button does. The action comes as an argument: closing copies the next popup's actions over the stored ones. */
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

  private showNextPopUp() {
    const {modalKey, modalType} = this.modalToShow;
    const request = this.modalsOpened.get(modalKey);
    getKeyBoardStore().hideKeyboard();
    getSafeViewStore().setSafeViewColorsOnModal(modalType);
    this.isModalClosable = request?.isClosable ?? true;
    if (request) this.copyOptions(request, modalKey);
  }

  private copyOptions(request: PopUpRequest, modalKey: string) {
    if (!hasOptions(request)) return;
    if (request.modalType === 'ASK_AGAIN_MODAL') {
      this.askAgain(request.ASK_AGAIN_MODAL_OPTIONS, modalKey);
      return;
    }
    if (request.modalType === 'IMAGE_MODAL') {
      const {image, createdOnRendered, getSenderName} = request.IMAGE_MODAL_OPTIONS;
      this.modalImageUrl = image;
      this.modalImageTime = createdOnRendered;
      this.getImageSenderName = getSenderName;
      return;
    }
    this.modalAskAgainShowDontShowAgainButton = false;
    if (request.modalType === 'CONVERSATION_ACTION') {
      this.conversationActionPeerId = request.CONVERSATION_ACTION_MODAL_OPTIONS.peerID;
      this.conversationActionPeerUUId = request.CONVERSATION_ACTION_MODAL_OPTIONS.peerUUID;
    } else if (request.modalType === 'BANNED_MODAL') {
      this.modalBannedTitleText = request.BANNED_MODAL_OPTIONS.title;
      this.modalBannedSubtitleText = request.BANNED_MODAL_OPTIONS.subtitle;
      this.modalImage = request.BANNED_MODAL_OPTIONS.modalImage;
    } else if (request.modalType === 'ACTION_MODAL') {
      const options = request.ACTION_MODAL_OPTIONS;
      this.copyTexts(options);
      this.modalHasClose = options.withClose;
      this.modalActionText = options.actionText;
      this.modalActionType = options.modalActionType;
      this.modalAction = options.action;
      this.modalRejectAction = options.rejectAction;
    } else if (request.modalType === 'QUESTION_MODAL') {
      const options = request.QUESTION_MODAL_OPTIONS;
      this.copyTexts(options);
      this.modalQuestionAcceptText = options.acceptText;
      this.modalQuestionRejectText = options.rejectText;
      this.modalQuestionAcceptAction = options.acceptAction;
      this.modalQuestionRejectAction = options.rejectAction;
      this.modalQuestionType = options.modalQuestionType;
    } else {
      this.copyTexts(request.GENERAL_MODAL_OPTIONS);
      this.modalSubtitleExtraData = request.GENERAL_MODAL_OPTIONS.subtitleExtraData ?? '';
    }
  }

  private copyTexts(options: {title: PopupText; subtitle: PopupText; hasContactUs: boolean; modalImage?: IconName}) {
    this.modalTitle = options.title;
    this.modalSubtitle = options.subtitle;
    this.modalHasContactUs = options.hasContactUs;
    this.modalImage = options.modalImage;
  }

  private askAgain(options: AskAgainModalOptions, modalKey: string) {
    this.modalAskAgainDontAskValue.clear();
    if (MMKVStorageAdapter.cacheCallGetOpenDontAskAgainModal(modalKey) === true) {
      this.modalsOpened.delete(modalKey);
      this.showNextPopUp();
      options.acceptAction?.();
      return;
    }
    this.modalSubtitle = options.title;
    this.modalAskAgainAcceptText = options.acceptText;
    this.modalAskAgainRejectText = options.rejectText;
    this.modalAskAgainAcceptAction = options.acceptAction;
    this.modalAskAgainRejectAction = options.rejectAction;
    this.modalAskAgainShowDontShowAgainButton = options.showDontShowAgainButton;
    this.modalImage = options.modalImage;
  }
}

let store: ModalModel | undefined;
export const getModalStore = () => (store ??= new ModalModel());
