import type {ViewStyle} from 'react-native';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import type {MessageSide} from './ChatMessage';

export const BUBBLE_RADIUS = 4.4;

/** Received messages stand where a line begins, sent ones where it ends. */
export const getEdge = (side: MessageSide) => ((side === 'received') === (getAppLanguageStore().appDirection === 'LTR') ? 'left' : 'right');

/** The corner at the screen's edge is square. */
export const getBottomCorners = (side: MessageSide, radius: number): ViewStyle =>
  getEdge(side) === 'left'
    ? {borderBottomLeftRadius: 0, borderBottomRightRadius: radius}
    : {borderBottomLeftRadius: radius, borderBottomRightRadius: 0};

export const getCorners = (side: MessageSide, radius: number): ViewStyle => ({
  borderTopLeftRadius: radius,
  borderTopRightRadius: radius,
  ...getBottomCorners(side, radius),
});
