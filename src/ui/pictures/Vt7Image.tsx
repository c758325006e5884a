import type {ReactNode} from 'react';
import {Image, ImageBackground, type ImageProps, type ImageSourcePropType, type ImageStyle, type StyleProp} from 'react-native';
import {isDefinedString} from '../../core/checks';
import {vt7Images} from './vt7Images';

export type PictureSource = ImageSourcePropType | {uri: string};

type Props = {
  source?: PictureSource;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageProps['resizeMode'];
  /** Lays the children over the picture; they aren't drawn otherwise. */
  isBackGround?: boolean;
  children?: ReactNode;
};

const NO_RESIZE_MODE = 'NO_RESIZE_MODE';

export const getResizeMode = (resizeMode: unknown) => (isDefinedString(resizeMode) ? resizeMode : NO_RESIZE_MODE);

export const Vt7Image = ({source = vt7Images.Ajax, style, resizeMode, isBackGround = false, children}: Props) => {
  const fit = getResizeMode(resizeMode) === NO_RESIZE_MODE ? undefined : {resizeMode};
  if (!isBackGround) return <Image source={source} style={style} {...fit} />;
  return (
    <ImageBackground source={source} style={style} {...fit}>
      {children}
    </ImageBackground>
  );
};
