import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';

export const EMPTY_INBOX_NEW = (props: PictureProps) => (
  <EmptyPicture {...props} badge="sad" symbolLines="M132 44H40a8 8 0 0 0-8 8v168l44-38h140M188 30v80M154 76l34 34l34-34" />
);
