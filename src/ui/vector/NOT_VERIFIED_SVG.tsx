import type {PictureProps} from './PictureFrame';
import {StatusPicture} from './StatusPicture';

export const NOT_VERIFIED_SVG = (props: PictureProps) => <StatusPicture {...props} symbol="verifiedPerson" badge="cross" />;
