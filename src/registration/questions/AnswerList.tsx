import {View} from 'react-native';
import {Button} from '../../ui/buttons/Button';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import type {RegistrationAnswer} from '../questionnaire/RegistrationQuestion';

const MOST_WITHOUT_SCROLLING = 6;

/** In rows of the screen. */
const getHeight = (count: number) => {
  if (getPreSocialStore().presocialQuestion?.name === 'location') return 30;
  return count > MOST_WITHOUT_SCROLLING ? 16.6 * count : 98;
};

const getKey = ({answer_text, answer_value}: RegistrationAnswer) => `${answer_text}_${answer_value}`;

const Gap = withLiteObserverAndTheme(function Gap({theme}) {
  return <View style={{height: 4 * theme.unitY}} />;
});

type EntryProps = {answer: RegistrationAnswer; isSelected: boolean; onEntryPress: () => void};

const AnswerEntry = withLiteObserver<EntryProps>(function AnswerEntry({answer, isSelected, onEntryPress}) {
  if (!answer.answer_text) return null;
  return (
    <Button
      type="SELECT"
      size="NEW_LARGE"
      isEnabled
      isLoading={false}
      text={answer.answer_text}
      SELECT={{isSelected}}
      onPress={onEntryPress}
    />
  );
});

type Props = {selected: readonly string[]; onChoose: (value: string, index: number) => void};

/** The answers of the shown question, to choose from. */
export const AnswerList = withLiteObserverAndTheme<Props>(function AnswerList({theme, selected, onChoose}) {
  const {order, possible_answers: answers = []} = getPreSocialStore().presocialQuestion ?? {};
  return (
    <Vt7FlatList
      // Each question begins at its first answer.
      key={order}
      data={answers}
      scrollEnabled={answers.length > MOST_WITHOUT_SCROLLING}
      showsVerticalScrollIndicator={false}
      keyExtractor={getKey}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{height: getHeight(answers.length) * theme.unitY, justifyContent: 'center'}}
      renderItem={({item, index}) => (
        <AnswerEntry
          answer={item}
          isSelected={selected.includes(String(item.answer_value))}
          onEntryPress={() => onChoose(item.answer_value, index)}
        />
      )}
    />
  );
});
