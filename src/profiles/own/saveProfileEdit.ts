import {sendEditProfileAnalytics} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {questionsIds} from '../../core/records/questionsIds';
import type {QuizQuestionEntry} from '../../core/records/quizMap';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {openErrorPopUp} from '../../shell/popups/notices';
import {type BasicAnswerKey, basicAnswers, toProfileFields} from './basicAnswers';
import {setProfileFieldEdited, setQuizFieldEdited} from './editLimits';
import {getPersonalStore, type PersonalStore} from './PersonalStore';

type Answers = QuizQuestionEntry['answers'];

/** Questions whose answer the profile repeats. */
const profileFields: Partial<Record<number, ['basic_info' | 'marriage', string]>> = {
  [questionsIds.PREY_FREQ_NEW_QUESTION_ID]: ['basic_info', 'pray'],
  [questionsIds.SMOKE_NEW_QUESTION_ID]: ['basic_info', 'smoke'],
  [questionsIds.DRINK_NEW_QUESTION_ID]: ['basic_info', 'drink'],
  [questionsIds.TRIBE_NEW_QUESTION_ID]: ['basic_info', 'tribe'],
  [questionsIds.SKIN_COLOR_NEW_QUESTION_ID]: ['basic_info', 'skin_color'],
  [questionsIds.MARRIAGE_READINESS_NEW_QUESTION_ID]: ['marriage', 'marriage_readiness'],
};

const editProfileDataLocally = (store: PersonalStore, key: BasicAnswerKey, value: string) => {
  const {group, type} = basicAnswers[key];
  for (const [field, fieldValue] of Object.entries(toProfileFields(key, value))) {
    store.editProfileValueInStore(group, field, fieldValue);
    sendEditProfileAnalytics(field, fieldValue);
  }
  setProfileFieldEdited(type);
};

const editQuestionDataLocally = async (store: PersonalStore, questionID: number, answers: Answers) => {
  const profileField = profileFields[questionID];
  if (profileField) store.editProfileValueInStore(...profileField, answers[0]);
  // The server has changed the quiz since.
  else if (!store.myQuizDataMap.has(String(questionID))) await store.getMyProfile();
  store.setQuizDataAnswers(questionID, answers);
  setQuizFieldEdited(questionID);
};

/** Sends what the member has changed. Only what the server took is kept; else the member goes on editing. */
export async function submitProfileEdit() {
  const store = getPersonalStore();
  const answers = [...store.queriedKeysToChange] as [BasicAnswerKey, string][];
  const quizAnswers = new Map(store.quizQuestionIDsToChange);
  store.setIsSaving(true);
  // Should the application be closed meanwhile, the next start asks the server.
  const nextLoad = MMKVStorageAdapter.cacheCallGetTimedPersonalProfile() ?? 0;
  MMKVStorageAdapter.cacheCallSetTimedPersonalProfile(0);
  try {
    const reply = await PrivateAPIAdapter.submitEditProfile({
      quizDataChanges: Object.fromEntries(quizAnswers),
      profileDataChanges: Object.assign({}, ...answers.map(([key, value]) => toProfileFields(key, value))),
    });
    if (reply?.status !== 'OK') return openErrorPopUp(reply?.errorCode);
    store.countEdit();
    for (const [key, value] of answers) editProfileDataLocally(store, key, value);
    for (const [questionID, values] of quizAnswers) await editQuestionDataLocally(store, questionID, values);
    MMKVStorageAdapter.cacheCallReplaceUserProfileInfo({...store.myProfile, state: 'matches'});
    MMKVStorageAdapter.cacheCallReplaceUserQuiz(Object.fromEntries(store.myQuizDataMap));
    MMKVStorageAdapter.cacheCallSetTimedPersonalProfile(nextLoad);
    store.resetProfileEdit();
  } catch (error) {
    getCrashlyticsStore().logError(error, 'submitProfileEdit', {});
    openErrorPopUp();
  } finally {
    store.setIsSaving(false);
  }
}
