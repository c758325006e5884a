import type {PictureProps} from './PictureFrame';
import {StatusPicture} from './StatusPicture';

export const REJECTED_DESCRIPTION_SVG = (props: PictureProps) => <StatusPicture {...props} symbol="identityCard" badge="cross" />;
