import {Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';

/** Radius to the tips of the teeth; the hole shows through with the even-odd rule. */
const cogwheel = (x: number, y: number, radius: number, teeth: number) => {
  const step = (2 * Math.PI) / teeth;
  const point = (angle: number, distance: number) =>
    `${(x + distance * Math.cos(angle)).toFixed(1)} ${(y + distance * Math.sin(angle)).toFixed(1)}`;
  const valley = 0.8 * radius;
  const rim = Array.from({length: teeth}, (_, index) => {
    const middle = index * step;
    return [
      `${index ? 'A' : 'M'}${index ? `${valley} ${valley} 0 0 1 ` : ''}${point(middle - 0.3 * step, valley)}`,
      `L${point(middle - 0.2 * step, 0.96 * radius)}Q${point(middle - 0.18 * step, radius)} ${point(middle - 0.12 * step, radius)}`,
      `A${radius} ${radius} 0 0 1 ${point(middle + 0.12 * step, radius)}`,
      `Q${point(middle + 0.18 * step, radius)} ${point(middle + 0.2 * step, 0.96 * radius)}L${point(middle + 0.3 * step, valley)}`,
    ].join('');
  });
  const hole = 0.36 * radius;
  return `${rim.join('')}A${valley} ${valley} 0 0 1 ${point(-0.3 * step, valley)}ZM${x - hole} ${y}a${hole} ${hole} 0 1 0 ${2 * hole} 0a${hole} ${hole} 0 1 0 ${-2 * hole} 0Z`;
};

export const UPDATE_REQUIRED_SVG = withLiteObserver<PictureProps>(function UPDATE_REQUIRED_SVG({color, width}) {
  const {BLUSH_PINK} = getTheme().getThemeData.newHvColors;
  return (
    <PictureFrame width={width} box={[652, 651]}>
      <Path d={cogwheel(238, 238, 226, 10)} fill={color} fillRule="evenodd" />
      <Path d={cogwheel(508, 400, 132, 8)} fill={BLUSH_PINK} fillRule="evenodd" />
      <Path d={cogwheel(304, 548, 98, 8)} fill={BLUSH_PINK} fillRule="evenodd" />
    </PictureFrame>
  );
});
