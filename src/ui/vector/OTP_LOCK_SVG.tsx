import {Circle, G, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const OTP_LOCK_SVG = withLiteObserver<PictureProps>(function OTP_LOCK_SVG({color, width}) {
  const {LIGHT_PURPLE} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[134, 134]}>
      <Circle cx={67} cy={67} r={67} fill={LIGHT_PURPLE} />
      <G transform="translate(30 28) scale(0.289)">
        <Path d={symbolPaths.lock} fill={color} />
      </G>
    </PictureFrame>
  );
});
