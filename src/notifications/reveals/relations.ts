import {observable} from 'mobx';
import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import type {APIResponse} from '../../core/api/APIPost';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {session} from '../../core/session';
import {AppTranslations, toTextKey} from '../../i18n/AppTranslations';
import type {PopupText} from '../../i18n/PopupTranslations';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import {getAlbumStore} from '../../profiles/album/AlbumStore';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {openErrorPopUp} from '../../shell/popups/notices';
import {getMatchStore, updatePeerLocalStatus} from './MatchStore';

const now = () => TimeHelpers.getCurrentServerTimeFromOffset();

/** Asks the peer to show the pictures. The button changes at once, and back when the server doesn't accept it. */
export const matchRequestPressed = async (peerID: number) => {
  const peer = getPeerStore(peerID);
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_PICTUREREQUEST_SENT);
  peer.setProfileMatchStatus('user_request');
  const reply = await PrivateAPIAdapter.requestRelation(peerID);
  if (reply?.status === 'OK') {
    const {uuid} = peer.peerProfile.basic_info;
    getMatchStore().fetchFromCache();
    getMatchStore().put({userID: peerID, userUUID: uuid, matchStatus: 'pe', matchDate: now(), requestorID: session.userID});
    return;
  }
  peer.setProfileMatchStatus('none');
  // An earlier try may have arrived though its answer was lost: the server knows.
  if (reply?.errorCode === 'RELATION_ALREADY_EXISTS') void peer.getFullPeerProfile(true);
  openErrorPopUp(reply?.errorCode, AppTranslations.get(toTextKey(reply?.errorCode || 'SOMETHING_WRONG')));
};

/** A request of which the member heard: from a push message, or by answering it. */
export const updateRelation = async (peerID: number, date: number | string, status: string) => {
  updatePeerLocalStatus(peerID, status);
  const requests = getMatchStore();
  requests.fetchFromCache();
  const held = requests.find(peerID);
  if (held) requests.put({...held, matchStatus: status, matchDate: date});
  else await requests.refreshNewest();
};

/** Why the member can't answer this peer. */
const findObstacle = (peerID: number): PopupText => {
  const {isPeerActive, getIsPeerBlocked, getIsUserBlocked} = getPeerStore(peerID);
  if (!isPeerActive) return 'POP_UP_USER_DELETED_HIS_ACCOUNT';
  if (getIsPeerBlocked) return 'POP_UP_PEER_BLOCK_TITLE';
  return getIsUserBlocked ? 'POP_UP_BLOCK_TITLE' : '';
};

type Answer = 'ac' | 'de';

const outcomes = {ac: ['relation_accept'], de: ['user_reject', 'peer_reject']};

/** An earlier try may have arrived though its answer was lost: the server knows. */
const wasAnswered = async (peerID: number, status: Answer) => {
  const peer = getPeerStore(peerID);
  await attempt('WAS_ANSWERED', () => peer.getFullPeerProfile(true));
  return outcomes[status].includes(peer.matchStatus);
};

/** The answers on their way, by peer. */
export const answering = observable.map<number, Answer>();

/** Whether the server took the answer. Until it has come, further presses do nothing. */
const answer = async (peerID: number, status: Answer, send: (peerID: number) => Promise<APIResponse | undefined>) => {
  if (answering.has(peerID)) return false;
  const obstacle = findObstacle(peerID);
  if (obstacle) {
    openErrorPopUp('', obstacle);
    return false;
  }
  answering.set(peerID, status);
  const reply = await getMatchStore().withoutCopy(() => send(peerID));
  answering.delete(peerID);
  if (reply?.status !== 'OK' && !(reply?.errorCode === 'NO_PENDING_RELATION' && (await wasAnswered(peerID, status)))) {
    openErrorPopUp(reply?.errorCode, 'POP_UP_UNABLE_GET_USER_DATA');
    return false;
  }
  await updateRelation(peerID, now(), status);
  return true;
};

/** Shows the pictures both ways. */
export const acceptRelation = async (peerID: number, userUUID: string) => {
  if (!(await answer(peerID, 'ac', PrivateAPIAdapter.acceptRelation))) return;
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_PICTUREREQUEST_ACCEPTED);
  await getAlbumStore({userUUID}).getUserAlbumFromServer(peerID);
};

export const rejectRelation = async (peerID: number) => {
  if (!(await answer(peerID, 'de', PrivateAPIAdapter.rejectRelation))) return;
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_PICTUREREQUEST_REJECTED);
};
