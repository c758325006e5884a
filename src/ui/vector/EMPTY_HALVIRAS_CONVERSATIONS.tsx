import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {PERSON_WITH_HEADSET} from './personWithHeadset';

export const EMPTY_HALVIRAS_CONVERSATIONS = (props: PictureProps) => (
  <EmptyPicture {...props} badge="puzzled" symbolLines={PERSON_WITH_HEADSET} />
);
