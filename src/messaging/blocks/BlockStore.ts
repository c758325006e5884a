import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {openErrorPopUp} from '../../shell/popups/notices';

/** The member's own blocks. Where they stand is kept in the peer's store. */
export class BlockModel {
  blockUser = async (peerID: number) => {
    const call = PrivateAPIAdapter.blockUser(peerID);
    await getGlobalStore().coverWhile(() => call);
    const reply = await call;
    if (reply?.status === 'OK') getPeerStore(peerID).setIsPeerBlocked(true);
    else openErrorPopUp(reply?.errorCode);
  };

  /** Shows at once, and is taken back when the server doesn't accept it. */
  unBlockUser = async (peerID: number) => {
    const peer = getPeerStore(peerID);
    const wasBlocked = peer.getIsPeerBlocked;
    peer.setIsPeerBlocked(false);
    const reply = await PrivateAPIAdapter.unBlockUser(peerID);
    if (reply?.status === 'OK') {
      peer.setIsUserOrPeerBlocked(reply.data?.blocked);
      return;
    }
    peer.setIsPeerBlocked(wasBlocked);
    openErrorPopUp(reply?.errorCode);
  };
}

let store: BlockModel | undefined;
export const getBlockStore = () => (store ??= new BlockModel());
