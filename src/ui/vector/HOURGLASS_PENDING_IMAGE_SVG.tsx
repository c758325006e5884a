import type {PictureProps} from './PictureFrame';
import {StatusPicture} from './StatusPicture';

export const HOURGLASS_PENDING_IMAGE_SVG = (props: PictureProps) => <StatusPicture {...props} symbol="camera" badge="clock" />;
