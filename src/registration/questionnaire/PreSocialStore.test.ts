import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {PublicAPIAdapter} from '../../core/api/PublicAPIAdapter';
import {getMMKVStorageStore} from '../../core/storage/AppCache';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getLocationStore} from '../../profiles/own/LocationStore';
import {getPersonalStore} from '../../profiles/own/PersonalStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getDescriptionStore} from '../description/DescriptionStore';
import {getCustomAnswersByAge} from './ageRules';
import {toggleAnswer, withAnswer} from './answers';
import {clearEducationAndWorkAnswersOnAgeChange} from './clearAnswersOnAgeChange';
import {getPreSocialStore} from './PreSocialStore';
import {validateAnswers} from './validateAnswers';

const answers = (...ids: string[]) =>
  ids.map(answer_id => ({
    answer_id,
    answer_order: 10 - Number(answer_id),
    answer_male_english: `m${answer_id}`,
    answer_female_english: `f${answer_id}`,
  }));
const entry = (order: number, name: string, more: object = {}) => ({
  order,
  level: order,
  id: order + 500,
  name,
  state: name === 'tickBoxQuestion' ? 'quiz' : 'build_profile',
  allowed_answers: 1,
  question_text_male: {ENG: `${name} to him`},
  question_text_female: {ENG: `${name} to her`},
  ...more,
});
const questionnaire = {
  0: entry(0, 'gender'),
  1: entry(1, 'age'),
  2: entry(2, 'tickBoxQuestion', {id: 84, possible_answers: answers('1', '2', '3', '5', '6')}),
  3: entry(3, 'tickBoxQuestion', {id: 108, possible_answers: answers('1', '2', '5')}),
};

const store = getPreSocialStore();
let fetchQuestionnaire: jest.SpyInstance;

beforeEach(() => {
  getMMKVStorageStore().clear();
  store.presocialStates = {};
  store.presocialQuizAnswers.clear();
  AppTranslations.setLanguage('ENG');
  getPersonalStore().editProfileValueInStore('basic_info', 'user_id', 7);
  fetchQuestionnaire = jest.spyOn(PublicAPIAdapter, 'initializeQuizStates').mockResolvedValue(questionnaire);
  jest.spyOn(PrivateAPIAdapter, 'getPersonalFullData').mockResolvedValue({data: {profile: {username: 'Yusuf'}}} as never);
  jest.spyOn(getLocationStore(), 'setLocationFromIP').mockResolvedValue(undefined);
});

const keep = (order: number, data: object = {username: 'Yusuf', gender: 'm', age: 31}) =>
  MMKVStorageAdapter.cacheCallSetUserPresocialInfo({currentState: 'build_profile', currentLevel: 0, order, data: {...data}});

test('a restart finds the question, the answers and both texts again, and asks the server once', async () => {
  keep(1, {username: 'Yusuf', gender: 'm', description: 'me', peerDescription: 'her'});
  MMKVStorageAdapter.cacheCallSetUserPresocialInfo({currentState: 'quiz', currentLevel: 2, order: 3, data: {84: ['3']}});
  await store.start();
  await store.start();
  expect(fetchQuestionnaire).toHaveBeenCalledTimes(1);
  expect(store.presocialQuestion).toMatchObject({order: 3, question_text: 'tickBoxQuestion to him'});
  expect(store.presocialBPAnswers).toMatchObject({username: 'Yusuf', gender: 'm'});
  expect([...(store.presocialQuizAnswers.get(84) ?? [])]).toEqual(['3']);
  expect([getDescriptionStore().description, getDescriptionStore().peerDescription]).toEqual(['me', 'her']);
});

test('whoever signed out before the last question keeps the name', async () => {
  store.presocialBPAnswers = {};
  await store.start();
  expect(store.presocialBPAnswers).toEqual({username: 'Yusuf'});
});

test('a questionnaire that has become shorter goes on at its last question', async () => {
  keep(9);
  await store.start();
  expect([store.currentStateID, store.presocialQuestion?.order]).toEqual([3, 3]);
});

test.each([[null], [undefined], [{}], ['<html>'], [{0: null}]])(
  'without a questionnaire (%j) the member is asked to restart',
  async reply => {
    const open = jest.spyOn(getModalStore(), 'openPopUp').mockReturnValue();
    fetchQuestionnaire.mockResolvedValue(reply);
    await store.start();
    expect(open).toHaveBeenCalledWith(expect.objectContaining({modalType: 'RESTART_MODAL', isClosable: false}));
  },
);

describe('from question to question', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a second press, and one that leads nowhere, change nothing', async () => {
    await store.start();
    const move = {state: 'build_profile', level: 0, data: {age: 31}} as const;
    const moves = [
      store.setQuestion({...move, questionOrder: 1, type: 'NEXT'}),
      store.setQuestion({...move, questionOrder: 2, type: 'NEXT'}),
    ];
    await jest.advanceTimersByTimeAsync(1000);
    await Promise.all(moves);
    await store.setQuestion({...move, questionOrder: -1, type: 'PREVIOUS'});
    expect([store.currentStateID, store.presocialQuestion?.order, store.isNextLoading]).toEqual([1, 1, false]);
    expect(MMKVStorageAdapter.cacheCallGetUserPresocialInfo()).toMatchObject({order: 1, userData: {age: 31}});
  });
});

test('another gender drops every answer but the name, on the phone too', async () => {
  keep(3);
  await store.start();
  await store.onGenderPress('m');
  expect(store.presocialBPAnswers.age).toBe(31);
  store.setIsGpsEnabled(true);
  await store.onGenderPress('f');
  expect(store.presocialBPAnswers).toEqual({username: 'Yusuf', gender: 'f'});
  expect(store.isGPSEnabled).toBe(false);
  expect(MMKVStorageAdapter.cacheCallGetUserPresocialInfo()).toMatchObject({order: 0, userData: {username: 'Yusuf'}});
});

test.each([
  [19, ['1', '2'], ['2', '1']],
  [21, ['1', '2', '3'], ['2', '1']],
  [24, ['1', '2', '3', '5'], ['2', '1']],
  [35, ['1', '2', '3', '5', '6'], ['5', '2']],
  [-1, ['1', '2', '3', '5', '6'], ['5', '2', '1']],
])('at the age of %i', async (age, education, work) => {
  const left = (id: number, ids: string[]) => getCustomAnswersByAge(id, answers(...ids), age).map(({answer_id}) => answer_id);
  expect(left(84, ['1', '2', '3', '5', '6'])).toEqual(education);
  expect(left(108, ['5', '2', '1'])).toEqual(work);
});

test('an age that rules out both answers leads back to the first of them after a restart', async () => {
  keep(3);
  await store.start();
  store.onChangeUserQuizData(84, ['5']);
  store.onChangeUserQuizData(108, ['5']);
  await clearEducationAndWorkAnswersOnAgeChange(19);
  expect(store.presocialQuizAnswers.size).toBe(0);
  expect(MMKVStorageAdapter.cacheCallGetUserPresocialInfo()).toMatchObject({order: 2, quizData: {84: [], 108: []}});
});

test.each([
  [['a'], 'b', 2, ['a', 'b']],
  [['a', 'b'], 'c', 2, ['b', 'c']],
  [['b', 'c'], 'b', 2, ['c']],
  [['c'], '-1', 2, ['-1']],
  [['-1'], 'a', 2, ['a']],
  [['a'], 'b', 1, ['b']],
])('%j and a press on %s', (chosen, answer, allowed, left) => expect(toggleAnswer(chosen, answer, allowed)).toEqual(left));

test.each([
  ['age', '29', {age: 29}],
  ['age', '', {age: ''}],
  ['religion_subreligion', '2_5', {religion: '2', subreligion: '5'}],
  ['religion_subreligion', '', {}],
] as const)('%s "%s"', (key, value, kept) => expect(withAnswer({}, key, value)).toEqual(kept));

test.each([
  ['age', [17, 78, '', undefined], [18, 77]],
  ['weight', [29, 120], [30, 119, '65']],
  ['height', [119, 220], [120, 219]],
  ['origin_country', ['', 'none', undefined], ['EG']],
] as const)('%s has its limits', (key, refused, accepted) => {
  const name = key === 'origin_country' ? 'nationality' : key;
  const isAccepted = (value: unknown) => {
    store.presocialBPAnswers = {[key]: value};
    return validateAnswers(name, 1);
  };
  expect(refused.map(isAccepted)).toEqual(refused.map(() => false));
  expect(accepted.map(isAccepted)).toEqual(accepted.map(() => true));
});
