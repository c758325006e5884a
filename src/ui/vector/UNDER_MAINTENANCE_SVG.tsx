import {G, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const UNDER_MAINTENANCE_SVG = withLiteObserver<PictureProps>(function UNDER_MAINTENANCE_SVG({color, width}) {
  const {BLUSH_PINK} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[652, 651]}>
      <G transform="translate(652 0) scale(-2.547 2.547)">
        <Path d={symbolPaths.screwdriver} fill={BLUSH_PINK} />
      </G>
      <G transform="scale(2.547)">
        <Path d={symbolPaths.wrench} fill={color} />
      </G>
    </PictureFrame>
  );
});
