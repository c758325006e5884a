import {isLanguage, type Language, languages} from '../../config/languages';
import {toText} from '../../core/checks';
import {toID} from '../../core/ids';
import {session} from '../../core/session';
import {AppTranslations} from '../../i18n/AppTranslations';

const parts = ['title', 'description', 'action_label'] as const;
const readers = ['m', 'f'] as const;

type TextName = `${(typeof parts)[number]}_${(typeof readers)[number]}_${Language}`;

const textNames = languages.flatMap(language =>
  parts.flatMap(part => readers.map(reader => `${part}_${reader}_${language}` satisfies TextName)),
);

/** A notice of the service, worded for men and women in every language. */
export type GeneralNotificationRecord = Record<TextName, string> & {
  notificationID: number;
  /** Whom it is about: 0 for nobody. */
  actionID: number;
  actionID_UUID: string;
  /** A one-time code. */
  actionData: string;
  isSeen: number;
  createdOn: number;
  type: string;
  /** The page that an approval leads to. */
  actionLink: string;
  notificationType: string;
};

export const getParsedNotificationObject = (row: Record<string, unknown>): GeneralNotificationRecord => {
  const read = <Value>(name: string, fallback: Value) => (row[name] ?? fallback) as Value;
  return {
    notificationID: toID(row.notification_id) || 0,
    actionID: toID(row.action_id) || 0,
    actionID_UUID: toText(row.action_id_UUID),
    actionData: String(row.action_data ?? ''),
    isSeen: read('is_seen', 0),
    createdOn: Number(row.created_on) || 0,
    type: read('type', ''),
    actionLink: read('action_link', 'none'),
    notificationType: read('notification_type', ''),
    ...(Object.fromEntries(textNames.map(name => [name, toText(row[name])])) as Record<TextName, string>),
  };
};

/** Empty texts until a language is chosen. */
export const getNotificationByGenderAndLanguage = (notice: GeneralNotificationRecord) => {
  const reader = session.gender === 'm' ? 'm' : 'f';
  const {language} = AppTranslations;
  const get = (part: (typeof parts)[number]) => (isLanguage(language) ? notice[`${part}_${reader}_${language}`] : '');
  return {description: get('description'), title: get('title'), actionLabel: get('action_label')};
};
