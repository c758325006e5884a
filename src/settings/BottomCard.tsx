import type {ReactNode} from 'react';
import {AnimatedBox} from '../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../ui/theme/observers';

/** Slides up to the foot of its page. The height is in rows of the page. */
export const BottomCard = withLiteObserverAndTheme<{height: number; children: ReactNode}>(function BottomCard({theme, height, children}) {
  const {unitX, unitY, newHvColors} = theme;
  const card = {
    width: 108 * unitX,
    height: height * unitY,
    alignItems: 'center',
    backgroundColor: newHvColors.WHITE,
    borderTopLeftRadius: 6.6 * unitX,
    borderTopRightRadius: 6.6 * unitX,
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={200} iterations={1} avoidKeyboard style={card}>
      {children}
    </AnimatedBox>
  );
});
