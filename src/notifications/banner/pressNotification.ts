import {AppUtilities} from '../../core/AppUtilities';
import {isDefinedString} from '../../core/checks';
import {isSameID, toID} from '../../core/ids';
import {session} from '../../core/session';
import {getGlobalStore} from '../../shell/GlobalStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getTabStore} from '../../shell/navigation/TabStore';
import type {NotificationTab} from '../../shell/navigation/tabs';
import {getWebViewStore} from '../../shell/popups/WebViewStore';
import {getNotificationStore} from '../unseen/NotificationStore';
import {uncoverPages} from './uncoverPages';

type Tap = {type: string; actionID: number | string; externalURL: string; conversationID: number | string; actionUUID: string};

const openConversation = ({actionID, conversationID, actionUUID}: Tap) => {
  const {currentPage, toPage} = getNavigationStore();
  if (currentPage === 'conversation' && isSameID(getGlobalStore().conversationPeerID, actionID)) return;
  void toPage('conversation', {userID: toID(actionID), conversationID: toID(conversationID) || -1, userUUID: actionUUID});
};

const openNotifications = (tab: NotificationTab) => {
  getTabStore().setNotificationSelectedTab(tab);
  getNavigationStore().navigate('notification', {screen: tab});
  void getNotificationStore().setNotificationsSeen(tab);
};

/** The address is checked there. */
export const openWebPage = (address: string) => {
  if (!isDefinedString(address)) return;
  getWebViewStore().setURL(address);
  getWebViewStore().setShouldShow(true);
};

const openPage = (page: 'personal' | 'description' | 'match_accept' | 'match_reject' | 'match_request') => () =>
  void getNavigationStore().toPage(page);

/** Where a tap leads, by what the notification is about. Any other type, which anybody may have written, leads nowhere. */
const targets: Record<string, (tap: Tap) => void> = {
  text: openConversation,
  sticker: openConversation,
  halvobe_message: openConversation,
  voice: openConversation,
  message: openConversation,
  picture: tap => (isSameID(tap.actionID, session.userID) ? void getNavigationStore().toPage('picture') : openConversation(tap)),
  viewer: ({actionID, actionUUID}) => void getNavigationStore().toPage('profile', {userID: toID(actionID), userUUID: actionUUID}),
  halvira_message: ({externalURL}) => openWebPage(externalURL),
  review: () => void AppUtilities.openStore(),
  favorite: () => openNotifications('general'),
  otp: () => openNotifications('general'),
  notification: () => openNotifications('matches'),
  personal: openPage('personal'),
  description: openPage('description'),
  peerDescription: openPage('description'),
  match_accept: openPage('match_accept'),
  match_reject: openPage('match_reject'),
  match_request: openPage('match_request'),
};

export const pressNotification = (tap: Tap) => {
  try {
    uncoverPages();
    if (Object.hasOwn(targets, tap.type)) targets[tap.type]?.(tap);
  } catch {
    // The notification was only a shortcut: the page is reached by hand.
  }
};
