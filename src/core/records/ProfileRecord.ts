import {getAppConfig} from '../../config/AppConfig';
import {DescriptionStatusEnum, GenderEnum, type TLanguageEnum} from '../../config/enumerations';
import {languageNames} from '../../config/languages';
import {toID} from '../ids';
import {reduce} from '../reduce';

type ProfileDescription = {text: string; status: DescriptionStatusEnum; language: TLanguageEnum};

/** A member's profile, own or another's. Stored as it stands: its field names are a stored format. */
export type ProfileRecord = {
  basic_info: {
    user_id: number;
    uuid: string;
    country_created_from: string;
    language: TLanguageEnum;
    age: number;
    username: string;
    height: number;
    weight: number;
    skin_color: number;
    tribe: number;
    gender: GenderEnum;
    smoke: number;
    drink: number;
    status: string;
    lastLogin: number;
    publicId: string;
  };
  description: ProfileDescription;
  peerDescription: ProfileDescription;
  religion: {relation_type: string | number; religion: string; subreligion: string};
  nationality: {
    origin_country: string;
    residence_country: string;
    residence_city: string;
    residence_city_name: string;
    residence_city_name_back_up: string;
    longitude: number;
    latitude: number;
  };
  marriage: {marriage_readiness: string | number; marital_status: string};
  matchingData: {match_status: string};
  state: string;
  app_language: TLanguageEnum;
  favorite: {is_favorite: number};
  is_liked: number;
  app_store_version: string;
  blocked: {is_peer_blocked: boolean; is_user_blocked: boolean};
};

/** The flat profile of the server. Every field may be missing. */
export type ServerProfileData = Record<string, unknown>;

export type ServerFullData = {
  profile: ServerProfileData;
  quizQuestions: ServerProfileData[];
  quizAnswers: ServerProfileData[];
};

const appVersion = () => reduce(() => getAppConfig().version.appVersion, '');

export const defaultProfileData: ServerProfileData = {
  access_token: '',
  base_version: 0,
  email_alert: 0,
  last_login: -1,
  notification_alert: 0,
  setting_all_emails: 0,
  setting_advanced_search: 0,
  setting_daily_gift: 0,
  setting_every_conversation: 0,
  setting_every_message: 0,
  setting_new_encounters: 0,
  setting_picture_request: 0,
  setting_profile_visit: 0,
  state: '',
  age: 0,
  height: 0,
  weight: 0,
  user_id: 0,
  description: '',
  description_language: 'LANG_NOT_SET',
  username: '',
  marital_status: '',
  match_status: '',
  marriage_readiness: 0,
  skin_color: 0,
  tribe: 0,
  origin_country: '',
  residence_country: '',
  residence_city: '',
  residence_city_name: '',
  residence_city_name_back_up: '',
  relation_type: '',
  religion: '',
  subreligion: '',
  description_status: 'NONE',
  gender: '',
  smoke: -1,
  drink: -1,
  status: 'active',
  app_language: 'LANG_NOT_SET',
  latitude: 0,
  longitude: 0,
  is_favorite: 0,
  country_created_from: '',
  is_liked: 0,
  get app_store_version() {
    return appVersion();
  },
  blocked: {is_peer_blocked: false, is_user_blocked: false},
  emailStatus: 'INVALID',
  appTheme: 'LIGHT',
  peerDescription: '',
  peerDescriptionLanguage: 'LANG_NOT_SET',
  peerDescriptionStatus: 'NONE',
  publicId: '',
};

const textsOf = (fields: string[]) => Object.fromEntries(fields.map(field => [field, '']));

export const defaultServerResponse: ServerFullData = {
  profile: defaultProfileData,
  quizQuestions: [
    {
      question_id: 0,
      question_type: 0,
      allowed_answers: 0,
      question_text: '',
      ...textsOf(Object.values(languageNames).flatMap(name => [`question_male_${name}`, `question_female_${name}`])),
    },
  ],
  quizAnswers: [
    {
      question_id: 0,
      answer_value: '',
      is_answered: 0,
      answer_text: '',
      ...textsOf(Object.values(languageNames).flatMap(name => [`answer_male_${name}`, `answer_female_${name}`])),
    },
  ],
};

export function getUserProfileData(server: ServerProfileData | undefined): ProfileRecord {
  const take = <T>(field: string, fallback: T): T => reduce(() => server?.[field] as T, fallback);
  const isBlocked = (field: string) => reduce(() => (server?.blocked as Record<string, boolean> | undefined)?.[field], false);
  const language = take<TLanguageEnum>('app_language', 'AR');
  const city = take('residence_city_name', '');
  return {
    basic_info: {
      user_id: toID(server?.user_id) || 0,
      uuid: take('uuid', ''),
      country_created_from: take('country_created_from', ''),
      language,
      age: take('age', 0),
      username: take('username', ''),
      height: take('height', 0),
      weight: take('weight', 0),
      skin_color: take('skin_color', 0),
      tribe: take('tribe', 0),
      gender: take<GenderEnum>('gender', GenderEnum.unknown),
      smoke: take('smoke', -1),
      drink: take('drink', -1),
      status: take('status', 'active'),
      lastLogin: take('last_login', 0),
      publicId: take('publicId', ''),
    },
    description: {
      text: take('description', ''),
      status: take<DescriptionStatusEnum>('description_status', DescriptionStatusEnum.NONE),
      language: take<TLanguageEnum>('description_language', 'LANG_NOT_SET'),
    },
    peerDescription: {
      text: take('peerDescription', ''),
      status: take<DescriptionStatusEnum>('peerDescriptionStatus', DescriptionStatusEnum.NONE),
      language: take<TLanguageEnum>('peerDescriptionLanguage', 'LANG_NOT_SET'),
    },
    religion: {
      relation_type: take<string | number>('relation_type', ''),
      religion: take('religion', ''),
      subreligion: take('subreligion', ''),
    },
    nationality: {
      origin_country: take('origin_country', ''),
      residence_country: take('residence_country', ''),
      residence_city: city,
      residence_city_name: city,
      residence_city_name_back_up: take('residence_city_name_back_up', ''),
      longitude: take('longitude', 0),
      latitude: take('latitude', 0),
    },
    marriage: {
      marriage_readiness: take<string | number>('marriage_readiness', -1),
      marital_status: take('marital_status', ''),
    },
    matchingData: {match_status: take('match_status', '')},
    state: take('state', ''),
    app_language: language,
    favorite: {is_favorite: take('is_favorite', 0)},
    is_liked: take('is_liked', 0),
    app_store_version: take('app_store_version', appVersion()),
    blocked: {is_peer_blocked: isBlocked('is_peer_blocked'), is_user_blocked: isBlocked('is_user_blocked')},
  };
}
