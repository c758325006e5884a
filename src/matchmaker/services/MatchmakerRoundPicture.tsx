import type {StyleProp, ViewStyle} from 'react-native';
import {View} from 'react-native';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {Vt7Image} from '../../ui/pictures/Vt7Image';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

/** The size is in layout pixels. */
type Props = {uri: string; size: number; style?: StyleProp<ViewStyle>};

const PULSE = 2000;
const PULSES = 100;

/** Pulses until there is a picture. */
export const MatchmakerRoundPicture = withLiteObserverAndTheme<Props>(function MatchmakerRoundPicture({theme, uri, size, style}) {
  const circle = {width: size, height: size, borderRadius: size};
  return (
    <View style={[circle, style]}>
      {uri ? (
        <Vt7Image source={{uri}} resizeMode="cover" style={circle} />
      ) : (
        <AnimatedBox type="OPACITY" duration={PULSE} iterations={PULSES} style={[circle, {backgroundColor: theme.newHvColors.PURPLE}]} />
      )}
    </View>
  );
});
