import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';

export const EMPTY_REVEAL = (props: PictureProps) => (
  <EmptyPicture
    {...props}
    badge="neutral"
    symbolLines="M172 36h40a8 8 0 0 1 8 8v40M220 172v40a8 8 0 0 1-8 8h-40M84 220H44a8 8 0 0 1-8-8v-40M36 84V44a8 8 0 0 1 8-8h40M92 96v16M164 96v16M132 96v40h-12M92 164c9 11 22 17 36 17s27-6 36-17"
  />
);
