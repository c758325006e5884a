import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {symbolPaths} from './symbolPaths';

export const CONTACT_US_MESSAGES_SVG = (props: PictureProps) => (
  <EmptyPicture {...props} badge="check" box={[651, 651]} symbol={symbolPaths.envelope} />
);
