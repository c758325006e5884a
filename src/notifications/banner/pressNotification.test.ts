import {session} from '../../core/session';
import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {registerPages} from '../../shell/navigation/pageTable';
import {getDropDownStore} from '../../shell/popups/DropDownStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {askYesOrNo, offerToTryAgain} from '../../shell/popups/notices';
import {getWebViewStore} from '../../shell/popups/WebViewStore';
import {messageNotification, redirectIfOpenedFromTray} from '../push/chatNotifications';
import {getParsedNotification} from '../push/PushNotificationRecord';
import {getNotificationAlertStore} from './NotificationAlertStore';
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
  const answer = jest.fn();
  askYesOrNo({title: 'POP_UP_SET_PREFERENCES', image: 'SAVE', onYes: answer, onNo: answer});
  getModalStore().openPopUp({modalType: 'IMAGE_MODAL', isClosable: true, IMAGE_MODAL_OPTIONS: {image: 'a', createdOnRendered: ''}});
  open();
  expect(toPage.mock.calls[0]?.[0]).toBe('conversation');
  expect([
    getAlbumStoreState().isAlbumOpened,
    getWebViewStore().shouldShow,
    getDropDownStore().isDropDownOpened,
    getModalStore().modalToShow.modalType,
  ]).toEqual([false, false, false, '']);
  expect(answer).not.toHaveBeenCalled();
});

test('what could not be sent is still offered again when the tray has opened a conversation', () => {
  jest.spyOn(getNavigationStore(), 'toPage').mockReturnValue(new Promise(() => {}));
  const sendAgain = jest.fn();
  offerToTryAgain(sendAgain);
  askYesOrNo({title: 'POP_UP_SET_PREFERENCES', image: 'SAVE', onYes: () => {}});
  void redirectIfOpenedFromTray(true, 7, 1, 'u');
  getModalStore().modalAction?.();
  expect([getModalStore().modalsOpened.size, sendAgain.mock.calls.length]).toEqual([1, 1]);
});

test('no type opens the page of that name: a message leads to its conversation, an event nowhere', async () => {
  registerPages({deactivate: {}} as never);
  session.setMember({userID: 1, uuid: 'me', gender: 'm'});
  jest.spyOn(getPersonalStore(), 'isInSocial', 'get').mockReturnValue(true);
  const toPage = jest.spyOn(getNavigationStore(), 'toPage').mockResolvedValue();
  const banner = jest.spyOn(getNotificationAlertStore(), 'showAlert').mockReturnValue();
  const push = getParsedNotification({type: 'deactivate', senderID: '7', messageID: '9', conversationID: '3', senderUUID: 'u'}, 0);
  if (push) await messageNotification(push);
  banner.mock.calls[0]?.[0].onTapped();
  pressNotification({type: 'deactivate', actionID: 7, externalURL: '', conversationID: 3, actionUUID: 'u'});
  expect(toPage.mock.calls).toEqual([['conversation', {userID: 7, conversationID: 3, userUUID: 'u'}]]);
});
