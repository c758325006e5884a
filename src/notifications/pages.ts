import {setWindowSecure} from '../platform/system/screenshots';
import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {getTabStore} from '../shell/navigation/TabModel';
import {unbuilt} from '../shell/navigation/UnbuiltPage';

export type NotificationsPages = {
  favorites: {screen?: string} | undefined;
  notification: {screen?: string} | undefined;
  general: NoParams;
  viewers: NoParams;
  matches: NoParams;
  /** Names that push messages use. */
  viewer: NoParams;
  match_accept: NoParams;
  match_reject: NoParams;
  match_request: NoParams;
};

const showMatches = () => getTabStore().setNotificationSelectedTab('matches');
const showViewers = () => getTabStore().setNotificationSelectedTab('viewers');

const matches = {edges: WHITE_EDGES, onEnter: showMatches};

export const notificationsPages: PageTable<NotificationsPages> = {
  // TODO(notifications): the favorites
  favorites: {
    screen: unbuilt({page: 'favorites', title: 'FAVORITE', leftButtons: 'profile', rightButtons: 'notificationBell', isDynamic: false}),
    edges: WHITE_EDGES,
  },
  // TODO(notifications): the notification tabs
  notification: {
    screen: unbuilt({page: 'notification', title: 'NOTIFICATION'}),
    edges: WHITE_EDGES,
    // Which of its tabs may be photographed depends on what they show.
    onEnter: () => getTabStore().handleNotificationSelectedTab(),
    onLeave: () => setWindowSecure(false),
  },
  general: {},
  viewers: {edges: WHITE_EDGES, onEnter: showViewers},
  matches,
  viewer: {onEnter: showViewers},
  match_accept: matches,
  match_reject: matches,
  match_request: matches,
};
