import {Circle, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';

export const ONBOARDING_NOTIFICATION_SVG = withLiteObserver<PictureProps>(function ONBOARDING_NOTIFICATION_SVG({color, width}) {
  const {WHITE} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[45, 45]}>
      <Circle cx={22.5} cy={22.5} r={22.5} fill={color} />
      <Path d="M22.5 11.5v13" stroke={WHITE} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={22.5} cy={33} r={3} fill={WHITE} />
    </PictureFrame>
  );
});
