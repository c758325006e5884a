import {getAppConfig} from '../../config/AppConfig';
import {DescriptionStatusEnum} from '../../config/enumerations';
import {languageNames} from '../../config/languages';
import type {ServerProfileData} from '../../core/records/ProfileRecord';
import {questionsIds} from '../../core/records/questionsIds';
import type {QuizAnswerOption, QuizMap} from '../../core/records/quizMap';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getDescriptionStore} from '../description/DescriptionStore';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import type {RegistrationStateRecord, ServerAnswer} from '../questionnaire/RegistrationQuestion';

/** The new member's profile, in the server's form, until the server's own arrives. */
export const getFinalData = (): ServerProfileData => {
  const {presocialBPAnswers: answers, presocialQuizAnswers} = getPreSocialStore();
  const {description, peerDescription} = getDescriptionStore();
  const answersTo = (questionID: number, missing: unknown) => presocialQuizAnswers.get(questionID)?.slice() ?? missing;
  const language = MMKVStorageAdapter.cacheCallGetLanguage();
  return {
    user_id: session.userID,
    uuid: session.uuid,
    username: answers.username ?? '',
    gender: answers.gender ?? '',
    age: answers.age ?? -1,
    weight: answers.weight ?? 0,
    height: answers.height ?? 0,
    drink: answersTo(questionsIds.DRINK_NEW_QUESTION_ID, -1),
    smoke: answersTo(questionsIds.SMOKE_NEW_QUESTION_ID, ''),
    tribe: answersTo(questionsIds.TRIBE_NEW_QUESTION_ID, -1),
    skin_color: answersTo(questionsIds.SKIN_COLOR_NEW_QUESTION_ID, -1),
    relation_type: answersTo(questionsIds.RELATION_NEW_QUESTION_ID, -1),
    residence_city_name: answers.residence_city ?? '',
    residence_city_name_back_up: answers.residence_city ?? '',
    residence_country: answers.residence_country ?? '',
    origin_country: answers.origin_country ?? '',
    latitude: answers.latitude ?? 0,
    longitude: answers.longitude ?? 0,
    religion: answers.religion ?? '',
    subreligion: answers.subreligion ?? '',
    marital_status: answers.marital_status ?? '',
    marriage_readiness: answers.marriage_readiness ?? -1,
    description,
    description_status: DescriptionStatusEnum.PENDING,
    description_language: language,
    peerDescription,
    peerDescriptionStatus: DescriptionStatusEnum.PENDING,
    peerDescriptionLanguage: language,
    app_language: language,
    is_favorite: 0,
    is_liked: 0,
    last_login: -1,
    match_status: '',
    state: '',
    status: 'active',
    app_store_version: getAppConfig().version.appVersion,
    blocked: {is_peer_blocked: false, is_user_blocked: false},
    publicId: '',
  };
};

const getAnswers = (answers: ServerAnswer[]): QuizAnswerOption[] => {
  const wording = session.gender === 'm' ? 'male' : 'female';
  const language = languageNames[AppTranslations.languageInForce];
  return answers.map(
    answer =>
      ({...answer, answer_value: String(answer.answer_id), answer_text: answer[`answer_${wording}_${language}`] ?? ''}) as QuizAnswerOption,
  );
};

const isEntryOf = (questionID: number) => (entry: RegistrationStateRecord) => entry.id === questionID;

/** The answered questions as the profile keeps them. */
export const getQuizFinalData = (): QuizMap => {
  const {presocialStates, presocialQuizAnswers} = getPreSocialStore();
  const wording = session.gender === 'm' ? 'question_text_male' : 'question_text_female';
  const quiz: QuizMap = {};
  for (const [questionID, answers] of presocialQuizAnswers) {
    const entry = Object.values(presocialStates).find(isEntryOf(questionID));
    // The questionnaire may have changed since it was answered.
    if (!entry) continue;
    quiz[questionID] = {
      question_text_male: entry.question_text_male,
      question_text_female: entry.question_text_female,
      questionText: entry[wording]?.[AppTranslations.languageInForce] ?? '',
      questionType: entry.name === 'tickBoxQuestion' ? 2 : 0,
      allowedAnswers: entry.allowed_answers ?? 1,
      availableAnswers: getAnswers(entry.possible_answers ?? []),
      answers: answers.slice(),
      questionID,
    } as QuizMap[string];
  }
  return quiz;
};
