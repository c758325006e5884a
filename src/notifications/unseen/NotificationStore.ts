import {makeAutoObservable} from 'mobx';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {memberStore} from '../../core/memberStores';
import {session} from '../../core/session';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {isNotificationTab, type NotificationTab} from '../../shell/navigation/tabs';
import {getGeneralNotificationStore} from '../general/GeneralNotificationStore';
import {getMatchStore} from '../reveals/MatchStore';
import {getViewerStore} from '../visitors/ViewerStore';

/** Everything else stands among the general notifications. */
const tabsByType: Record<string, NotificationTab> = {
  profile_visit: 'viewers',
  relation_request: 'matches',
  peer_relation_reject: 'matches',
  user_reject_relation: 'matches',
  user_accept_relation: 'matches',
  peer_relation_accept: 'matches',
};

const getTab = (type: string) => (Object.hasOwn(tabsByType, type) && tabsByType[type]) || 'general';

const flags = {
  general: 'unseenNotificationsGeneral',
  matches: 'unseenNotificationsMatches',
  viewers: 'unseenNotificationsVisitors',
} as const satisfies Record<NotificationTab, keyof NotificationStore>;

const refreshes: [NotificationTab, () => Promise<void>][] = [
  ['general', () => getGeneralNotificationStore().refreshNewest()],
  ['matches', () => getMatchStore().refreshNewest()],
  ['viewers', () => getViewerStore().refreshNewest()],
];

/** What the member hasn't looked at yet: the marks on the bell and on the tabs behind it. */
export class NotificationStore {
  unseenNotifications = false;
  unseenNotificationsVisitors = false;
  unseenNotificationsMatches = false;
  unseenNotificationsGeneral = false;

  constructor() {
    makeAutoObservable(this, {isUnseen: false}, {autoBind: true});
  }

  isUnseen(tab: string) {
    return isNotificationTab(tab) && this[flags[tab]];
  }

  /** Also brings the lists with something new up to date, but for one that the caller sees to. */
  async checkIfHasUnseenNotifications(caredFor?: NotificationTab) {
    const {number} = session;
    const reply = await PrivateAPIAdapter.hasUnSeenNotificationsNew();
    // Without an answer nothing is known; a refusal says that there is nothing new.
    if (!reply?.status || session.number !== number) return;
    const notifications = reply.data?.notifications;
    const tabs = new Set(Array.isArray(notifications) ? notifications.map(each => getTab(each?.type)) : []);
    this.setUnseen(tabs);
    const stale = refreshes.filter(([tab]) => tabs.has(tab) && tab !== caredFor);
    await Promise.all(stale.map(([, refresh]) => attempt('checkIfHasUnseenNotifications', refresh)));
    const {currentPage} = getNavigationStore();
    if (isNotificationTab(currentPage)) this.shouldSetSeen(currentPage);
  }

  shouldSetSeen(tab: NotificationTab) {
    if (this.isUnseen(tab)) void this.setNotificationsSeen(tab);
  }

  /** The server takes all tabs for seen. Here the others keep their marks until it is asked again. */
  async setNotificationsSeen(tab: NotificationTab) {
    await PrivateAPIAdapter.setAllNotificationsAsSeen();
    this.clear(tab);
  }

  clear(tab: NotificationTab) {
    this[flags[tab]] = false;
    if (!Object.values(flags).some(flag => this[flag])) this.unseenNotifications = false;
  }

  private setUnseen(tabs: Set<NotificationTab>) {
    this.unseenNotifications = tabs.size > 0;
    for (const [tab, flag] of Object.entries(flags)) this[flag] = tabs.has(tab as NotificationTab);
  }
}

export const getNotificationStore = memberStore(() => new NotificationStore());
