import type {ReactNode} from 'react';
import Svg from 'react-native-svg';

export type PictureProps = {color: string; width: number};

/** A square, whatever the proportions of the box that the picture is drawn in. */
export const PictureFrame = ({width, box, children}: {width: number; box: [number, number]; children: ReactNode}) => (
  <Svg
    width={width}
    height={width}
    viewBox={`0 0 ${box[0]} ${box[1]}`}
    preserveAspectRatio="xMidYMid meet"
    fill="none"
    // A browser cuts at whole pixels, and with them the round edge of what fills its box.
    style={{overflow: 'visible'}}
  >
    {children}
  </Svg>
);
