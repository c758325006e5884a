import {type AccountsPages, accountsPages} from '../accounts/pages';
import {type MatchmakerPages, matchmakerPages} from '../matchmaker/pages';
import {type MessagingPages, messagingPages} from '../messaging/pages';
import {type NotificationsPages, notificationsPages} from '../notifications/pages';
import {type ProfilesPages, profilesPages} from '../profiles/pages';
import {type RegistrationPages, registrationPages} from '../registration/pages';
import {type SearchPages, searchPages} from '../search/pages';
import {type SettingsPages, settingsPages} from '../settings/pages';
import {InboxTabs} from '../shell/navigation/InboxTabs';
import {MainTabs} from '../shell/navigation/MainTabs';
import {type Pages, type PageTable, WHITE_EDGES} from '../shell/navigation/pageTable';

type TabPages = {
  main: {screen?: string} | undefined;
  inbox: {screen?: string} | undefined;
};

type AllPages = TabPages &
  AccountsPages &
  MatchmakerPages &
  MessagingPages &
  NotificationsPages &
  ProfilesPages &
  RegistrationPages &
  SearchPages &
  SettingsPages;

declare module '../shell/navigation/pageTable' {
  interface Pages extends AllPages {}
}

export const pages: PageTable<Pages> = {
  main: {screen: () => MainTabs, edges: WHITE_EDGES},
  inbox: {screen: () => InboxTabs},
  ...accountsPages,
  ...matchmakerPages,
  ...messagingPages,
  ...notificationsPages,
  ...profilesPages,
  ...registrationPages,
  ...searchPages,
  ...settingsPages,
};
