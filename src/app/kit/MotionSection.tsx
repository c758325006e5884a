import {useState} from 'react';
import {View} from 'react-native';
import {Button} from '../../ui/buttons/Button';
import {ThemedText} from '../../ui/layout/ThemedText';
import {AnimatedBox, type AnimationType} from '../../ui/motion/AnimatedBox';
import {ErrorShakeView} from '../../ui/motion/ErrorShakeView';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {Spinner} from '../../ui/motion/Spinner';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {Sample, Section} from './Section';

const moves: [AnimationType, number, number][] = [
  ['INTERPOLATE_VERTICAL', 1500, 0],
  ['SPRING', 100, 0],
  ['OPACITY', 1000, 0],
  ['ROTATE', 1500, 0],
  ['NONE', 0, 1],
];

export const MotionSection = withLiteObserverAndTheme(function MotionSection({theme}) {
  const [isShaking, setIsShaking] = useState(false);
  const {childX, childY, newHvColors} = theme;
  const square = {width: 16 * childX, height: 16 * childX, backgroundColor: newHvColors.GREEN};
  return (
    <Section title="Movement">
      {moves.map(([type, duration, iterations]) => (
        <Sample key={type} name={type} width={32}>
          <View style={{overflow: 'hidden', padding: 2 * childX}}>
            <AnimatedBox type={type} duration={duration} iterations={iterations} style={square} />
          </View>
        </Sample>
      ))}
      <Sample name="Spinner" width={32}>
        <Spinner color={newHvColors.PURPLE} size={12} />
      </Sample>
      <ErrorShakeView watched={isShaking} updateWatched={() => setIsShaking(false)}>
        <ThemedText fontSize={4.4} fontFamily="REGULAR" color={newHvColors.PINK}>
          Something is missing
        </ThemedText>
      </ErrorShakeView>
      <Button type="SECONDARY" size="NEW_SMALL" isEnabled={!isShaking} text="Shake" onPress={() => setIsShaking(true)} />
      <View style={{width: 100 * childX, height: 60 * childY, marginVertical: 30 * childY}}>
        <LoadingOverlay show />
      </View>
    </Section>
  );
});
