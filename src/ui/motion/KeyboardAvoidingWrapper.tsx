import type {ReactNode} from 'react';
import {FlexBox} from '../layout/FlexBox';
import {withLiteObserverAndTheme} from '../theme/observers';

type Props = {
  /** How far the content is lifted above its place. */
  offset: number;
  height?: number;
  /** A new one rebuilds the content. */
  userID?: number | string;
  children?: ReactNode;
};

/**
 * Stands at the foot of a page, which no system moves for the keyboard.
 * React Native's own view measures within its parent, and hardly lifts what stands in a box of its own.
 */
export const KeyboardAvoidingWrapper = withLiteObserverAndTheme<Props>(function KeyboardAvoidingWrapper({
  theme,
  offset,
  height,
  userID,
  children,
}) {
  return (
    <FlexBox key={String(userID)} fDirection="column" fAlign="center" style={{width: 108 * theme.unitX, height, bottom: offset}}>
      {children}
    </FlexBox>
  );
});
