import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {session} from '../../core/session';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {finishVerification} from '../verification/finishVerification';
import {FacebookLoginHelper} from './FacebookLoginHelper';

/** Marks the member's account as verified by one at Facebook. */
export const verifyByFacebook = async () => {
  const credentials = await FacebookLoginHelper.login('LOGIN_OR_VERIFY');
  if (!credentials) return;
  const isVerified = await finishVerification(await PrivateAPIAdapter.verifyByFacebook(credentials.accessToken), 'facebook');
  // The server has added the picture at Facebook.
  if (isVerified) await getAlbumStore({userUUID: session.uuid}).getUserAlbumFromServer(session.userID);
};
