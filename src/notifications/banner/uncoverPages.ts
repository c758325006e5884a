import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getDropDownStore} from '../../shell/popups/DropDownStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {isTryAgainOffered} from '../../shell/popups/notices';
import {getWebViewStore} from '../../shell/popups/WebViewStore';

/** What a notification or a link leads to must not open beneath something else. */
export const uncoverPages = () => {
  getAlbumStoreState().closeAlbum();
  getDropDownStore().closeDropDown();
  getWebViewStore().setShouldShow(false);
  const popUps = getModalStore();
  while (popUps.modalToShow.modalType && popUps.isModalClosable && !isTryAgainOffered()) popUps.closePopUp();
};
