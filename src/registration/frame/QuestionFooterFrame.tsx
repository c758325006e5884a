import type {ReactNode} from 'react';
import {FlexBox} from '../../ui/layout/FlexBox';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {children: ReactNode};

/** Stays above the keyboard. */
export const QuestionFooterFrame = withLiteObserverAndTheme<Props>(function QuestionFooterFrame({theme, children}) {
  const {unitX, unitY, newHvColors} = theme;
  const frame = {
    width: 108 * unitX,
    height: 37.2 * unitY,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: newHvColors.BACKGROUND,
  } as const;
  return (
    <AnimatedBox type="NONE" duration={1} iterations={1} avoidKeyboard style={frame}>
      {children}
    </AnimatedBox>
  );
});

export const PossibleAnswersHintFrame = withLiteObserverAndTheme<Props>(function PossibleAnswersHintFrame({theme, children}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  const pill = {
    width: 99 * childX,
    minHeight: 9 * childY,
    borderRadius: 11 * childX,
    justifyContent: 'center',
    backgroundColor: newHvColors.BABY_PINK,
  } as const;
  return (
    <FlexBox fDirection="column" fAlign="center" style={{width: 108 * unitX, height: 16.2 * unitY, justifyContent: 'center'}}>
      <FlexBox fDirection="column" fAlign="center" style={pill}>
        {children}
      </FlexBox>
    </FlexBox>
  );
});
