import {StyleSheet} from 'react-native';
import {session} from '../../core/session';
import {stepBack} from '../../shell/navigation/stepBack';
import {Cover} from '../../shell/popups/Cover';
import {Layers} from '../../shell/popups/Layers';
import {withLiteObserver} from '../../ui/theme/observers';
import {Picture} from '../upload/Picture';
import {getAlbumStoreState} from './AlbumStoreState';
import {AlbumViewer} from './AlbumViewer';

/** An opened album lies over every page. */
export const AlbumOverlay = withLiteObserver(function AlbumOverlay() {
  const {isAlbumOpened, albumUserID, albumUserUUID, closeAlbum} = getAlbumStoreState();
  if (!isAlbumOpened) return null;
  return (
    <Cover onEscape={closeAlbum} style={StyleSheet.absoluteFill}>
      <Layers>
        <AlbumViewer userID={albumUserID} userUUID={albumUserUUID} onPress={closeAlbum} />
        {albumUserID === session.userID && <Picture />}
      </Layers>
    </Cover>
  );
});

/** The own album as a page, for whoever comes from a notification. */
export const OwnAlbumPage = withLiteObserver(function OwnAlbumPage() {
  return (
    <Layers>
      <AlbumViewer userID={session.userID} userUUID={session.uuid} onPress={stepBack} />
      <Picture />
    </Layers>
  );
});
