import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {defaultProfileData, getUserProfileData} from '../../core/records/ProfileRecord';
import type {QuizMap} from '../../core/records/quizMap';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getModalStore} from '../../shell/popups/ModalStore';
import {chooseAnswer, chooseQuizAnswers, getChosenAnswer} from './basicAnswers';
import {checkCanEditProfileField, checkShouldFetchEditAttributes, LIMITED_EDIT_FIELDS} from './editLimits';
import {getPersonalStore} from './PersonalStore';
import {submitProfileEdit} from './saveProfileEdit';

const profile = getUserProfileData({
  ...defaultProfileData,
  user_id: 7,
  age: 30,
  religion: 'muslim',
  subreligion: 'other',
  marriage_readiness: 1,
});
const quiz = Object.fromEntries([202, 108, 205].map(questionID => [questionID, {questionID, answers: ['1']}])) as unknown as QuizMap;
const getEditDate = MMKVStorageAdapter.cacheCallGetProfileFieldEditDate;

beforeEach(async () => {
  getMMKVStorageStore().clear();
  getModalStore().resetPopUpsInCaseBlocked();
  const store = getPersonalStore();
  store.resetProfileEdit();
  store.setProfile(profile);
  await store.setDataQuiz(quiz, true);
  store.setEditing(true);
});

const edit = () => {
  chooseAnswer('age', '31');
  chooseAnswer('religion_subreligion', 'muslim_sunnite');
  chooseAnswer('marriage_readiness', '3');
  getPersonalStore().setQuizQuestionIDsToChange(202, ['2']);
  getPersonalStore().setQuizQuestionIDsToChange(108, ['5']);
};

test('what the server takes is kept, and its limits begin', async () => {
  MMKVStorageAdapter.cacheCallSetTimedPersonalProfile(12345);
  edit();
  const send = jest.spyOn(PrivateAPIAdapter, 'submitEditProfile').mockResolvedValue({status: 'OK'} as never);
  await submitProfileEdit();
  expect(send).toHaveBeenCalledWith({
    profileDataChanges: {age: 31, religion: 'muslim', subreligion: 'sunnite', marriage_readiness: '3'},
    quizDataChanges: {202: ['2'], 108: ['5'], 71: ['3']},
  });
  const store = getPersonalStore();
  expect([store.isEditing, store.isReady, store.hasEditedProfile]).toEqual([false, true, false]);
  // The next start has nothing to load.
  expect(MMKVStorageAdapter.cacheCallGetTimedPersonalProfile()).toBe(12345);
  expect(MMKVStorageAdapter.cacheCallGetUserProfileInfo()).toMatchObject({
    state: 'matches',
    basic_info: {age: 31, smoke: '2'},
    religion: {subreligion: 'sunnite'},
    marriage: {marriage_readiness: '3'},
  });
  expect(MMKVStorageAdapter.cacheCallGetUserQuiz()).toMatchObject({202: {answers: ['2']}, 205: {answers: ['1']}});
  expect(LIMITED_EDIT_FIELDS.filter(field => getEditDate(field) !== null)).toEqual(['USER_AGE', 'WORK']);
});

test.each([
  ['refusal', {status: 'ERROR', errorCode: 'INVALID_AGE'}],
  ['missing answer', undefined],
])('a %s changes nothing, and the changes wait for another try', async (_case, reply) => {
  edit();
  jest.spyOn(PrivateAPIAdapter, 'submitEditProfile').mockResolvedValue(reply as never);
  await submitProfileEdit();
  const store = getPersonalStore();
  expect([store.isEditing, store.isReady, getChosenAnswer('age')]).toEqual([true, true, '31']);
  expect([store.myProfile.basic_info.age, getEditDate('USER_AGE'), getModalStore().modalToShow.modalType]).toEqual([
    30,
    null,
    'ERROR_MODAL',
  ]);
});

test('going back to the saved answers leaves nothing to save', () => {
  edit();
  chooseAnswer('age', '30');
  chooseAnswer('religion_subreligion', 'muslim_other');
  chooseAnswer('marriage_readiness', '1');
  getPersonalStore().setQuizQuestionIDsToChange(202, ['1']);
  getPersonalStore().setQuizQuestionIDsToChange(108, ['1']);
  expect(getPersonalStore().hasEditedProfile).toBe(false);
});

test('the readiness to marry is one answer in two places: the last choice counts', async () => {
  const store = getPersonalStore();
  await store.setDataQuiz({71: {questionID: 71, answers: ['1']}} as unknown as QuizMap, false);
  const shown = () => [getChosenAnswer('marriage_readiness'), store.editQuizArray[0]?.answers];
  chooseAnswer('marriage_readiness', '3');
  chooseQuizAnswers(71, ['2']);
  expect(shown()).toEqual(['2', ['2']]);
  chooseAnswer('marriage_readiness', '3');
  expect(shown()).toEqual(['3', ['3']]);
  chooseQuizAnswers(71, ['1']);
  expect([...shown(), store.hasEditedProfile]).toEqual(['1', ['1'], false]);
});

const hour = 3_600_000;
test.each([
  ['never changed', 'WEIGHT', null, true],
  ['changed 179 days and 11 hours ago', 'WEIGHT', -(179 * 24 + 11) * hour, false],
  ['changed 179 days and 12 hours ago', 'WEIGHT', -(179 * 24 + 12) * hour, true],
  ['without a limit', 'USER_RELIGION', -hour, true],
])('a field %s', (_case, field, offset, canEdit) => {
  if (offset !== null) MMKVStorageAdapter.cacheCallSetProfileFieldEditDate(field, Date.now() + offset);
  expect(checkCanEditProfileField(field)).toBe(canEdit);
  expect(getModalStore().modalToShow.modalType !== '').toBe(field === 'WEIGHT');
});

test('the server is asked for the last changes until all are known', async () => {
  const ask = jest.spyOn(PrivateAPIAdapter, 'getUserEditAttributes').mockResolvedValueOnce(undefined);
  await checkShouldFetchEditAttributes();
  MMKVStorageAdapter.cacheCallSetProfileFieldEditDate('USER_AGE', Date.now());
  const data = [{attribute_name: 'HEIGHT', updated_on: new Date(Date.now() - 240 * hour).toISOString()}];
  ask.mockResolvedValue({status: 'OK', data} as never);
  await checkShouldFetchEditAttributes();
  await checkShouldFetchEditAttributes();
  expect(ask).toHaveBeenCalledTimes(2);
  expect([checkCanEditProfileField('HEIGHT'), checkCanEditProfileField('WEIGHT')]).toEqual([false, true]);
});
