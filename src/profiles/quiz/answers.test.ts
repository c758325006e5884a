import {getUserProfileData} from '../../core/records/ProfileRecord';
import {session} from '../../core/session';
import {toggleAnswer} from '../../registration/questionnaire/answers';
import {getPeerStore} from '../peers/PeerStore';
import {type AttributeType, getUserQuizCardsData} from './attributes';

test.each<[string, (string | number)[], number, string | number, (string | number)[]]>([
  ['the only answer', ['1'], 1, '1', []],
  ['another of one', ['1'], 1, '2', ['2']],
  ['a second of three', ['1'], 3, '2', ['1', '2']],
  ['one of two that came as a number', ['1', '2'], 3, 2, ['1']],
  ['a fourth of three', ['1', '2', '3'], 3, '4', ['2', '3', '4']],
  ['after passing over', [-1], 3, '2', ['2']],
])('pressing %s', (_case, answers, allowedAnswers, value, expected) => {
  expect(toggleAnswer(answers, value, allowedAnswers)).toEqual(expected);
});

test.each<[AttributeType, Record<string, unknown>, string, boolean]>([
  ['AGE', {age: 28}, '28 years old', true],
  ['HEIGHT', {height: 0}, '- Cm', false],
  ['TRIBE', {tribe: -1}, 'Unanswered', false],
  ['TRIBE', {tribe: '-1'}, 'Unanswered', false],
  ['SMOKE', {smoke: 0}, 'Unanswered', false],
  ['MARITAL_STATUS', {marital_status: 'none'}, 'Unanswered', false],
  ['RELIGION', {religion: 'unknown'}, '', true],
  ['EDUCATION', {}, '', false],
])('%s of %j', (type, profile, value, isAnswered) => {
  session.setLanguage('ENG');
  getPeerStore(9).setPeerProfile(getUserProfileData(profile));
  expect(getUserQuizCardsData(9, 'f', type, false)).toEqual({value, isAnswered});
});
