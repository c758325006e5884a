import {reduce} from '../reduce';
import type {ServerProfileData} from './ProfileRecord';

/** Alerts are 1 (on) or 0 (off). */
export type UserSettingsRecord = {
  notificationAlert: number;
  allEmailAlert: number;
  newConversationAlert: number;
  newUnseenMessageAlert: number;
  /** The server knows it, the settings on the phone leave it out. */
  offerAlert?: number;
  searchAlert: number;
  encounterAlert: number;
  relationAlert: number;
  visitAlert: number;
  emailStatus: string;
  appTheme: 'LIGHT' | 'DARK';
};

export function getUserSettings(server: ServerProfileData | undefined): UserSettingsRecord {
  const take = <T>(field: string, fallback: T): T => reduce(() => server?.[field] as T, fallback);
  return {
    notificationAlert: 1,
    allEmailAlert: take('setting_all_emails', 0),
    newConversationAlert: take('setting_every_conversation', 0),
    newUnseenMessageAlert: take('setting_every_message', 0),
    offerAlert: take('setting_daily_gift', 0),
    searchAlert: take('setting_advanced_search', 0),
    encounterAlert: take('setting_new_encounters', 0),
    relationAlert: take('setting_picture_request', 0),
    visitAlert: take('setting_profile_visit', 0),
    emailStatus: take('emailStatus', 'INVALID'),
    appTheme: take<UserSettingsRecord['appTheme']>('appTheme', 'LIGHT'),
  };
}
