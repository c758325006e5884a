import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const EMPTY_FAVORITE = (props: PictureProps) => <EmptyPicture {...props} badge="blank" symbol={symbolPaths.star} />;
