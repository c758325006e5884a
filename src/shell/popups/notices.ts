import type {PopupText} from '../../i18n/PopupTranslations';
import type {IconName} from '../../ui/icons/Icon';
import {getModalStore} from './ModalStore';
import type {PopUpAction, PopUpRequest, QuestionModalOptions} from './PopUpRequest';

/** The server client has already told the member of these. */
const ERRORS_SHOWN_BEFORE = ['TRY_AGAIN_LATER', 'RECAPTCHA_FAILED_VERIFICATION', 'APPLE_SERVER_NOT_VERIFIED', 'SUSPICIOUS_USER'];

const TOO_MANY_CALLS = 'POP_UP_RATE_LIMIT_ERROR';
const TRY_AGAIN = 'POP_UP_CONNECTION_ERROR_BUTTON';

export const wasErrorShown = (errorCode = '') => ERRORS_SHOWN_BEFORE.includes(errorCode);

export const openRefusalPopUp = (subtitle: PopupText, title: PopupText = 'POP_UP_ERROR_TITLE_ALL', hasContactUs = false) =>
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs, subtitleExtraData: '', modalImage: 'ATTENTION'},
  });

/** Says that something went wrong, unless the error has been shown already or the member is reading of too many calls. */
export const openErrorPopUp = (errorCode?: string, subtitle: PopupText = 'POP_UP_TRY_AGAIN_LATER') => {
  if (!wasErrorShown(errorCode) && !getModalStore().modalToShow.modalKey.includes(TOO_MANY_CALLS)) openRefusalPopUp(subtitle);
};

/** For what would be lost and can't be typed again. Its one popup serves all that fail before the member answers. */
export const offerToTryAgain = (action: PopUpAction, subtitle: PopupText = 'POP_UP_TRY_AGAIN_LATER') => {
  const {modalsOpened, getModalKey, openPopUp} = getModalStore();
  const getRequest = (tryAgain: PopUpAction): PopUpRequest => ({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      title: 'POP_UP_ERROR_TITLE_ALL',
      subtitle,
      actionText: TRY_AGAIN,
      action: tryAgain,
      withClose: true,
      hasContactUs: false,
      modalActionType: 'ACTION',
      modalImage: 'ATTENTION',
    },
  });
  const open = modalsOpened.get(getModalKey(getRequest(action)));
  const earlier = open?.modalType === 'ACTION_MODAL' ? open.ACTION_MODAL_OPTIONS.action : undefined;
  openPopUp(
    getRequest(() => {
      earlier?.();
      action();
    }),
  );
};

/** Closing it gives up what couldn't be sent. */
export const isTryAgainOffered = () => getModalStore().modalActionText === TRY_AGAIN;

export const openRateLimitPopUp = () => openRefusalPopUp('POP_UP_TRY_AGAIN_LATER', TOO_MANY_CALLS);

export const openSuccessPopUp = (title: PopupText, subtitle: PopupText = '') =>
  getModalStore().openPopUp({
    modalType: 'SUCCESS_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs: false, subtitleExtraData: '', modalImage: 'CHECK'},
  });

type Question = {
  title: PopupText;
  subtitle?: PopupText;
  image: IconName;
  kind?: QuestionModalOptions['modalQuestionType'];
  yes?: PopupText;
  no?: PopupText;
  onYes: PopUpAction;
  onNo?: PopUpAction;
  /** The upper button stands out. Where consent loses something it is the lower one, unless this says otherwise. */
  isYesFirst?: boolean;
};

export const askYesOrNo = ({
  title,
  subtitle = '',
  image,
  kind = 'WARN',
  yes = 'POP_UP_YES',
  no = 'POP_UP_NO',
  onYes,
  onNo,
  isYesFirst = false,
}: Question) => {
  const [first, second] = isYesFirst
    ? [
        {text: yes, action: onYes},
        {text: no, action: onNo},
      ]
    : [
        {text: no, action: onNo},
        {text: yes, action: onYes},
      ];
  getModalStore().openPopUp({
    modalType: 'QUESTION_MODAL',
    isClosable: true,
    QUESTION_MODAL_OPTIONS: {
      title,
      subtitle,
      modalImage: image,
      modalQuestionType: kind,
      hasContactUs: false,
      acceptText: first.text,
      acceptAction: first.action,
      rejectText: second.text,
      rejectAction: second.action,
    },
  });
};
