import type {PopupText} from '../../i18n/PopupTranslations';
import type {IconName} from '../../ui/icons/Icon';

export type PopUpAction = () => unknown;

type GeneralModalOptions = {
  title: PopupText;
  subtitle: PopupText;
  subtitleExtraData?: string;
  hasContactUs: boolean;
  modalImage?: IconName;
};

type BannedModalOptions = {title: PopupText; subtitle: PopupText; modalImage?: IconName};

type ActionModalOptions = {
  title: PopupText;
  subtitle: PopupText;
  actionText: PopupText;
  action?: PopUpAction;
  /** The other answer, where two are offered. */
  rejectAction?: PopUpAction;
  withClose: boolean;
  hasContactUs: boolean;
  modalActionType: 'ACTION' | 'HALVIRAS_BUSY' | 'PREFERENCES_NOT_SAVED';
  modalImage?: IconName;
};

export type QuestionModalOptions = {
  title: PopupText;
  subtitle: PopupText;
  acceptText: PopupText;
  rejectText: PopupText;
  acceptAction?: PopUpAction;
  rejectAction?: PopUpAction;
  modalQuestionType: 'WARN' | 'LONG' | 'SAVE' | 'SEARCH_EMPTY';
  hasContactUs: boolean;
  subtitleExtraData?: string;
  modalImage?: IconName;
};

type AskAgainModalOptions = {
  title: PopupText;
  acceptText: PopupText;
  rejectText: PopupText;
  acceptAction?: PopUpAction;
  rejectAction?: PopUpAction;
  showDontShowAgainButton: boolean;
  modalImage?: IconName;
};

type ImageModalOptions = {
  image: string;
  createdOnRendered: string;
  /** Read while the picture is shown: the sender's profile may arrive late. */
  getSenderName?: () => string | undefined;
};

type ConversationActionModalOptions = {peerID: number; peerUUID: string};

/** What the options of any request may hold. */
export type PopUpOptions = Partial<
  GeneralModalOptions &
    BannedModalOptions &
    ActionModalOptions &
    QuestionModalOptions &
    AskAgainModalOptions &
    ImageModalOptions &
    ConversationActionModalOptions
>;

type GeneralModalType = 'ERROR_MODAL' | 'SUCCESS_MODAL' | 'INFO_MODAL' | 'RATE_US_MODAL' | 'EXAMPLES_MODAL' | 'RESTART_MODAL';

export type PopUpRequest = {isClosable: boolean} & (
  | {modalType: GeneralModalType; GENERAL_MODAL_OPTIONS: GeneralModalOptions}
  | {modalType: 'BANNED_MODAL'; BANNED_MODAL_OPTIONS: BannedModalOptions}
  | {modalType: 'ACTION_MODAL'; ACTION_MODAL_OPTIONS: ActionModalOptions}
  | {modalType: 'QUESTION_MODAL'; QUESTION_MODAL_OPTIONS: QuestionModalOptions}
  | {modalType: 'ASK_AGAIN_MODAL'; ASK_AGAIN_MODAL_OPTIONS: AskAgainModalOptions}
  | {modalType: 'IMAGE_MODAL'; IMAGE_MODAL_OPTIONS: ImageModalOptions}
  | {modalType: 'CONVERSATION_ACTION'; CONVERSATION_ACTION_MODAL_OPTIONS: ConversationActionModalOptions}
  | {modalType: 'UPLOAD_TUTORIAL' | 'CHANGE_LANGUAGE'}
);

export type ModalType = PopUpRequest['modalType'];
