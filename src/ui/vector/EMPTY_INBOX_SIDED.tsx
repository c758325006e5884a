import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const EMPTY_INBOX_SIDED = (props: PictureProps) => <EmptyPicture {...props} badge="neutral" symbol={symbolPaths.bubble} />;
