import {type NoParams, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';
import {getTabStore} from '../shell/navigation/TabStore';
import {type NotificationTab} from '../shell/navigation/tabs';
import {Favorites} from './favorites/Favorites';
import {getFavoritesStore} from './favorites/FavoritesStore';
import {GeneralNotificationsTab} from './general/GeneralNotificationsTab';
import {getMatchStore} from './reveals/MatchStore';
import {RevealsTab} from './reveals/RevealsTab';
import {NotificationTabs} from './screen/NotificationTabs';
import {getNotificationStore} from './unseen/NotificationStore';
import {ViewersTab} from './visitors/ViewersTab';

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

/** Their tabs say that there is something new, not how much. */
const countUnseen = (tab: NotificationTab) => () => Number(getNotificationStore().isUnseen(tab));

const showMatches = () => getTabStore().setNotificationSelectedTab('matches');
const showViewers = () => getTabStore().setNotificationSelectedTab('viewers');

/** A new one moves the others. */
const getRequests = () => getMatchStore().orderedEntries.map(({userID}) => userID);

const matches = {edges: WHITE_EDGES, isPrivate: true, onEnter: showMatches} as const;

export const notificationsPages: PageTable<NotificationsPages> = {
  favorites: {
    screen: () => Favorites,
    edges: WHITE_EDGES,
    getTarget: () => getFavoritesStore().orderedFavorites.map(({favoriteID}) => favoriteID),
  },
  notification: {screen: () => NotificationTabs, edges: WHITE_EDGES},
  general: {screen: () => GeneralNotificationsTab, countUnread: countUnseen('general')},
  viewers: {screen: () => ViewersTab, edges: WHITE_EDGES, isPrivate: true, onEnter: showViewers, countUnread: countUnseen('viewers')},
  matches: {...matches, screen: () => RevealsTab, countUnread: countUnseen('matches'), getTarget: getRequests},
  viewer: {onEnter: showViewers},
  match_accept: matches,
  match_reject: matches,
  match_request: matches,
};
