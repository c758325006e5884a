import {StateEnum} from '../../config/enumerations';
import {questionsIds} from '../../core/records/questionsIds';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getAnswersHiddenByAge} from './ageRules';
import {getPreSocialStore} from './PreSocialStore';

/** The first one cleared is where a restart has to go on, so it is written last. */
const LAST_TO_FIRST = [questionsIds.WORK_NEW_QUESTION_ID, questionsIds.EDUCATION_NEW_QUESTION_ID];

/** Drops what nobody of the new age can have answered. */
export const clearEducationAndWorkAnswersOnAgeChange = async (age: number) => {
  const store = getPreSocialStore();
  for (const questionID of LAST_TO_FIRST) {
    const [answer] = store.presocialQuizAnswers.get(questionID) ?? [];
    if (answer === undefined || !getAnswersHiddenByAge(questionID, age).includes(String(answer))) continue;
    store.deleteUserQuizAnswer(questionID);
    const {level = 0, order = 0} = Object.values(store.presocialStates).find(({id}) => id === questionID) ?? {};
    const step = {currentState: StateEnum.quiz, currentLevel: level, order, data: {[questionID]: []}};
    MMKVStorageAdapter.cacheCallSetUserPresocialInfo(step);
  }
};
