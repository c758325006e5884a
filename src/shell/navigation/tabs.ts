export const mainTabs = ['mainSearchTab', 'inbox', 'favorites', 'halvirasServices'] as const;
export const inboxTabs = ['inboxSided', 'inboxNew', 'halvirasInbox'] as const;
export const notificationTabs = ['general', 'viewers', 'matches'] as const;

export type MainTab = (typeof mainTabs)[number];
export type InboxTab = (typeof inboxTabs)[number];
export type NotificationTab = (typeof notificationTabs)[number];

const includes = <T extends string>(list: readonly T[], name: unknown): name is T => list.includes(name as T);
export const isMainTab = (name: unknown) => includes(mainTabs, name);
export const isInboxTab = (name: unknown) => includes(inboxTabs, name);
export const isNotificationTab = (name: unknown) => includes(notificationTabs, name);

export const INBOX_SCREEN_NAMES: string[] = ['inbox', ...inboxTabs];
export const NOTIFICATION_SCREEN_NAMES: string[] = ['notification', 'general', 'matches', 'viewers'];
