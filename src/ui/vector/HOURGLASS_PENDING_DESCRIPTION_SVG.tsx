import type {PictureProps} from './PictureFrame';
import {StatusPicture} from './StatusPicture';

export const HOURGLASS_PENDING_DESCRIPTION_SVG = (props: PictureProps) => <StatusPicture {...props} symbol="identityCard" badge="clock" />;
