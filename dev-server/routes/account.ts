/*
 * Answers a member's requests about their own account: verification, profile, quiz answers,
 * settings and devices. Handlers change the given Member and the shared State in place and throw a
 * Refusal when the input will not do, so checks have to come before the first change. Confirming
 * an address takes two calls, the first of which leaves a code and a password in State for the
 * second. The tables of names decide which fields of a request may reach the profile.
 */
import {isLanguage} from '../../src/config/languages';
import {notify} from '../events';
import {type Body, count, type PrivateRoutes, Refusal, record, text} from '../route';
import {filterListI18n, userListI18n} from '../seed/options';
import {places} from '../seed/places';
import {MARRIAGE_READINESS} from '../seed/questions';
import {type Member, type State, signInRecord, type VerificationMeans} from '../state';

/**
 * A means is listed once however often it is verified, but the notification goes out each time.
 */
const verify = (state: State, member: Member, means: VerificationMeans) => {
  if (!member.verifiedBy.includes(means)) member.verifiedBy.push(means);
  notify(state, member, 'ACCOUNT_VERIFIED', member);
};

/** Refuses a means of signing in that somebody else uses. */
const claim = (state: State, member: Member, field: 'email' | 'phoneNumber' | 'appleUserID' | 'facebookToken', value: string) => {
  // An empty value is refused before the search. The member is left out of that search, so
  // claiming one's own value again succeeds, and all four fields share the same refusal.
  if (!value) throw new Refusal('INVALID_INPUT');
  if (state.members.some(other => other !== member && other[field] === value)) throw new Refusal('EMAIL_ASSOCIATED_ANOTHER_ACCOUNT');
  member[field] = value;
};

/**
 * Ranks places by straight-line distance in degrees: from (10, 10), a place at (13, 14) is 5 away.
 * On a tie the earlier place stays, and the list must not be empty.
 */
const nearestPlace = (latitude: number, longitude: number) => {
  const distance = (place: {latitude: number; longitude: number}) => Math.hypot(place.latitude - latitude, place.longitude - longitude);
  return places.reduce((nearest, place) => (distance(place) < distance(nearest) ? place : nearest));
};

/**
 * An empty text leaves its description as it was, so either can change alone. A new text becomes
 * PENDING again and is marked with the application language of that moment.
 */
const describe = (member: Member, description: string, peerDescription: string) => {
  const language = member.profile.app_language;
  if (description) Object.assign(member.profile, {description, description_status: 'PENDING', description_language: language});
  if (peerDescription)
    Object.assign(member.profile, {peerDescription, peerDescriptionStatus: 'PENDING', peerDescriptionLanguage: language});
};

/**
 * Questions whose last edit is timed, with the attribute name under which editedOn keeps the time.
 */
const LIMITED_ANSWERS: Record<string, string> = {84: 'EDUCATION', 108: 'WORK'};
const LIMITED_FIELDS: Record<string, string> = {
  age: 'USER_AGE',
  origin_country: 'USER_ORIGIN_COUNTRY',
  marital_status: 'USER_MARITAL_STATUS',
  height: 'HEIGHT',
  weight: 'WEIGHT',
};
/**
 * The only fields that the two editing routes copy. The last two can be edited but leave no time
 * in editedOn.
 */
const EDITABLE = [...Object.keys(LIMITED_FIELDS), 'religion', 'subreligion'];

/** Answers that also stand in the profile. */
const MIRRORED: Record<string, string> = {
  71: 'marriage_readiness',
  110: 'skin_color',
  117: 'tribe',
  118: 'relation_type',
  202: 'smoke',
  211: 'drink',
};

/**
 * Keeps every answer as a list of strings, whether one or several came. For {202: 3}, the answers
 * of 202 become ['3'] and profile.smoke becomes 3.
 */
const answerQuestions = (member: Member, changes: Body) => {
  for (const [question, chosen] of Object.entries(changes)) {
    const answers = (Array.isArray(chosen) ? chosen : [chosen]).map(text);
    member.answers[question] = answers;
    const field = MIRRORED[question];
    // Only the first answer is mirrored, as a number except for 118, which stays text. An empty
    // list gives 0, or an empty string for 118.
    if (field) member.profile[field] = question === '118' ? (answers[0] ?? '') : count(answers[0]);
  }
};

/**
 * Registration may set more than later editing can, such as gender and coordinates; other fields
 * given are passed over.
 */
const REGISTRATION_FIELDS = [
  'gender',
  'age',
  'weight',
  'height',
  'origin_country',
  'residence_country',
  'latitude',
  'longitude',
  'religion',
  'subreligion',
  'marital_status',
  'marriage_readiness',
];
/**
 * Maps the names used in requests to those in the profile. A name that is not here is ignored
 * without a refusal.
 */
const SETTINGS: Record<string, string> = {
  notificationAlert: 'notification_alert',
  emailAlert: 'setting_all_emails',
  newConversationAlert: 'setting_every_conversation',
  newUnseenMessageAlert: 'setting_every_message',
  offerAlert: 'setting_daily_gift',
  searchAlert: 'setting_advanced_search',
  encounterAlert: 'setting_new_encounters',
  relationAlert: 'setting_picture_request',
  visitAlert: 'setting_profile_visit',
  appTheme: 'appTheme',
};

const ok = () => ({});

export const accountRoutes: PrivateRoutes = {
  'vt7VerificationCall/vt7VerificationStatusRoute': (_body, {verifiedBy}) => ({
    isUserVerified: verifiedBy.length > 0,
    isUserEmailVerified: verifiedBy.includes('email'),
    isSMSVerified: verifiedBy.includes('sms'),
    isFacebookVerified: verifiedBy.includes('facebook'),
    isAppleVerified: verifiedBy.includes('apple'),
  }),
  'vt7VerificationCall/vt7SendEmailWithVerificationCodeRoute': (body, member, state) => {
    // The checking route cleans the address in the same way. Both build the purpose from it, so a
    // difference in case or spaces would otherwise lose the code.
    const email = text(body.email).trim().toLowerCase();
    if (!/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email)) throw new Refusal('INVALID_EMAIL');
    // Stops before a code is mailed for a taken address. claim looks again on confirmation, as
    // somebody may have taken it in between.
    if (state.members.some(other => other !== member && other.email === email)) throw new Refusal('EMAIL_ALREADY_EXISTS');
    const password = state.checkPassword(body.password);
    state.mailCode(email, 'Confirm your address', `verify ${member.uuid} ${email}`);
    // Waits under member and address; member.password stays unchanged until the code is confirmed.
    state.passwordsToConfirm.set(`${member.uuid} ${email}`, password);
  },
  'vt7VerificationCall/vt7CheckEmailVerificationCodeRoute': (body, member, state) => {
    const email = text(body.email).trim().toLowerCase();
    const purpose = `verify ${member.uuid} ${email}`;
    // Without the test of has, a missing code and a request without verificationCode would both be
    // undefined and count as equal.
    if (!state.codes.has(purpose) || state.codes.get(purpose) !== body.verificationCode) throw new Refusal('WRONG_VERIFICATION_CODE');
    // May still refuse, so it comes before the code is deleted and the password replaced.
    claim(state, member, 'email', email);
    state.codes.delete(purpose);
    // Keeps the present password if none is waiting for this address.
    member.password = state.passwordsToConfirm.get(`${member.uuid} ${email}`) ?? member.password;
    member.profile.emailStatus = 'VALID';
    verify(state, member, 'email');
    return {result: {status: 'OK'}};
  },
  'vt7VerificationCall/vt7CheckSMSDataWithDeviceIDRoute': (body, member, state) => ({
    result: state.members.some(other => other !== member && other.phoneNumber === body.phoneNumber)
      ? 'ALREADY_HAS_ACCOUNT'
      : 'CAN_CONTINUE',
  }),
  'vt7VerificationCall/vt7VerifyBySMSRoute': (body, member, state) => {
    claim(state, member, 'phoneNumber', text(body.phoneNumber));
    verify(state, member, 'sms');
  },
  'vt7VerificationCall/vt7VerifyByAppleRoute': (body, member, state) => {
    if (!text(body.identityToken)) throw new Refusal('APPLE_SERVER_NOT_VERIFIED');
    claim(state, member, 'appleUserID', text(body.accessToken));
    verify(state, member, 'apple');
  },
  'vt7VerificationCall/vt7VerifyByFacebookRoute': (body, member, state) => {
    claim(state, member, 'facebookToken', text(body.accessToken));
    verify(state, member, 'facebook');
  },

  'vt7PersonalCall/vt7UpdateDeviceDataRoute': ok,
  'vt7PersonalCall/vt7UpdateUserLoginRoute': (_body, member, state) => {
    member.profile.last_login = state.now();
  },
  'vt7PersonalCall/vt7CreateFirebaseTokenRoute': ok,
  'vt7PersonalCall/vt7UpdateUserLogoutRoute': (body, member, state, caller) => {
    const deviceID = text(body.deviceID) || caller.deviceID;
    state.everyDevice = undefined;
    // The device stays tied to the member after signing out, with isSignedOut telling the two
    // cases apart: it is true only if isLoggedOut counts as 1.
    state.devices.set(deviceID, {uuid: member.uuid, isSignedOut: count(body.isLoggedOut) === 1});
    member.deviceToken = undefined;
  },
  'vt7PersonalCall/vt7SubmitDeleteRequestRoute': (body, member) => {
    // The status set below makes a second request fail here.
    if (member.profile.status !== 'active') throw new Refusal('USER_NOT_ACTIVE');
    // 0 is a valid reason. A missing one is tested by itself because count would turn it into 0.
    if (body.reason === undefined || count(body.reason) < 0) throw new Refusal('INVALID_DELETE_REASON');
    member.profile.status = 'deactivated';
  },
  'vt7PersonalCall/vt7UpdateSettingsRoute': (body, {profile}) => {
    for (const [name, value] of Object.entries(record(body.updatedFields))) if (SETTINGS[name]) profile[SETTINGS[name]] = value;
  },
  'vt7PersonalCall/vt7UpdateDescriptionRoute': (body, member) => {
    const description = text(body.description);
    // Trimming serves the test only; the text is stored with its spaces.
    if (!description.trim()) throw new Refusal('INVALID_ABOUT_DESCRIPTION');
    if (body.isPeerDescription) describe(member, '', description);
    else describe(member, description, '');
  },
  'vt7PersonalCall/vt7UpdateProfileFieldsRoute': (body, member) => {
    // Testing with in lets a field be set to null or an empty string, while a field left out keeps
    // its value. No edit times are written here, unlike in vt7SubmitEditProfileRoute.
    for (const field of EDITABLE) if (field in record(body.updatedFields)) member.profile[field] = record(body.updatedFields)[field];
  },
  'vt7PersonalCall/updateUserLocationByGPS': (body, {profile}) => {
    // A missing or unreadable coordinate counts as 0.
    const {latitude, longitude} = {latitude: count(body.latitude), longitude: count(body.longitude)};
    const place = nearestPlace(latitude, longitude);
    Object.assign(profile, {
      latitude,
      longitude,
      residence_country: place.country,
      residence_city_name: place.ENG,
      residence_city_name_back_up: place.ENG,
    });
    return {result: {countryCode: place.country, residenceCity: place.ENG}};
  },

  'vt7NewPersonalCall/vt7HideProfile': (_body, {profile}) => {
    profile.status = 'hidden';
  },
  'vt7NewPersonalCall/vt7GetUserEditAttributesRoute': (_body, {editedOn}) =>
    Object.entries(editedOn).map(([attribute_name, time]) => ({attribute_name, updated_on: new Date(time).toISOString()})),
  'vt7NewPersonalCall/vt7UpdateUserAppLanguageRoute': (body, {profile}) => {
    const language = text(body.appLanguage);
    if (!isLanguage(language)) throw new Refusal('INVALID_INPUT');
    profile.app_language = language;
  },
  'vt7NewPersonalCall/vt7UpdateUserProfileAnswersRoute': (body, {profile}) => {
    const {field, value} = {field: text(body.field), value: text(body.value)};
    // Each accepted name has its own profile field, and two of them differ from it: u_country_code
    // becomes residence_country. An unknown field, or a gender other than m or f, changes nothing
    // and is not refused.
    if (field === 'age') profile.age = count(value);
    else if (field === 'gender' && (value === 'm' || value === 'f')) profile.gender = value;
    else if (field === 'marital_status') profile.marital_status = value;
    else if (field === 'u_origin_country_code') profile.origin_country = value;
    else if (field === 'u_country_code') profile.residence_country = value;
  },
  'vt7NewPersonalCall/vt7InsertRateUs': (_body, member) => {
    member.isRated = true;
  },
  'vt7NewPersonalCall/vt7GetIfRated': (_body, {isRated}) => ({isRated}),

  'vt7VersionEightPersonal/vt7SubmitEditProfileRoute': (body, member, state) => {
    const profileChanges = record(body.profileDataChanges);
    const answers = record(body.quizDataChanges);
    for (const field of EDITABLE) {
      if (!(field in profileChanges)) continue;
      member.profile[field] = profileChanges[field];
      // The time is set whenever the field is sent, even if its value is the same as before.
      if (LIMITED_FIELDS[field]) member.editedOn[LIMITED_FIELDS[field]] = state.now();
    }
    answerQuestions(member, answers);
    // An answer to 84, for example, sets editedOn.EDUCATION to the present time.
    for (const question of Object.keys(answers)) if (LIMITED_ANSWERS[question]) member.editedOn[LIMITED_ANSWERS[question]] = state.now();
  },
  'vt7UserQuizCall/vt7SaveUserQuizDataRoute': (body, member) => {
    const {profile} = member;
    const given = record(body.buildProfileAnswers);
    // Both checks come before any change, so a refused quiz leaves the profile untouched. A
    // missing age counts as 0 and is refused too.
    if (given.gender !== 'm' && given.gender !== 'f') throw new Refusal('INVALID_GENDER');
    if (count(given.age) < 18) throw new Refusal('INVALID_AGE');
    for (const field of REGISTRATION_FIELDS) if (field in given) profile[field] = given[field];
    profile.residence_city_name = text(given.residence_city);
    profile.residence_city_name_back_up = text(given.residence_city);
    // quizAnswers is spread last, so an answer there to the same question replaces the one from
    // the profile part.
    answerQuestions(member, {[MARRIAGE_READINESS]: given.marriage_readiness, ...record(body.quizAnswers)});
    describe(member, text(body.description), text(body.peerDescription));
    profile.state = 'matches';
    // Built after all changes, so that it can reflect the finished registration.
    return {result: {personal: signInRecord(member)}};
  },

  'vt7UserCall/vt7GetAdActiveRoute': () => ({isActive: false, lastMessageSentOnDate: 'INITIAL_DATE'}),
  'vt7UserCall/vt7UpdateUserDeviceInformationRoute': ok,
  'vt7UserCall/getUserProfileDescription': (_body, {profile}) => ({
    description: profile.description,
    description_status: profile.description_status,
    description_language: profile.description_language,
    peerDescription: profile.peerDescription,
    peerDescriptionStatus: profile.peerDescriptionStatus,
    peerDescriptionLanguage: profile.peerDescriptionLanguage,
  }),
  'appInit/vt7GetI18nListsRoute': () => ({result: {filterListI18n, userListI18n}}),
  'appInit/vt7UpdatePersonalDataOnAppInitRoute': (body, member, state) => {
    const deviceToken = text(body.deviceToken);
    if (!deviceToken) return;
    // A device token belongs to one member at a time. The loop also clears the member's own, so
    // the assignment has to follow it.
    for (const other of state.members) if (other.deviceToken === deviceToken) other.deviceToken = undefined;
    member.deviceToken = deviceToken;
  },
  'vt7DeviceCall/vt7UnlinkDeviceRoute': (body, _member, state) => {
    state.devices.delete(text(body.deviceID));
  },
};
