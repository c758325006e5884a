import {makeAutoObservable} from 'mobx';
import {MAX_INBOX_UNREAD_COUNT} from '../../config/constants';
import {AppUtilities} from '../../core/AppUtilities';
import {getUserHalvirasInboxStore} from '../../matchmaker/inbox/HalvirasInboxStore';
import {getUserInboxNewStore} from '../../messaging/inbox/InboxNewStore';
import {getUserInboxSidedStore} from '../../messaging/inbox/InboxSidedStore';
import {getNotificationStore} from '../../notifications/unseen/NotificationStore';
import type {InboxTab, MainTab, NotificationTab} from './tabs';

export class TabModel {
  selectedTab: MainTab = 'mainSearchTab';
  notificationSelectedTab: NotificationTab = 'general';
  inboxSelectedTab: InboxTab = 'inboxSided';

  constructor() {
    makeAutoObservable(this, {shouldShowNotificationBadge: false, getInboxTabBadgeCount: false}, {autoBind: true});
  }

  setSelectedTab(tab: MainTab) {
    this.selectedTab = tab;
  }

  setInboxSelectedTab(tab: InboxTab) {
    this.inboxSelectedTab = tab;
  }

  setNotificationSelectedTab(tab: NotificationTab) {
    this.notificationSelectedTab = tab;
    this.handleNotificationSelectedTab();
  }

  /** The tabs that show other members can't be photographed. */
  handleNotificationSelectedTab() {
    if (this.notificationSelectedTab === 'general') AppUtilities.enableScreenshot();
    else AppUtilities.disableScreenshot();
  }

  resetTabs() {
    this.setSelectedTab('mainSearchTab');
    this.setNotificationSelectedTab('general');
    this.setInboxSelectedTab('inboxSided');
  }

  shouldShowNotificationBadge(tab: string) {
    return getNotificationStore().isUnseen(tab);
  }

  getInboxTabBadgeCount(tab: InboxTab) {
    const counts: Record<InboxTab, () => number> = {
      inboxSided: () => getUserInboxSidedStore().inboxSidedUnreadCount,
      inboxNew: () => getUserInboxNewStore().entriesCount,
      halvirasInbox: () => getUserHalvirasInboxStore().inboxUnreadCount,
    };
    return Math.min(counts[tab](), MAX_INBOX_UNREAD_COUNT);
  }
}

let store: TabModel | undefined;
export const getTabStore = () => (store ??= new TabModel());
