import {type ReactNode, useEffect} from 'react';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAnimateView} from '../questionnaire/AnimateView';
import {getPreSocialStore} from '../questionnaire/PreSocialStore';
import {isCountryQuestion, QUESTION_HEIGHT} from './QuestionTitleBlock';

type Props = {children: ReactNode};

export const HorizontalSlideView = withLiteObserver<Props>(function HorizontalSlideView({children}) {
  const {viewTranslate, duration} = getAnimateView();
  const offset = useSharedValue(viewTranslate);
  useEffect(() => {
    offset.value = withTiming(viewTranslate, {duration});
  }, [viewTranslate, duration]);
  const slide = useAnimatedStyle(() => ({transform: [{translateX: offset.value}]}));
  return <Animated.View style={slide}>{children}</Animated.View>;
});

/** The part of the page that changes with the question. */
export const QuestionSlideContainer = withLiteObserverAndTheme<Props>(function QuestionSlideContainer({theme, children}) {
  const {unitX, unitY} = theme;
  const {isKeyboardOpen, keyBoardExtraBottom} = getKeyBoardStore();
  const isCountry = isCountryQuestion(getPreSocialStore().presocialQuestion?.name ?? '');
  // A list of countries also takes the room of the title. A single field takes no more than its own.
  const besideKeyboard = isCountry ? QUESTION_HEIGHT * unitY - keyBoardExtraBottom : undefined;
  return (
    <HorizontalSlideView>
      <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: isKeyboardOpen ? besideKeyboard : 102 * unitY}}>
        {children}
      </FlexBox>
    </HorizontalSlideView>
  );
});
