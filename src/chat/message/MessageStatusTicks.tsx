import {getIcon, type IconName} from '../../ui/icons/Icon';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {ThemeData} from '../../ui/theme/ThemeData';

type Props = {
  status: string;
  isSeen?: number | boolean;
  type?: string;
  notSeenTicksColor: string;
  isInbox?: boolean;
  /** Pink, unless the bubble is. */
  errorColor?: string;
};

const icons: Record<string, IconName> = {
  loading: 'CLOCK',
  sent: 'DOUBLE_CHECK_LEFT',
  success: 'DOUBLE_CHECK_LEFT',
  error: 'CLOSE',
};

const getColor = ({newHvColors}: ThemeData, {status, isSeen, type, notSeenTicksColor, isInbox, errorColor}: Props) => {
  if (status === 'error') return errorColor ?? newHvColors.PINK;
  if (status !== 'success' || !isSeen) return notSeenTicksColor;
  // A greeting's bubble is green itself.
  return type === 'halvobe_message' && !isInbox ? newHvColors.WHITE : newHvColors.GREEN;
};

/** As a function, so that a message in a long list stays one component. */
export const drawTicks = (theme: ThemeData, ticks: Props) => getIcon(icons[ticks.status] ?? '', 5 * theme.childX, getColor(theme, ticks));

export const MessageStatusTicks = withLiteObserverAndTheme<Props>(function MessageStatusTicks({theme, ...ticks}) {
  return drawTicks(theme, ticks) ?? null;
});
