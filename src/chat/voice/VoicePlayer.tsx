import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {cancelAnimation, Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {AppTranslations} from '../../i18n/AppTranslations';
import {Icon} from '../../ui/icons/Icon';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import type {BubbleProps} from '../message/ChatMessage';
import type {VoiceNoteModel} from './VoiceNoteModel';

export const styles = StyleSheet.create({
  // Voice notes run from left to right in every language.
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly'},
  centre: {justifyContent: 'center', alignItems: 'center'},
});

export const VoiceDurationText = withLiteObserverAndTheme<{note: VoiceNoteModel}>(function VoiceDurationText({theme, note}) {
  return (
    <View style={{minWidth: 10 * theme.childX}}>
      <ThemedText fontSize={4.4} fontFamily="REGULAR" textAlign="center" numberOfLines={1} color={theme.newHvColors.NAVY}>
        {note.voiceDurationValue}
      </ThemedText>
    </View>
  );
});

const DOT = 3.3;
const THICKNESS = 1.1;

type ProgressProps = {note: VoiceNoteModel; line: number; track: string};

/** Runs by the clock; the note says where it started. */
const VoiceProgress = withLiteObserverAndTheme<ProgressProps>(function VoiceProgress({theme, note, line, track}) {
  const {childX, childY, newHvColors} = theme;
  const {isPlaying, currentTime, voiceDuration} = note;
  const width = line * childX;
  const reached = useSharedValue(0);
  useEffect(() => {
    const position = note.getPosition();
    reached.value = voiceDuration > 0 ? (position / voiceDuration) * width : 0;
    if (isPlaying) reached.value = withTiming(width, {duration: (voiceDuration - position) * 1000, easing: Easing.linear});
    return () => cancelAnimation(reached);
  }, [note, isPlaying, currentTime, voiceDuration, width, reached]);

  const fill = useAnimatedStyle(() => ({width: reached.value}));
  const thumb = useAnimatedStyle(() => ({transform: [{translateX: reached.value}]}));
  const bar = {height: THICKNESS * childY, borderRadius: THICKNESS * childY};
  const dot = {width: DOT * childX, height: DOT * childX, borderRadius: DOT * childX};
  return (
    <View style={{width: (line + 1) * childX, height: DOT * childX, justifyContent: 'center'}}>
      <View style={{...bar, backgroundColor: track}} />
      <Animated.View style={[bar, {position: 'absolute', backgroundColor: newHvColors.PURPLE}, fill]} />
      <Animated.View style={[dot, {position: 'absolute', left: 0, backgroundColor: newHvColors.PURPLE}, thumb]} />
    </View>
  );
});

export const VoiceNotePlayer = withLiteObserverAndTheme<BubbleProps>(function VoiceNotePlayer({theme, look, message, side}) {
  const {childX, newHvColors} = theme;
  const note = look.getVoiceNote(message);
  const {player, line} = look.sizes[side];
  return (
    <View style={[styles.row, {width: player * childX}]}>
      <TouchableBox
        accessibilityLabel={AppTranslations.get(note.isPlaying ? 'PAUSE_VOICE_NOTE' : 'PLAY_VOICE_NOTE')}
        onPress={note.isPlaying ? note.pauseVoice : note.playVoice}
        style={{paddingVertical: 4 * childX}}
      >
        <Icon name={note.isPlaying ? 'PAUSE' : 'PLAY'} size={6.6 * childX} color={newHvColors.PURPLE} reversed={false} />
      </TouchableBox>
      <VoiceDurationText note={note} />
      <VoiceProgress note={note} line={line} track={newHvColors[look.track]} />
    </View>
  );
});
