import {soon} from '../../core/soon';
import {handleErrorBlock} from '../../messaging/blocks/handleErrorBlock';
import {getGlobalStore} from '../../shell/GlobalStore';
import {isPageOf} from '../../shell/navigation/container';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {openErrorPopUp, openRefusalPopUp} from '../../shell/popups/notices';
import {getAlbumStoreState} from '../album/AlbumStoreState';
import {getPeerStore} from './PeerStore';

/** The gate before another member's profile and before a request to reveal the pictures. */
export class ProfileModel {
  /** Opens the profile, or tells why not. One who isn't active has no profile to open. */
  handleVisitProfile = async (peerID: number, peerUUID: string) => {
    const peer = getPeerStore(peerID);
    peer.setUUID(peerUUID);
    if (peer.isOutOfReach) await getGlobalStore().coverWhile(() => soon(peer.getMiniPeerProfileAnew(), null));
    const {getIsPeerBlocked, getIsUserBlocked, isPeerActive} = peer;
    const refuse = (errorCode: string) => handleErrorBlock({errorCode, peerID, peerUUID});
    if (getIsPeerBlocked) refuse(isPeerActive ? 'USER_BLOCKED_PEER_ON_VIEW_PROFILE' : 'USER_BLOCKED_PEER_ON_VIEW_DEACTIVATED_PROFILE');
    else if (getIsUserBlocked) refuse('PEER_BLOCKED_USER_ON_VIEW_PROFILE');
    else if (isPeerActive) void getNavigationStore().toPage('profile', {userID: peerID, userUUID: peerUUID}, false);
  };

  /** A profile that can't be shown closes with the album over it, unless the member has already gone elsewhere. */
  handleVisitProfileErrorFromServer = (errorCode: string, peerID: number, peerUUID: string) => {
    if (!isPageOf('profile', peerID)) return;
    getAlbumStoreState().closeAlbum();
    if (errorCode === 'PEER_IS_DEACTIVATED') openRefusalPopUp('POP_UP_PEER_IS_DEACTIVATED');
    else if (!handleErrorBlock({errorCode, peerID, peerUUID})) openErrorPopUp(errorCode);
    void getNavigationStore().toPrevPage();
  };

  /** Whether the request may go out; if not, the member has been told why. */
  handleRevealPicture = (peerID: number): boolean => {
    const {getIsPeerBlocked, getIsUserBlocked} = getPeerStore(peerID);
    if (getIsPeerBlocked) handleErrorBlock({errorCode: 'USER_BLOCKED_PEER_ON_REVEAL_PICTURE'});
    else if (getIsUserBlocked) handleErrorBlock({errorCode: 'PEER_BLOCKED_USER_ON_REVEAL_PICTURE'});
    return !getIsPeerBlocked && !getIsUserBlocked;
  };
}

let store: ProfileModel | undefined;
export const getProfileStore = () => (store ??= new ProfileModel());
