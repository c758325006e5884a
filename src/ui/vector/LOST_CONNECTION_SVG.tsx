import {Circle, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';

export const LOST_CONNECTION_SVG = withLiteObserver<PictureProps>(function LOST_CONNECTION_SVG({color, width}) {
  const {BLUSH_PINK} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[652, 651]}>
      <Path
        d="M40 244a404 404 0 0 1 572 0M130 348a278 278 0 0 1 392 0M220 448a150 150 0 0 1 212 0"
        stroke={BLUSH_PINK}
        strokeWidth={58}
        strokeLinecap="round"
      />
      <Path d="M326 130v282" stroke={color} strokeWidth={70} strokeLinecap="round" />
      <Circle cx={326} cy={544} r={46} fill={color} />
    </PictureFrame>
  );
});
