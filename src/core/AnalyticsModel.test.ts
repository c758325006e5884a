import {analytics} from '../platform/reports/analytics';
import {facebookEvents} from '../platform/reports/facebookEvents';
import {
  getAnalyticsStore,
  sendAnalyticsEducationProperty,
  sendAnalyticsFirstTime,
  sendEditProfileAnalytics,
  sendGenderAnalytics,
  sendHasTwoSidedAnalytics,
  sendPreSocialAnalytics,
  sendQuestionAnalytics,
  sendTakePledgeAnalytics,
  sendVerifiedRegisterAnalytics,
} from './AnalyticsModel';
import {session} from './session';
import {getMMKVStorageStore} from './storage/AppCache';

let sent: string[];

beforeEach(() => {
  getMMKVStorageStore().clear();
  sent = [];
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  jest.spyOn(analytics, 'logEvent').mockImplementation(async name => void sent.push(name));
  jest.spyOn(analytics, 'setUserProperty').mockImplementation(async (name, value) => void sent.push(`${name}=${value}`));
});

test.each([
  ['questions 1 to 20', () => [0, 20, 21].map(sendQuestionAnalytics), ['HV_Q_Order20']],
  ['education', () => ['2', '4'].map(sendAnalyticsEducationProperty), ['HV_Education=HS', 'HV_Education=']],
  ['a first open, once', () => [1, 2].map(() => sendAnalyticsFirstTime()), ['HV_First_Open']],
  ['a pledge, once', () => [1, 2].map(() => sendTakePledgeAnalytics()), ['HV_Pledge_Taken']],
  [
    'the first two-sided conversation, never its end',
    () => [false, true, false, true].map(sendHasTwoSidedAnalytics),
    ['HV_2sided=No', 'HV_2sided=Yes'],
  ],
  [
    'edited fields that are followed',
    () => {
      sendEditProfileAnalytics('weight', 70);
      sendEditProfileAnalytics('marital_status', '');
      sendEditProfileAnalytics('marital_status', 'divorced');
      sendEditProfileAnalytics('age', 30);
    },
    ['HV_MaritalStatus=DI', 'HV_Age=30'],
  ],
  ['known ways to verify', () => ['fax', 'sms'].map(sendVerifiedRegisterAnalytics), ['HV_Verification_Type=SMS', 'HV_Verified']],
  [
    'the picture step',
    () => sendPreSocialAnalytics({state: 'upload', answers: {picture: 'NO_PICTURE'}}),
    ['HV_UploadPicture', 'HV_Picture_Status=No'],
  ],
])('reports %s', (_case, act, expected) => {
  act();
  expect(sent).toEqual(expected);
});

test('a gender is reported when chosen, and again only when it changed', () => {
  const choose = (gender: string) => session.setMember({userID: 7, uuid: 'u', gender});
  choose('');
  sendGenderAnalytics();
  choose('f');
  sendGenderAnalytics({shouldUpdate: true});
  expect(sent).toEqual([]);
  sendGenderAnalytics();
  expect(sent).toEqual(['HV_ProfileComplete=No', 'HV_Gender=F', 'HV_Gender', 'HV_Gender_Female']);
  sent = [];
  sendGenderAnalytics({shouldUpdate: true});
  choose('m');
  sendGenderAnalytics({shouldUpdate: true});
  expect(sent).toEqual(['HV_Gender=M']);
});

test('an event that the service refuses goes nowhere else and fails nobody', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(analytics, 'logEvent').mockRejectedValue(new Error('refused'));
  const facebook = jest.spyOn(facebookEvents, 'logEvent');
  await getAnalyticsStore().sendEvent('HV_App_Start');
  expect(facebook).not.toHaveBeenCalled();
});
