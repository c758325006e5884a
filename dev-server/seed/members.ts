import type {Member, Picture} from '../state';
import {type Person, people} from './people';
import {places} from './places';

export const FIRST_ID = 1001;
const PASSWORD = 'salaam123';
const DAY = 24 * 60 * 60 * 1000;

export const uuidOf = (userID: number) => `5a1aa300-0000-4000-8000-${String(userID).padStart(12, '0')}`;

/** Everybody is searched for by everybody until told otherwise. */
const defaultPreferences = () => ({
  countriesCode: [],
  nationalitiesCode: [],
  maritalStatus: [],
  education: [],
  work: [],
  religion: [],
  language: [],
  typeOfMarriage: [],
  marriageReadiness: [],
  income: [],
  prayFreq: [],
  smoke: [],
  drinking: [],
  skinColor: [],
  tribe: [],
  profilePicture: [],
  minAge: -1,
  maxAge: -1,
  minHeight: -1,
  maxHeight: -1,
  minWeight: -1,
  maxWeight: -1,
  distanceApart: -1,
  city: {name: '', accuracy: '', country: '', label: '', placeID: ''},
});

const nobodyHidden = () => ({
  userHideHisProfileFrom: false,
  hideMeFromMaxAge: 0,
  hideMeFromMinAge: 0,
  hideMeFromLocationCodes: [],
  hideMeFromNationalitiesCodes: [],
  hideMeFromPrayFreqCodes: [],
  hideMeFromMaritalStatusCodes: [],
  hideMeFromMarriageTypeCodes: [],
  hideMeFromReligionCodes: [],
  hideMeFromEducationCodes: [],
  hideMeFromWorkCodes: [],
  hideMeFromIncomeOrVeilCodes: [],
});

const alerts = {
  notification_alert: 1,
  email_alert: 1,
  setting_all_emails: 1,
  setting_advanced_search: 1,
  setting_daily_gift: 0,
  setting_every_conversation: 1,
  setting_every_message: 1,
  setting_new_encounters: 1,
  setting_picture_request: 1,
  setting_profile_visit: 1,
};

type Account = {userID: number; username: string; now: number};

/** A member who has only chosen a name. */
export const newMember = ({userID, username, now}: Account): Member => ({
  userID,
  uuid: uuidOf(userID),
  accessToken: `development-${uuidOf(userID)}`,
  email: '',
  password: '',
  phoneNumber: '',
  appleUserID: '',
  facebookToken: '',
  verifiedBy: [],
  statusChangeDate: 0,
  profile: {
    user_id: userID,
    uuid: uuidOf(userID),
    username,
    gender: '',
    age: 0,
    height: 0,
    weight: 0,
    status: 'active',
    state: 'build_profile',
    last_login: now,
    app_language: 'LANG_NOT_SET',
    origin_country: '',
    residence_country: '',
    residence_city: '',
    residence_city_name: '',
    residence_city_name_back_up: '',
    latitude: 0,
    longitude: 0,
    country_created_from: '',
    description: '',
    description_status: 'NONE',
    description_language: 'LANG_NOT_SET',
    peerDescription: '',
    peerDescriptionStatus: 'NONE',
    peerDescriptionLanguage: 'LANG_NOT_SET',
    religion: '',
    subreligion: '',
    relation_type: '',
    marital_status: '',
    marriage_readiness: -1,
    skin_color: -1,
    tribe: -1,
    smoke: -1,
    drink: -1,
    publicId: `V${userID}`,
    app_store_version: '8.4.6',
    base_version: 8.1,
    emailStatus: 'INVALID',
    appTheme: 'LIGHT',
    ...alerts,
  },
  answers: {},
  pictures: [],
  editedOn: {},
  searchPreferences: defaultPreferences(),
  hideMeFrom: nobodyHidden(),
  isRated: false,
  unseen: [],
});

export const seedMember = (person: Person, index: number, now: number): Member => {
  const userID = FIRST_ID + index;
  const member = newMember({userID, username: person.username, now});
  const place = places.find(each => each.ENG === person.town);
  const [religion = '', subreligion = ''] = (person.religion ?? 'muslim_sunnite').split('_');
  const answers: Member['answers'] = {
    71: [String(1 + (index % 3))],
    84: [person.education],
    108: [person.work],
    109: [String(1 + (index % 3))],
    110: [person.skinColor ?? '3'],
    117: [person.from === 'SA' || person.from === 'KW' ? '1' : '0'],
    118: ['1'],
    202: [person.smoke ?? '3'],
    203: [index % 4 === 3 ? '2' : '1'],
    211: ['3'],
    212: ['1'],
    307: [{AR: '1', ENG: '2', FR: '3', TR: '5'}[person.language], ...(person.language === 'ENG' ? [] : ['2'])],
    302: [index % 5 === 4 ? '2' : '1'],
    112: [String(1 + (index % 5)), String(1 + ((index + 2) % 5))],
    301: [String(1 + (index % 4))],
    306: [String(1 + (index % 3))],
  };
  const pictures: Picture[] = Array.from({length: person.pictures}, (_, number) => ({
    id: userID * 10 + number,
    file: `${userID}-${number + 1}.webp`,
    accepted: 'Y',
    isActive: true,
    uploadedOn: now - (30 - number) * DAY,
  }));
  const verifiedBy = person.verifiedBy ?? ['email'];
  return {
    ...member,
    email: `${person.username.toLowerCase()}@example.com`,
    password: PASSWORD,
    phoneNumber: `+1555000${userID}`,
    appleUserID: `apple-${userID}`,
    facebookToken: `facebook-${userID}`,
    verifiedBy,
    statusChangeDate: person.status === 'temporary_banned' ? now + 3 * DAY : 0,
    profile: {
      ...member.profile,
      gender: person.gender,
      age: person.age,
      height: person.height,
      weight: person.weight,
      status: person.status ?? 'active',
      state: 'matches',
      last_login: now - person.lastLoginDays * DAY - (index + 1) * 60_000,
      app_language: person.language,
      origin_country: person.from,
      residence_country: place?.country ?? person.from,
      residence_city_name: place?.[person.language] ?? person.town,
      residence_city_name_back_up: person.town,
      latitude: place?.latitude ?? 0,
      longitude: place?.longitude ?? 0,
      country_created_from: place?.country ?? person.from,
      description: person.about,
      description_status: person.descriptionStatus ?? 'APPROVED',
      description_language: person.language,
      peerDescription: person.partner,
      peerDescriptionStatus: 'APPROVED',
      peerDescriptionLanguage: person.language,
      religion,
      subreligion,
      relation_type: '1',
      marital_status: person.marital,
      marriage_readiness: 1 + (index % 3),
      skin_color: Number(person.skinColor ?? 3),
      tribe: Number(answers[117]?.[0]),
      smoke: Number(person.smoke ?? 3),
      drink: 3,
      emailStatus: verifiedBy.includes('email') ? 'VALID' : 'INVALID',
    },
    answers,
    pictures,
  };
};

export const seedMembers = (now: number) => people.map((person, index) => seedMember(person, index, now));
