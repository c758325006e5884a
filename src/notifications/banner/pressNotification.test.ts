import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getNavigationStore} from '../../shell/navigation/Navigation';
import {getDropDownStore} from '../../shell/popups/DropDownStore';
import {getModalStore} from '../../shell/popups/ModalModel';
import {getWebViewStore} from '../../shell/popups/WebViewStore';
import {redirectIfOpenedFromTray} from '../push/chatNotifications';
import {pressNotification} from './pressNotification';

test.each([
  ['a banner', () => pressNotification({type: 'text', actionID: 7, externalURL: '', conversationID: 1, actionUUID: 'u'})],
  ['the tray', () => void redirectIfOpenedFromTray(true, 7, 1, 'u')],
])('a conversation opened from %s is not covered', (_case, open) => {
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockReturnValue(new Promise(() => {}));
  void getAlbumStoreState().openAlbum(8, 'v');
  getWebViewStore().setURL('https://example.org');
  getWebViewStore().setShouldShow(true);
  getDropDownStore().openDropDown({values: [], changeAction: () => {}});
  getModalStore().openPopUp({modalType: 'IMAGE_MODAL', isClosable: true, IMAGE_MODAL_OPTIONS: {image: 'a', createdOnRendered: ''}});
  open();
  expect(toPage.mock.calls[0]?.[0]).toBe('conversation');
  expect([
    getAlbumStoreState().isAlbumOpened,
    getWebViewStore().shouldShow,
    getDropDownStore().isDropDownOpened,
    getModalStore().modalToShow.modalType,
  ]).toEqual([false, false, false, '']);
});
