import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getDropDownStore} from '../../shell/popups/DropDownStore';
import {getWebViewStore} from '../../shell/popups/WebViewStore';

/** What a notification leads to must not open beneath something else. */
export const uncoverPages = () => {
  getAlbumStoreState().closeAlbum();
  getDropDownStore().closeDropDown();
  getWebViewStore().setShouldShow(false);
};
