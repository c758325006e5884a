import {memberStore} from '../../core/memberStores';
import {getPeerStore} from './PeerStore';

/** Whom this run has heard of from the server. */
export const getKnownPeers = memberStore(() => new Set<number>());

/** What loads each picture that is drawn now. */
export const drawnPictures = new Set<() => void>();

/**
 * An iPhone doesn't hear in the background that a peer has set or lifted a block, left, come back or changed their mind:
 * after a return those who show clear pictures or couldn't be visited are asked about again, each when their picture is drawn.
 */
export const checkConsents = () => {
  for (const peer of [...getKnownPeers()].map(getPeerStore)) {
    if (peer.matchStatus === 'relation_accept' || peer.isOutOfReach) peer.setAlreadyGotFromServer(false);
  }
  for (const load of drawnPictures) load();
};
