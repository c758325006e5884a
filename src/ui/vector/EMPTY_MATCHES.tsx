import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';

export const EMPTY_MATCHES = (props: PictureProps) => (
  <EmptyPicture
    {...props}
    badge="puzzled"
    symbolLines="M121 27a12 12 0 0 1 14 0l88 64a12 12 0 0 1 4 13l-33 104a12 12 0 0 1-12 8H74a12 12 0 0 1-12-8L29 104a12 12 0 0 1 4-13ZM128 176s-46-27-46-58a25 25 0 0 1 46-13a25 25 0 0 1 46 13c0 31-46 58-46 58Z"
  />
);
