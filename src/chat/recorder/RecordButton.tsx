import {useEffect, useMemo, useRef} from 'react';
import {PanResponder, View, type ViewStyle} from 'react-native';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import resetButtonAnimationDark from '../../../assets/animations/resetButtonAnimationDark.json';
import resetButtonAnimationLight from '../../../assets/animations/resetButtonAnimationLight.json';
import {DURATION_FOR_VOICE_ANIMATION} from '../../config/constants';
import {AppTranslations} from '../../i18n/AppTranslations';
import {AnimatedLottieView} from '../../platform/view/animationFile';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getTheme} from '../../ui/theme/Vt7Theme';
import {getPanResponderStore, type RecordButtonAnimation} from './PanResponderStore';
import {getVoiceRecorderStore, type OnDoneRecording} from './VoiceRecorderStore';

const runs: Record<Exclude<RecordButtonAnimation, 'NONE'>, {to: number; duration: number}> = {
  ON_OPEN_CONVERSATION: {to: 1, duration: DURATION_FOR_VOICE_ANIMATION.AFTER_FINISH_ANIMATION_ON_OPEN_CONVERSATION},
  ON_SEND_ANIMATION: {to: 0.5, duration: DURATION_FOR_VOICE_ANIMATION.AFTER_FINISH_ANIMATION_ON_SEND_ANIMATION},
  DELETE_ANIMATION: {to: 1, duration: DURATION_FOR_VOICE_ANIMATION.AFTER_FINISH_ANIMATION_DELETE_ANIMATION},
};

const RecordButtonAnimationView = withLiteObserver<{size: number}>(function RecordButtonAnimationView({size}) {
  const {animationType, animationCallback} = getPanResponderStore();
  const progress = useSharedValue(0);
  useEffect(() => {
    if (animationType === 'NONE') return;
    const {to, duration} = runs[animationType];
    progress.value = withTiming(to, {duration, easing: Easing.linear}, isFinished => {
      if (isFinished) scheduleOnRN(animationCallback);
    });
  }, [animationType, animationCallback, progress]);
  const source = getTheme().appTheme === 'DARK' ? resetButtonAnimationDark : resetButtonAnimationLight;
  // The trash can plays in its place.
  const opacity = animationType === 'DELETE_ANIMATION' ? 0 : 1;
  return <AnimatedLottieView source={source} progress={progress} style={{width: size, height: size, opacity}} />;
});

const isEnabled = () => getPanResponderStore().gestureEnabled;

const createResponder = (press: () => void) =>
  PanResponder.create({
    onStartShouldSetPanResponder: isEnabled,
    onStartShouldSetPanResponderCapture: isEnabled,
    onMoveShouldSetPanResponder: isEnabled,
    onMoveShouldSetPanResponderCapture: isEnabled,
    onPanResponderGrant: press,
    onPanResponderMove: (_event, {dx, moveX, vx, numberActiveTouches}) => {
      const button = getPanResponderStore();
      button.setPanResponderPrevMovement(dx, moveX, vx);
      if (button.isThrownAway || numberActiveTouches > 1) void getVoiceRecorderStore().finish('DELETE');
    },
    onPanResponderRelease: () => void getVoiceRecorderStore().finish('DELETE_OR_SEND'),
    onPanResponderTerminate: () => void getVoiceRecorderStore().lose(),
  });

/** The browser would scroll, or mark texts. */
const held = {touchAction: 'none', userSelect: 'none', cursor: 'pointer'} as ViewStyle;

/** Records while it is held, and follows the finger to the left. */
export const RecordButton = withLiteObserverAndTheme<{onDoneRecording: OnDoneRecording}>(function RecordButton({theme, onDoneRecording}) {
  const latest = useRef(onDoneRecording);
  latest.current = onDoneRecording;
  const {panHandlers} = useMemo(
    () => createResponder(() => void getVoiceRecorderStore().recordVoiceMessage((...recording) => latest.current(...recording))),
    [],
  );
  useEffect(() => {
    getPanResponderStore().play('ON_OPEN_CONVERSATION');
    return () => void getVoiceRecorderStore().finish('DELETE_OR_SEND');
  }, []);

  const size = 19 * theme.childX;
  return (
    <View
      {...panHandlers}
      role="button"
      aria-label={AppTranslations.get('VOICE_TUTORIAL_TEXT')}
      style={{...held, width: size, height: size, transform: [{translateX: Math.min(getPanResponderStore().dx, 0)}]}}
    >
      <RecordButtonAnimationView size={size} />
    </View>
  );
});
