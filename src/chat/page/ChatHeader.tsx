import type {ReactNode} from 'react';
import {View} from 'react-native';
import {stepBack} from '../../shell/navigation/stepBack';
import {BackArrowButton} from '../../ui/buttons/BackArrowButton';
import {FlexBox} from '../../ui/layout/FlexBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** Without an action, its place stays empty and the title where it is. */
export const ChatHeader = withLiteObserverAndTheme<{title: ReactNode; action?: ReactNode}>(function ChatHeader({theme, title, action}) {
  const {unitX, newHvColors, getHvHeaderSize} = theme;
  const height = getHvHeaderSize('CONVERSATION');
  const slot = {width: 19 * unitX, height, justifyContent: 'center', alignItems: 'center'} as const;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 108 * unitX, height, justifyContent: 'space-between', backgroundColor: newHvColors.WHITE, zIndex: 1}}
    >
      <View style={slot}>{action}</View>
      <View style={{width: 70 * unitX, height, justifyContent: 'center'}}>{title}</View>
      <BackArrowButton onPress={stepBack} headerSize={height} color={newHvColors.PURPLE} />
    </FlexBox>
  );
});
