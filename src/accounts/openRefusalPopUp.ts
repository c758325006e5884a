import {getModalStore} from '../shell/popups/ModalModel';

/** Both are keys of the popup texts, or finished texts. */
export const openRefusalPopUp = (subtitle: string, title = 'POP_UP_ERROR_TITLE_ALL') =>
  getModalStore().openPopUp({
    modalType: 'ERROR_MODAL',
    isClosable: true,
    GENERAL_MODAL_OPTIONS: {title, subtitle, hasContactUs: false, subtitleExtraData: '', modalImage: 'ATTENTION'},
  });
