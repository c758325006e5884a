import {withLiteObserver} from '../../ui/theme/observers';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {PictureSourceSheet} from './PictureSourceSheet';
import {UploadEditor} from './UploadEditor';
import {getUploadPictureStore} from './UploadPictureStore';

/** Lies over the own album: the chosen pictures, and the question where the next one comes from. */
export const Picture = withLiteObserver(function Picture() {
  return (
    <>
      {getUploadPictureStore().isEditing && <UploadEditor />}
      {getAlbumStoreState().isAddPictureEnabled && <PictureSourceSheet />}
    </>
  );
});
