/*
 * Answers requests that need no member, mostly with fixed values: feature switches, links, the
 * questionnaire and country codes. Only the contact route changes State, and the time route reads
 * its clock.
 */
import {type PublicRoutes, Refusal, text} from '../route';
import {questionnaire} from '../seed/questions';

/**
 * Switches are 1 or 0, not booleans. The features route turns each into a row, such as
 * {feature_name: 'sms', active: 1}.
 */
const features = {
  sms: 1,
  isCitySearchEnabled: 1,
  peerDescription: 1,
  isIpgeolocationEnabled: 1,
  isApiipEnabled: 0,
  halviras_v2: 1,
  halviras_v2_coming_soon: 0,
  specialEventNew: 0,
};

/** What the application asks for before anybody has signed in. */
export const applicationRoutes: PublicRoutes = {
  'vt7PersonalCall/vt7CheckActionVersionWithUserIDRoute': () => ({needUpdate: false, isUnderMaintenance: false}),
  'vt7AppCall/vt7GetAppFeaturesRoute': () => ({
    features: Object.entries(features).map(([feature_name, active]) => ({feature_name, active})),
  }),
  'vt7AppCall/vt7GetDynamicLinksRoute': () => ({
    result: ['android', 'ios'].map(platform => ({platform, name: 'recaptchaType', url: 'OFF'})),
  }),
  'vt7UserQuizCall/initializeNewQuiz': () => questionnaire,
  'vt7UserQuizCall/vt7GetGCCCountriesRoute': () => ['AE', 'BH', 'KW', 'OM', 'QA', 'SA'],
  'vt7ContactCall/vt7SendContactEmailRouteWithRecaptcha': (body, state) => {
    const email = text(body.email);
    if (!/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email)) throw new Refusal('INVALID_EMAIL');
    // Records an acknowledgement to the sender; the rest of the request is not kept.
    state.mail.push({to: email, subject: 'We received your request', sentOn: state.now()});
  },
  'vt7UserCall/vt7LogRequestRoute': () => ({}),
  'ping/checkTime': (_body, state) => ({time: state.now()}),
};
