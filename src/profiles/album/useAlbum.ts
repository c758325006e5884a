import {useEffect} from 'react';
import {drawnPictures} from '../peers/consentingPeers';
import {getAlbumStore} from './AlbumStore';

/** A member's album, which is loaded when it is first shown. */
export const useAlbum = (userID: number, userUUID: string) => {
  const album = getAlbumStore({userUUID});
  useEffect(() => {
    const load = () => void album.setAlbumRelation(userID).then(() => album.getUserImages(userID));
    load();
    drawnPictures.add(load);
    return () => void drawnPictures.delete(load);
  }, [album]);
  return album;
};
