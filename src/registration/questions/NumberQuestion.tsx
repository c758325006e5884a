import {CommonHelpers} from '../../core/CommonHelpers';
import type {TextKey} from '../../i18n/AppTranslations';
import type {IconName} from '../../ui/icons/Icon';
import {withLiteObserver} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {RegistrationTextField} from './RegistrationTextField';

type NumberKey = 'age' | 'weight' | 'height';

const fields: Record<NumberKey, {maxLength: number; icon: IconName; placeholder: TextKey}> = {
  age: {maxLength: 2, icon: 'AGE', placeholder: 'USER_AGE'},
  weight: {maxLength: 3, icon: 'WEIGHT', placeholder: 'WEIGHT'},
  height: {maxLength: 3, icon: 'HEIGHT', placeholder: 'HEIGHT'},
};

const NumberQuestion = withLiteObserver<{name: NumberKey}>(function NumberQuestion({name}) {
  const {presocialBPAnswers, onChangeUserBPData} = getPreSocialStore();
  const answer = presocialBPAnswers[name];
  return (
    <RegistrationTextField
      {...fields[name]}
      value={typeof answer === 'number' && answer >= 0 ? String(answer) : ''}
      setValue={text => onChangeUserBPData(name, CommonHelpers.changeArabicNumbersToEnglish(text))}
      keyboardType="phone-pad"
    />
  );
});

export const AgeQuestion = () => <NumberQuestion name="age" />;
export const WeightQuestion = () => <NumberQuestion name="weight" />;
export const HeightQuestion = () => <NumberQuestion name="height" />;
