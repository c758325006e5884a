import {StateEnum} from '../../config/enumerations';
import {sendAnalyticsEducationProperty, sendPreSocialAnalytics} from '../../core/AnalyticsModel';
import {attempt} from '../../core/attempt';
import {questionsIds} from '../../core/records/questionsIds';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getUploadPictureStore} from '../../profiles/upload/UploadPictureStore';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getDescriptionStore} from '../description/DescriptionStore';
import {registerUserData} from '../submission/registerUserData';
import {getPreSocialStore} from './PreSocialStore';
import type {RegistrationQuestion} from './RegistrationQuestion';
import {tellProfileAnswer} from './tellProfileAnswer';
import {validateAnswers} from './validateAnswers';

type Question = Pick<RegistrationQuestion, 'state' | 'level' | 'order' | 'name' | 'id'>;

const noQuestion: Question = {state: StateEnum.build_profile, level: -1, order: 0, name: '', id: -1};
const getQuestion = (): Question => getPreSocialStore().presocialQuestion ?? noQuestion;

const goOn = ({state, level, order}: Question, data: Record<string, unknown>) =>
  getPreSocialStore().setQuestion({questionOrder: order + 1, type: 'NEXT', state, level, data});

const leaveProfileQuestion = async (question: Question) => {
  if (!validateAnswers(question.name, question.id)) return;
  const store = getPreSocialStore();
  await goOn(question, {...store.presocialBPAnswers});
  void attempt('TELL_PROFILE_ANSWER', () => tellProfileAnswer(question.name, store.presocialBPAnswers));
};

const leaveQuizQuestion = async (question: Question) => {
  const answers = getPreSocialStore().presocialQuizAnswers.get(question.id);
  if (!answers || !validateAnswers(question.name, question.id)) return;
  await goOn(question, {[question.id]: [...answers]});
  if (question.id === questionsIds.EDUCATION_NEW_QUESTION_ID) sendAnalyticsEducationProperty(answers[0] ?? '');
};

const leavePictures = async (question: Question) => {
  const [picture] = getUploadPictureStore().picturesToUpload;
  sendPreSocialAnalytics({state: StateEnum.upload, answers: {picture: picture?.sourceToUpload ?? 'NO_PICTURE'}});
  await goOn(question, {});
};

const descriptions = {USER_DESCRIPTION: 'description', PEER_DESCRIPTION: 'peerDescription'} as const;

/** From an editor back to the two cards, and from there into the application. */
const leaveDescriptions = async ({state, level, order}: Question) => {
  const store = getPreSocialStore();
  const texts = getDescriptionStore();
  if (store.alreadySubmitted) return;
  if (texts.descriptionState !== 'CHOOSE_STATE') {
    if (!texts.isEditedTextValid) return;
    const field = descriptions[texts.descriptionState];
    MMKVStorageAdapter.cacheCallSetUserPresocialInfo({currentState: state, currentLevel: level, order, data: {[field]: texts[field]}});
    texts.setDescriptionState('CHOOSE_STATE');
    return;
  }
  if (!texts.isPersonalDescriptionChecked || !texts.isPeerDescriptionChecked) return;
  store.setAlreadySubmitted(true);
  sendPreSocialAnalytics({state: StateEnum.about_you});
  await registerUserData();
};

const leave: Partial<Record<StateEnum, (question: Question) => Promise<void>>> = {
  build_profile: leaveProfileQuestion,
  quiz: leaveQuizQuestion,
  upload: leavePictures,
  about_you: leaveDescriptions,
};

/** Takes the answer and shows the next question; after the last one it registers the member. */
export const onNextPress = async () => {
  if (getPreSocialStore().isMoving) return;
  const question = getQuestion();
  getKeyBoardStore().hideKeyboard();
  await attempt('NEXT_QUESTION', () => leave[question.state]?.(question));
};
