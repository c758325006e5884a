import {G, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

/** Upright, the handle with its two grooves on top. */
const SCREWDRIVER =
  'M326-62c38 0 64 24 64 62v156c0 28-14 40-26 50v44h-14v262l20 34v76l-12 18h-64l-12-18v-76l20-34V250h-14v-44c-12-10-26-22-26-50V0c0-38 26-62 64-62Z' +
  'M300 0a10 10 0 0 0-10 10v120a10 10 0 0 0 20 0V10a10 10 0 0 0-10-10ZM352 0a10 10 0 0 0-10 10v120a10 10 0 0 0 20 0V10a10 10 0 0 0-10-10Z';

export const UNDER_MAINTENANCE_SVG = withLiteObserver<PictureProps>(function UNDER_MAINTENANCE_SVG({color, width}) {
  const {BLUSH_PINK} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[652, 651]}>
      <G transform="rotate(-45 326 326)" fill={BLUSH_PINK}>
        <Path d={SCREWDRIVER} fillRule="evenodd" />
      </G>
      <G transform="scale(2.547)">
        <Path d={symbolPaths.wrench} fill={color} />
      </G>
    </PictureFrame>
  );
});
