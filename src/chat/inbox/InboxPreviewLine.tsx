import {View} from 'react-native';
import {Icon} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {MessageStatusTicks} from '../message/MessageStatusTicks';

type Props = {
  /** A voice note's length, else what to say of the message. */
  text: string;
  type: string;
  isSeen: number;
  /** Only of the member's own messages. */
  status?: string;
};

/** The last message in one line. */
export const InboxPreviewLine = withLiteObserverAndTheme<Props>(function InboxPreviewLine({theme, text, type, isSeen, status}) {
  const {unitX, unitY, childX, newHvColors} = theme;
  const isVoice = type === 'voice';
  const color = isVoice && isSeen === 1 ? newHvColors.GREEN : newHvColors.NAVY;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 62 * unitX, height: 5.4 * unitY, justifyContent: 'flex-end', gap: 1.1 * childX}}
    >
      <ThemedText
        fontSize={3.3}
        fontFamily="REGULAR"
        textAlign="right"
        numberOfLines={1}
        color={color}
        style={{maxWidth: (status || isVoice ? 55.9 : 62) * unitX}}
      >
        {text}
      </ThemedText>
      {isVoice && <Icon name="MIC" size={4.4 * childX} color={color} reversed={false} />}
      {!!status && (
        <View style={{width: 5 * childX, height: 5 * childX}}>
          <MessageStatusTicks status={status} isSeen={isSeen} type={type} notSeenTicksColor={newHvColors.NAVY} isInbox />
        </View>
      )}
    </FlexBox>
  );
});
