import {Circle, G, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';

export const WRONG_DATE_AND_TIME_SVG = withLiteObserver<PictureProps>(function WRONG_DATE_AND_TIME_SVG({color, width}) {
  const {BLUSH_PINK, WHITE} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[648, 651]}>
      <Circle cx={280} cy={284} r={242} stroke={BLUSH_PINK} strokeWidth={52} />
      <Path d="M280 148v140l92 62" stroke={BLUSH_PINK} strokeWidth={46} strokeLinecap="round" strokeLinejoin="round" />
      <G stroke={color} strokeWidth={34} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M449 356a22 22 0 0 1 38 0l134 232a22 22 0 0 1-19 33H334a22 22 0 0 1-19-33Z" fill={WHITE} />
        <Path d="M468 440v76" />
      </G>
      <Circle cx={468} cy={570} r={19} fill={color} />
    </PictureFrame>
  );
});
