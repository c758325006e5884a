import {useEffect} from 'react';
import {getAlbumStore} from './AlbumStore';

/** A member's album, which is loaded when it is first shown. */
export const useAlbum = (userID: number, userUUID: string) => {
  const album = getAlbumStore({userUUID});
  useEffect(() => {
    void album.setAlbumRelation(userID).then(() => album.getUserImages(userID));
  }, [album]);
  return album;
};
