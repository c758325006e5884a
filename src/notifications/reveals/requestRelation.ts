import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {AppTranslations, toTextKey} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {openErrorPopUp} from '../../shell/popups/notices';

/** Asks the peer to show the pictures. The button changes at once, and back when the server doesn't accept it. */
export const matchRequestPressed = async (peerID: number) => {
  const peer = getPeerStore(peerID);
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_PICTUREREQUEST_SENT);
  peer.setProfileMatchStatus('user_request');
  const reply = await PrivateAPIAdapter.requestRelation(peerID);
  // TODO(notifications): addRelation of the MatchStore after "OK"
  if (reply?.status === 'OK') return;
  peer.setProfileMatchStatus('none');
  openErrorPopUp(reply?.errorCode, AppTranslations.get(toTextKey(reply?.errorCode || 'SOMETHING_WRONG')));
};
