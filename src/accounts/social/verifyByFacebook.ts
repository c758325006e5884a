import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {FacebookLoginHelper} from './FacebookLoginHelper';
import {explainRefusedVerification, finishSocialVerification} from './socialVerification';

/** Marks the member's account as verified by one at Facebook. */
export const verifyByFacebook = async () => {
  const credentials = await FacebookLoginHelper.login('LOGIN_OR_VERIFY');
  if (!credentials) return;
  const reply = await PrivateAPIAdapter.verifyByFacebook(credentials.accessToken);
  if (reply?.status !== 'OK') {
    explainRefusedVerification(reply);
    return;
  }
  try {
    // TODO(profiles): wait for getUserAlbumFromServer of the own album: the server adds the picture at Facebook
    await finishSocialVerification('facebook');
  } catch {
    // The account is verified; what could not be loaded comes with the next start.
  }
};
