import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {FlexBox} from '../../ui/layout/FlexBox';
import type {AlignItems} from '../../ui/theme/direction';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {BUBBLE_RADIUS, getBottomCorners} from './bubbleStyles';

type Props = {
  fDirection?: 'row' | 'column';
  fAlign?: AlignItems;
  isReceived?: boolean;
  /** All but the lower corners. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Unused: the bubbles take their corners from `getCorners`. */
export const ChatBubbleFrame = withLiteObserverAndTheme<Props>(function ChatBubbleFrame({theme, isReceived, style, ...box}) {
  const corners = getBottomCorners(isReceived ? 'received' : 'sent', BUBBLE_RADIUS * theme.childX);
  return <FlexBox {...box} style={{...StyleSheet.flatten(style), ...corners}} />;
});
