import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const EMPTY_BELL = (props: PictureProps) => (
  <EmptyPicture {...props} badge="sad" box={[555, 554]} symbol={symbolPaths.bell} eyeColor="#583ECC" />
);
