import {useEffect} from 'react';
import {View} from 'react-native';
import {useSharedValue, withTiming} from 'react-native-reanimated';
import trashAnimationDark from '../../../assets/animations/trashAnimationDark.json';
import trashAnimationLight from '../../../assets/animations/trashAnimationLight.json';
import {AppTranslations} from '../../i18n/AppTranslations';
import {AnimatedLottieView} from '../../platform/view/animationFile';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getReadableVoiceDuration} from '../voice/getReadableVoiceDuration';
import {getPanResponderStore} from './PanResponderStore';
import {RecordButton} from './RecordButton';
import {getVoiceRecorderStore, type OnDoneRecording} from './VoiceRecorderStore';

const TRASH_DURATION = 1000;

const TrashCan = withLiteObserverAndTheme(function TrashCan({theme}) {
  const isPlaying = getPanResponderStore().animationType === 'DELETE_ANIMATION';
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = isPlaying ? withTiming(1, {duration: TRASH_DURATION}) : 0;
  }, [isPlaying, progress]);
  const source = getTheme().appTheme === 'DARK' ? trashAnimationDark : trashAnimationLight;
  return <AnimatedLottieView source={source} progress={progress} style={{width: 44 * theme.unitX, height: 30 * theme.unitY}} />;
});

const RecordingTimer = withLiteObserverAndTheme(function RecordingTimer({theme}) {
  const {unitY, newHvColors} = theme;
  const {isRecording, recordingTime} = getVoiceRecorderStore();
  return (
    <View style={{flexDirection: 'row', height: 7 * unitY, alignItems: 'center'}}>
      <ThemedText fontSize={3.8} fontFamily="SEMI-BOLD" color={isRecording ? newHvColors.GREEN : newHvColors.NAVY}>
        {getReadableVoiceDuration(recordingTime)}
      </ThemedText>
      <ThemedText fontSize={3.8} fontFamily="SEMI-BOLD" color={newHvColors.NAVY}>
        {` ${AppTranslations.get('RECORDING_LIMIT')}`}
      </ThemedText>
    </View>
  );
});

type Props = {height: number; onDoneRecording: OnDoneRecording};

export const VoiceRecorderPanel = withLiteObserverAndTheme<Props>(function VoiceRecorderPanel({theme, height, onDoneRecording}) {
  const {unitX, unitY, newHvColors} = theme;
  return (
    <View
      style={{
        width: 108 * unitX,
        height,
        paddingTop: 5 * unitY,
        paddingBottom: 7 * unitY,
        justifyContent: 'space-between',
        alignItems: 'center',
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <ThemedText fontSize={3.8} fontFamily="MEDIUM" textAlign="center" numberOfLines={1} color={newHvColors.GRAY_TEXT}>
        {AppTranslations.get('VOICE_TUTORIAL_TEXT')}
      </ThemedText>
      {/* From left to right in every language: deleting is to the left. */}
      <View style={{flexDirection: 'row', width: 108 * unitX, alignItems: 'center'}}>
        <View style={{flex: 1.2, marginLeft: 13 * unitX, alignItems: 'center'}}>
          <TrashCan />
        </View>
        <View style={{flex: 2.4, alignItems: 'center'}}>
          <RecordButton onDoneRecording={onDoneRecording} />
        </View>
      </View>
      <RecordingTimer />
    </View>
  );
});
