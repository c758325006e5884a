import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const EMPTY_VIEWER = (props: PictureProps) => <EmptyPicture {...props} badge="puzzled" box={[555, 554]} symbol={symbolPaths.eye} />;
