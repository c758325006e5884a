import {Circle, G, Path} from 'react-native-svg';
import {withLiteObserver} from '../theme/observers';
import {getTheme} from '../theme/Vt7Theme';
import {PictureFrame, type PictureProps} from './PictureFrame';

type Badge = 'sad' | 'puzzled' | 'neutral' | 'blank' | 'check';

const ROUND_EYES = 'M-24-26a10 10 0 1 0 .1 0ZM24-26a10 10 0 1 0 .1 0Z';

/** Lines and solid details of each badge, around its centre. */
const badges: Record<Badge, {lines: string; filled?: string}> = {
  sad: {lines: 'M-28 32c7-12 17-18 28-18s21 6 28 18', filled: ROUND_EYES},
  puzzled: {lines: 'M-28 32c7-12 17-18 28-18s21 6 28 18', filled: ROUND_EYES},
  neutral: {lines: 'M-20 24h40', filled: ROUND_EYES},
  blank: {lines: 'M-34-14h20M14-14h20M-24 24h48'},
  check: {lines: 'M-30 2l20 20l40-42'},
};

const QUESTION_MARK = 'M60-92a19 19 0 1 1 27 17c-6 3-8 7-8 13';

type Props = PictureProps & {
  badge: Badge;
  box?: [number, number];
  /** Outline of the large symbol, in a box of 256 by 256. */
  symbol?: string;
  /** Or its lines. */
  symbolLines?: string;
  eyeColor?: string;
};

export const EmptyPicture = withLiteObserver<Props>(function EmptyPicture(props) {
  const {color, width, badge, box = [554, 554], symbol, symbolLines, eyeColor} = props;
  const {LAVENDER_PURPLE, BACKGROUND} = getTheme().getThemeData.newHvColors;
  const {lines, filled} = badges[badge];
  return (
    <PictureFrame width={width} box={box}>
      <G transform={`scale(${box[0] / 256})`}>
        {symbol && <Path d={symbol} fill={LAVENDER_PURPLE} />}
        {symbolLines && <Path d={symbolLines} stroke={LAVENDER_PURPLE} strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />}
      </G>
      <G transform={`translate(${0.8 * box[0]} ${0.8 * box[1]}) scale(${box[0] / 554})`}>
        <Circle r={100} fill={BACKGROUND} />
        <G stroke={color} strokeWidth={13} strokeLinecap="round" strokeLinejoin="round">
          <Circle r={70} />
          <Path d={lines} />
        </G>
        {filled && <Path d={filled} fill={eyeColor ?? color} stroke={eyeColor && color} strokeWidth={eyeColor && 4} />}
        {badge === 'puzzled' && (
          <G>
            <Path d={QUESTION_MARK} stroke={color} strokeWidth={11} strokeLinecap="round" strokeLinejoin="round" />
            <Circle cx={79} cy={-42} r={7} fill={color} />
          </G>
        )}
      </G>
    </PictureFrame>
  );
});
