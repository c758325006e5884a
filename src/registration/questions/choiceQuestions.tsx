import {withLiteObserver} from '../../ui/theme/observers';
import type {AnswerKey} from '../questionnaire/answers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {AnswerList} from './AnswerList';

const record = (key: AnswerKey) => (value: string) => getPreSocialStore().onChangeUserBPData(key, value);

export const ReligionQuestion = withLiteObserver(function ReligionQuestion() {
  const {religion = '', subreligion = ''} = getPreSocialStore().presocialBPAnswers;
  return <AnswerList selected={[`${religion}_${subreligion}`]} onChoose={record('religion_subreligion')} />;
});

export const MaritalStatusQuestion = withLiteObserver(function MaritalStatusQuestion() {
  const {marital_status = 'none'} = getPreSocialStore().presocialBPAnswers;
  return <AnswerList selected={[marital_status]} onChoose={record('marital_status')} />;
});

export const MarriageReadinessQuestion = withLiteObserver(function MarriageReadinessQuestion() {
  const {marriage_readiness = -1} = getPreSocialStore().presocialBPAnswers;
  return <AnswerList selected={[String(marriage_readiness)]} onChoose={record('marriage_readiness')} />;
});

export const TickBoxQuestion = withLiteObserver(function TickBoxQuestion() {
  const {presocialQuestion, presocialQuizAnswers, onChangeTickBoxAnswer} = getPreSocialStore();
  const {id: questionID = 0, allowed_answers: allowedAnswers = 1} = presocialQuestion ?? {};
  return (
    <AnswerList
      selected={(presocialQuizAnswers.get(questionID) ?? []).map(String)}
      onChoose={answer => onChangeTickBoxAnswer({answer, questionID, allowedAnswers})}
    />
  );
});
