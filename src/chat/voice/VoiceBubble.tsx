import {View, type ViewStyle} from 'react-native';
import {Icon} from '../../ui/icons/Icon';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {BUBBLE_RADIUS, getCorners} from '../message/bubbleStyles';
import type {BubbleProps} from '../message/ChatMessage';
import {getTextColors} from '../message/drawText';
import {drawTime} from '../message/drawTime';
import {VoiceNotDownloadedView} from './VoiceNotDownloadedView';
import {VoiceNotePlayer} from './VoicePlayer';

export const VoiceSeenMark = withLiteObserverAndTheme<{isSeen: number | boolean}>(function VoiceSeenMark({theme, isSeen}) {
  const {childX, newHvColors} = theme;
  return <Icon name="MIC" size={4.4 * childX} color={isSeen ? newHvColors.GREEN : newHvColors.PURPLE} reversed={false} />;
});

/** Until the note is on the device, a tap anywhere on the bubble fetches it. */
export const VoiceBubble = withLiteObserverAndTheme<BubbleProps>(function VoiceBubble({theme, look, message, side}) {
  const {childX, childY, newHvColors} = theme;
  const note = look.getVoiceNote(message);
  const {fill, time} = getTextColors(look, message, side);
  const bubble: ViewStyle = {
    ...getCorners(side, BUBBLE_RADIUS * childX),
    width: look.sizes[side].media * childX,
    height: 15.5 * childY,
    backgroundColor: newHvColors[fill],
  };
  const Body = note.isDownloaded ? VoiceNotePlayer : VoiceNotDownloadedView;
  const content = (
    <View style={{flex: 1, flexDirection: 'row', alignItems: 'center'}}>
      <Body look={look} message={message} side={side} />
      <View style={{flex: 1, alignItems: 'center'}}>
        <VoiceSeenMark isSeen={message.isSeen} />
        {drawTime(theme, message, newHvColors[time])}
      </View>
    </View>
  );
  if (note.isDownloaded) return <View style={bubble}>{content}</View>;
  return (
    <TouchableBox onPress={note.downloadVoice} disabled={note.isDownloading} style={bubble}>
      {content}
    </TouchableBox>
  );
});
