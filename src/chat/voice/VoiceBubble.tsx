import {View, type ViewStyle} from 'react-native';
import {Icon} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {BUBBLE_RADIUS, getCorners} from '../message/bubbleStyles';
import type {BubbleProps} from '../message/ChatMessage';
import {getTextColors} from '../message/drawText';
import {drawTime} from '../message/drawTime';
import {VoiceNotDownloadedView} from './VoiceNotDownloadedView';
import {VoiceNotePlayer} from './VoicePlayer';

type MarkProps = {isSeen: number | boolean; fill: ColorName};

const VoiceSeenMark = withLiteObserverAndTheme<MarkProps>(function VoiceSeenMark({theme, isSeen, fill}) {
  const seenColor = fill === 'GREEN' ? 'WHITE' : 'GREEN';
  const color = theme.newHvColors[isSeen ? seenColor : 'PURPLE'];
  return <Icon name="MIC" size={4.4 * theme.childX} color={color} reversed={false} />;
});

/** Until the note is on the device, a tap anywhere on the bubble fetches it. */
export const VoiceBubble = withLiteObserverAndTheme<BubbleProps>(function VoiceBubble({theme, place, ...props}) {
  const {look, message, side} = props;
  const {childX, childY, newHvColors} = theme;
  const note = look.getVoiceNote(message);
  const {fill, time} = getTextColors(props);
  const bubble: ViewStyle = {
    ...getCorners(side, BUBBLE_RADIUS * childX),
    width: look.sizes[side].media * childX,
    height: 15.5 * childY,
    backgroundColor: newHvColors[fill],
  };
  const Body = note.isDownloaded ? VoiceNotePlayer : VoiceNotDownloadedView;
  const content = (
    <View style={{flex: 1, flexDirection: 'row', alignItems: 'center'}}>
      <Body {...props} />
      <View style={{flex: 1, alignItems: 'center'}}>
        <VoiceSeenMark isSeen={message.isSeen} fill={fill} />
        {drawTime(theme, message, time)}
      </View>
    </View>
  );
  if (note.isDownloaded) return <View style={[bubble, place]}>{content}</View>;
  return (
    <View style={place}>
      <TouchableBox onPress={note.downloadVoice} disabled={note.isDownloading} style={bubble}>
        {content}
      </TouchableBox>
    </View>
  );
});
