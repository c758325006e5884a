import {memberStore} from '../../core/memberStores';
import {getPeerStore} from './PeerStore';

/** Who lets the member see clear pictures, as far as this run knows. */
export const getConsentingPeers = memberStore(() => new Set<number>());

/** What loads each picture that is drawn now. */
export const drawnPictures = new Set<() => void>();

/**
 * An iPhone doesn't hear in the background that a peer has set a block, left or changed their mind: after a return
 * they are asked about again, each when their picture is drawn.
 */
export const checkConsents = () => {
  for (const peerID of getConsentingPeers()) getPeerStore(peerID).setAlreadyGotFromServer(false);
  for (const load of drawnPictures) load();
};
