import type {ReactNode} from 'react';
import {View} from 'react-native';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

const ROWS = 192;

type Props = {
  /** What stands below the messages, in `unitY`. */
  footerHeight: number;
  children?: ReactNode;
};

/** The room between header and footer. */
export const ChatBody = withLiteObserverAndTheme<Props>(function ChatBody({theme, footerHeight, children}) {
  const {unitX, unitY, getHvHeaderSize} = theme;
  return <View style={{width: 108 * unitX, height: (ROWS - footerHeight) * unitY - getHvHeaderSize('CONVERSATION')}}>{children}</View>;
});
