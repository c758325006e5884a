import {makeAutoObservable} from 'mobx';
import {MAX_INBOX_UNREAD_COUNT} from '../../config/constants';
import {getPage} from './pageTable';
import type {InboxTab, MainTab, NotificationTab} from './tabs';

const countUnread = (tab: string) => getPage(tab)?.countUnread?.() ?? 0;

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
  }

  resetTabs() {
    this.setSelectedTab('mainSearchTab');
    this.setNotificationSelectedTab('general');
    this.setInboxSelectedTab('inboxSided');
  }

  shouldShowNotificationBadge(tab: string) {
    return countUnread(tab) > 0;
  }

  getInboxTabBadgeCount(tab: InboxTab) {
    return Math.min(countUnread(tab), MAX_INBOX_UNREAD_COUNT);
  }
}

let store: TabModel | undefined;
export const getTabStore = () => (store ??= new TabModel());
