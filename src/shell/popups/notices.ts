import type {PopupText} from '../../i18n/PopupTranslations';
import {getModalStore} from './ModalModel';

/** The server client has already told the member of these. */
const ERRORS_SHOWN_BEFORE = ['TRY_AGAIN_LATER', 'RECAPTCHA_FAILED_VERIFICATION', 'APPLE_SERVER_NOT_VERIFIED', 'SUSPICIOUS_USER'];

export const wasErrorShown = (errorCode = '') => ERRORS_SHOWN_BEFORE.includes(errorCode);

export const openRefusalPopUp = (subtitle: PopupText, title: PopupText = 'POP_UP_ERROR_TITLE_ALL', hasContactUs = false) =>
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs, subtitleExtraData: '', modalImage: 'ATTENTION'},
  });

/** Says that something went wrong, unless the error has been shown already. */
export const openErrorPopUp = (errorCode?: string, subtitle: PopupText = 'POP_UP_TRY_AGAIN_LATER') => {
  if (!wasErrorShown(errorCode)) openRefusalPopUp(subtitle);
};

export const openRateLimitPopUp = () => openRefusalPopUp('POP_UP_TRY_AGAIN_LATER', 'POP_UP_RATE_LIMIT_ERROR');

export const openSuccessPopUp = (title: PopupText) =>
  getModalStore().openPopUp({
    modalType: 'SUCCESS_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle: '', hasContactUs: false, subtitleExtraData: '', modalImage: 'CHECK'},
  });
