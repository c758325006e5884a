import type {PictureProps} from './PictureFrame';
import {StatusPicture} from './StatusPicture';

export const REJECTED_IMAGE_SVG = (props: PictureProps) => <StatusPicture {...props} symbol="camera" badge="cross" />;
