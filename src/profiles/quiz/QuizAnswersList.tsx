import {type ReactNode, useCallback, useEffect, useRef} from 'react';
import {type FlatList, StyleSheet, View} from 'react-native';
import type {QuizQuestionEntry} from '../../core/records/quizMap';
import {Spacer} from '../../ui/layout/Spacer';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getPersonalStore} from '../own/PersonalStore';
import {getPeerStore} from '../peers/PeerStore';
import {ProfileIdFooter} from './ProfileIdFooter';
import {QuizAnswerEditCard} from './QuizAnswerEditCard';
import {QuizAnswerViewCard} from './QuizAnswerViewCard';

const FIRST_ROWS = 15;
const getKey = ({questionID}: QuizQuestionEntry) => String(questionID ?? 0);

const RowGap = withLiteObserverAndTheme(function RowGap({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  if (!getPersonalStore().isEditing) return <Spacer top={4.43 * unitY} />;
  const line = {width: 79.2 * unitX, height: 1.5 * StyleSheet.hairlineWidth, backgroundColor: newHvColors.GRAY_STROKE};
  return (
    <View style={{height: 10 * unitY, justifyContent: 'center', alignItems: 'center'}}>
      <View style={line} />
    </View>
  );
});

const QuizAnswersListFooter = withLiteObserverAndTheme<{myProfile: boolean}>(function QuizAnswersListFooter({theme, myProfile}) {
  const {isEditing} = getPersonalStore();
  const rest = myProfile ? (isEditing ? 39 : 24) : 20;
  return (
    <View style={{alignItems: 'center', paddingTop: 4.4 * theme.unitY, paddingBottom: rest * theme.unitY}}>
      <ProfileIdFooter myProfile={myProfile} />
    </View>
  );
});

type Props = {userID: number; myProfile: boolean; header: ReactNode};

/** The list that carries a whole profile: its upper part, a card for each question, and the foot. */
export const QuizAnswersList = withLiteObserverAndTheme<Props>(function QuizAnswersList({theme, userID, myProfile, header}) {
  const {isEditing, quizToArray, editQuizArray} = getPersonalStore();
  const list = useRef<FlatList<QuizQuestionEntry>>(null);
  useEffect(() => list.current?.scrollToOffset({offset: 0, animated: false}), [isEditing]);
  const renderCard = useCallback(
    ({item}: {item: QuizQuestionEntry}) =>
      isEditing ? (
        <QuizAnswerEditCard item={item} myProfile={myProfile} />
      ) : (
        <QuizAnswerViewCard item={item} myProfile={myProfile} userID={userID} />
      ),
    [myProfile, userID, isEditing],
  );
  const ownRows = isEditing ? editQuizArray : quizToArray;
  return (
    <Vt7FlatList
      refOfFlatlist={list}
      data={myProfile ? ownRows : getPeerStore(userID).quizToArray}
      keyExtractor={getKey}
      renderItem={renderCard}
      initialNumToRender={FIRST_ROWS}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={RowGap}
      ListHeaderComponent={<Spacer bottom={4.4 * theme.unitY}>{header}</Spacer>}
      ListFooterComponent={<QuizAnswersListFooter myProfile={myProfile} />}
    />
  );
});
