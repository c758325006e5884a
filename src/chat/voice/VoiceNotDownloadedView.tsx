import {View} from 'react-native';
import Animated from 'react-native-reanimated';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {ThemedText} from '../../ui/layout/ThemedText';
import {DOWNLOADING_VOICE_SPINNER_DURATION} from '../../ui/motion/durations';
import {useTurning} from '../../ui/motion/Spinner';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {BubbleProps} from '../message/ChatMessage';
import type {VoiceNoteModel} from './VoiceNoteModel';
import {styles, VoiceDurationText} from './VoicePlayer';

const Disc = withLiteObserverAndTheme<{icon: IconName; size: number}>(function Disc({theme, icon, size}) {
  const {childX, newHvColors} = theme;
  const disc = {width: 10 * childX, height: 10 * childX, borderRadius: 10 * childX, backgroundColor: newHvColors.PINK};
  return (
    <View style={[styles.centre, disc]}>
      <Icon name={icon} size={size * childX} color={newHvColors.WHITE} reversed={false} />
    </View>
  );
});

export const VoiceDownloadSpinner = () => (
  <Animated.View style={useTurning(DOWNLOADING_VOICE_SPINNER_DURATION)}>
    <Disc icon="LOADING" size={8} />
  </Animated.View>
);

const VoiceDownloadIcon = withLiteObserverAndTheme<{note: VoiceNoteModel}>(function VoiceDownloadIcon({note}) {
  return note.isDownloading ? <VoiceDownloadSpinner /> : <Disc icon="CLOUD_DOWNLOAD" size={7} />;
});

export const VoiceNotDownloadedView = withLiteObserverAndTheme<BubbleProps>(function VoiceNotDownloadedView({theme, look, message, side}) {
  const {childX, childY, newHvColors} = theme;
  const note = look.getVoiceNote(message);
  const {player, undownloaded} = look.sizes[side];
  const width = undownloaded * childX;
  const warningColor = newHvColors[look.getColors(message).fill === 'GREEN' ? 'WHITE' : 'PINK'];
  return (
    <View style={[styles.row, {width: player * childX}]}>
      <VoiceDownloadIcon note={note} />
      <VoiceDurationText note={note} />
      {side === 'sent' ? (
        <View style={{width, height: 1.1 * childY, backgroundColor: newHvColors.GRAY_STROKE}} />
      ) : (
        <ThemedText fontSize={3.3} fontFamily="REGULAR" textAlign="center" numberOfLines={3} color={warningColor} style={{width}}>
          {AppTranslations.get('RECEIVED_VOICE_MESSAGE')}
        </ThemedText>
      )}
    </View>
  );
});
