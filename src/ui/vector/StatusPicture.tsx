import {Circle, G, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

const badges = {clock: 'M0-11v11l8 5', cross: 'M-7-7l14 14M7-7l-14 14'};

type Props = PictureProps & {symbol: keyof typeof symbolPaths; badge: keyof typeof badges};

export const StatusPicture = withLiteObserver<Props>(function StatusPicture({color, width, symbol, badge}) {
  const {WHITE} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[134, 134]}>
      <Circle cx={67} cy={67} r={62} stroke={color} strokeWidth={4} />
      <G transform="translate(31 31) scale(0.28125)">
        <Path d={symbolPaths[symbol]} fill={color} />
      </G>
      <G transform="translate(25 109)" stroke={color} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round">
        <Circle r={21} fill={WHITE} strokeWidth={2.5} />
        <Path d={badges[badge]} />
      </G>
    </PictureFrame>
  );
});
