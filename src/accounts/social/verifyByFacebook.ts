import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {finishVerification} from '../verification/finishVerification';
import {FacebookLoginHelper} from './FacebookLoginHelper';

/** Marks the member's account as verified by one at Facebook. */
export const verifyByFacebook = async () => {
  const credentials = await FacebookLoginHelper.login('LOGIN_OR_VERIFY');
  if (!credentials) return;
  await finishVerification(await PrivateAPIAdapter.verifyByFacebook(credentials.accessToken), 'facebook');
  // TODO(profiles): after a success, getUserAlbumFromServer of the own album: the server adds the picture at Facebook
};
