import {type Body, count, type PrivateRoutes, Refusal, record, text} from '../route';
import {placeLabel, places} from '../seed/places';
import type {Member, State} from '../state';

const MOST_MATCHES = 12;

const customCards = [
  {cardKey: 'CC_SET_PREF', type: 'CTA', actionLink: 'preferences'},
  {cardKey: 'CC_TIP4', type: 'INFO', actionLink: 'none'},
  {cardKey: 'CC_ADD_PICTURE_TWO', type: 'CTA', actionLink: 'upload'},
  {cardKey: 'CC_TIP8', type: 'INFO', actionLink: 'none'},
];

const includes = (wanted: unknown, values: unknown[]) =>
  !Array.isArray(wanted) || wanted.length === 0 || values.some(value => wanted.map(text).includes(text(value)));
/** What isn't set is -1 or missing. */
const isWithin = (value: number, least: unknown, most: unknown) => value >= count(least) && (count(most) <= 0 || value <= count(most));

const kilometres = (one: Member, other: Member) => {
  const [latitude, otherLatitude] = [one, other].map(({profile}) => (count(profile.latitude) * Math.PI) / 180) as [number, number];
  const turn = ((count(one.profile.longitude) - count(other.profile.longitude)) * Math.PI) / 180;
  const cosine = Math.sin(latitude) * Math.sin(otherLatitude) + Math.cos(latitude) * Math.cos(otherLatitude) * Math.cos(turn);
  return 6371 * Math.acos(Math.min(1, cosine));
};

const isInCity = ({profile}: Member, city: Body) => {
  const place = places.find(({id}) => id === city.placeID);
  return !place || profile.residence_city_name_back_up === place.ENG;
};

const suits = (member: Member, other: Member) => {
  const {searchPreferences: wanted} = member;
  const {profile, answers, pictures} = other;
  const wantsPicture = Array.isArray(wanted.profilePicture) && wanted.profilePicture.map(text).includes('1');
  return (
    isWithin(profile.age, wanted.minAge, wanted.maxAge) &&
    isWithin(profile.height, wanted.minHeight, wanted.maxHeight) &&
    isWithin(profile.weight, wanted.minWeight, wanted.maxWeight) &&
    includes(wanted.countriesCode, [profile.residence_country]) &&
    includes(wanted.nationalitiesCode, [profile.origin_country]) &&
    includes(wanted.maritalStatus, [profile.marital_status]) &&
    includes(wanted.religion, [`${profile.religion}_${profile.subreligion}`]) &&
    includes(wanted.marriageReadiness, [profile.marriage_readiness]) &&
    includes(wanted.education, answers[84] ?? []) &&
    includes(wanted.work, answers[108] ?? []) &&
    includes(wanted.skinColor, answers[110] ?? []) &&
    includes(wanted.tribe, answers[117] ?? []) &&
    includes(wanted.typeOfMarriage, answers[118] ?? []) &&
    includes(wanted.smoke, answers[202] ?? []) &&
    includes(wanted.prayFreq, answers[203] ?? []) &&
    includes(wanted.drinking, answers[211] ?? []) &&
    includes(wanted.language, answers[301] ?? []) &&
    (!wantsPicture || pictures.length > 0) &&
    isInCity(other, record(wanted.city)) &&
    (count(wanted.distanceApart) <= 0 || kilometres(member, other) <= count(wanted.distanceApart))
  );
};

const hidesFrom = ({hideMeFrom}: Member, {profile, answers}: Member) => {
  if (!hideMeFrom.userHideHisProfileFrom) return false;
  const isNamed = (codes: unknown, values: unknown[]) => Array.isArray(codes) && codes.length > 0 && includes(codes, values);
  const isOfAge = !isWithin(profile.age, hideMeFrom.hideMeFromMinAge, hideMeFrom.hideMeFromMaxAge);
  return (
    isOfAge ||
    isNamed(hideMeFrom.hideMeFromLocationCodes, [profile.residence_country]) ||
    isNamed(hideMeFrom.hideMeFromNationalitiesCodes, [profile.origin_country]) ||
    isNamed(hideMeFrom.hideMeFromMaritalStatusCodes, [profile.marital_status]) ||
    isNamed(hideMeFrom.hideMeFromReligionCodes, [`${profile.religion}_${profile.subreligion}`]) ||
    isNamed(hideMeFrom.hideMeFromEducationCodes, answers[84] ?? []) ||
    isNamed(hideMeFrom.hideMeFromWorkCodes, answers[108] ?? []) ||
    isNamed(hideMeFrom.hideMeFromMarriageTypeCodes, answers[118] ?? []) ||
    isNamed(hideMeFrom.hideMeFromPrayFreqCodes, answers[203] ?? [])
  );
};

const findMatches = (state: State, member: Member) =>
  state.members.filter(
    other =>
      other.profile.gender !== member.profile.gender &&
      other.profile.status === 'active' &&
      other.profile.state === 'matches' &&
      !state.blockFlags(member, other).is_channel_blocked &&
      !hidesFrom(other, member) &&
      suits(member, other),
  );

export const searchRoutes: PrivateRoutes = {
  'vt7SearchCall/refreshMatches': (_body, member, state) => ({
    users: findMatches(state, member)
      .slice(0, MOST_MATCHES)
      .map(({userID, uuid}) => ({userID, userUUID: uuid, type: 'USER'})),
    customCards,
  }),
  'vt7SearchCall/getPreviousSearchData': (_body, {searchPreferences}) => ({result: searchPreferences}),
  'vt7SearchCall/updateSearchPreferences': (body, member) => {
    member.searchPreferences = {...member.searchPreferences, ...record(body.preferences)};
  },
  'vt7SearchCall/getLocationAutomcompleteSuggestions': body => {
    const query = text(body.query).trim().toLowerCase();
    const found = query ? places.filter(({AR, ENG, FR, TR}) => [AR, ENG, FR, TR].some(name => name.toLowerCase().includes(query))) : [];
    return {result: found.map(place => ({PlaceId: place.id, Text: placeLabel(place)}))};
  },
  'vt7SearchCall/getLocationDetails': body => {
    const place = places.find(({id}) => id === body.placeID);
    if (!place) throw new Refusal('INVALID_INPUT');
    const language = text(body.lang);
    const label = language === 'AR' || language === 'FR' || language === 'TR' ? place[language] : place.ENG;
    return {
      result: {
        city: place.ENG,
        countryCode: place.country,
        accuracy: 'city',
        labelByUserLanguage: label,
        labelByOfficialLanguage: place.ENG,
      },
    };
  },

  'hideMeFrom/hideMeFrom': (body, member) => {
    if (member.verifiedBy.length === 0) throw new Refusal('USER_NOT_VERIFIED');
    // The list of marriage types has another spelling on its way in than on its way out.
    const {hideMeFromMarraigeTypeCodes, ...wanted} = record(body.hideMeFrom);
    const hideMeFrom: Body = {...member.hideMeFrom, ...wanted, hideMeFromMarriageTypeCodes: hideMeFromMarraigeTypeCodes ?? []};
    hideMeFrom.userHideHisProfileFrom = Object.values({...hideMeFrom, userHideHisProfileFrom: 0}).some(value =>
      Array.isArray(value) ? value.length > 0 : count(value) > 0,
    );
    member.hideMeFrom = hideMeFrom;
  },
  'hideMeFrom/getUserIsHidingHisProfileFrom': (_body, {hideMeFrom}) => ({hideMeData: hideMeFrom}),
};
