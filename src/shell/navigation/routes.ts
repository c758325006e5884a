/** The screens of the stack, in its order, with what each one reads from its route. */
export type RouteParams = {
  welcome: undefined;
  auth: undefined;
  oldUserLogin: undefined;
  login: undefined;
  forgot: undefined;
  forgotCheck: undefined;
  forgotReset: undefined;
  register: undefined;
  deactivate: undefined;
  verification: {emailOnly: boolean};
  picture: undefined;
  description: undefined;
  setting: undefined;
  contactUs: undefined;
  conditions: undefined;
  contactUsBlocked: undefined;
  report: {userID: number; userUUID: string};
  /** A conversation id of -1 stands for one that the caller doesn't know. */
  conversation: {userID: number; userUUID: string; conversationID: number};
  preSocial: undefined;
  searchPreferencesAndHideMeFrom: undefined;
  main: {screen?: string} | undefined;
  verifyEmail: undefined;
  rateUs: undefined;
  phoneAuthentication: undefined;
  halvirasServicesHireMe: undefined;
  halviras101C: {halviraUUID: string};
  halviras102: {halviraUUID: string; peerUUID: string; peerID: number};
  halviras101M: {halviraUUID: string};
  profile: {userID: number; userUUID: string};
  personal: undefined;
  notification: {screen?: string} | undefined;
};

export type RouteName = keyof RouteParams;

/** Whether a request for the page hands its parameters to the screen. */
const takesParams: Record<RouteName, boolean> = {
  welcome: false,
  auth: false,
  oldUserLogin: false,
  login: false,
  forgot: false,
  forgotCheck: false,
  forgotReset: false,
  register: false,
  deactivate: false,
  verification: true,
  picture: false,
  description: false,
  setting: false,
  contactUs: false,
  conditions: false,
  contactUsBlocked: false,
  report: true,
  conversation: true,
  preSocial: false,
  searchPreferencesAndHideMeFrom: false,
  main: true,
  verifyEmail: false,
  rateUs: false,
  phoneAuthentication: false,
  halvirasServicesHireMe: false,
  halviras101C: true,
  halviras102: true,
  halviras101M: true,
  profile: true,
  personal: false,
  notification: false,
};

export const stackRoutes = Object.keys(takesParams) as RouteName[];
export const isStackRoute = (name: string): name is RouteName => Object.hasOwn(takesParams, name);
export const doesRouteTakeParams = (name: RouteName) => takesParams[name];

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
