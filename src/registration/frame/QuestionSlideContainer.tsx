import {type ReactNode, useEffect} from 'react';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getAnimateView} from '../questionnaire/AnimateView';
import {getPreSocialStore} from '../questionnaire/PreSocial';
import {isCountryQuestion} from './QuestionTitleBlock';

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
  const isTall = isCountryQuestion(getPreSocialStore().presocialQuestion?.name ?? '') && getKeyBoardStore().isKeyboardOpen;
  return (
    <HorizontalSlideView>
      <FlexBox fDirection="column" fAlign="center" style={{width: 108 * theme.unitX, height: (isTall ? 125 : 102) * theme.unitY}}>
        {children}
      </FlexBox>
    </HorizontalSlideView>
  );
});
