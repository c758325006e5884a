import {EmptyPicture} from './EmptyPicture';
import type {PictureProps} from './PictureFrame';
import {PERSON_WITH_HEADSET} from './personWithHeadset';

export const EMPTY_HALVIRAS = (props: PictureProps) => <EmptyPicture {...props} badge="neutral" symbolLines={PERSON_WITH_HEADSET} />;
