import {memberStore} from '../../core/memberStores';
import {getPeerStore} from './PeerStore';

/** Who has shown the member clear pictures in this run. */
export const getConsentingPeers = memberStore(() => new Set<number>());

/** An iPhone doesn't hear in the background that a peer has set a block, left or changed their mind: whoever returns asks. */
export const checkConsents = () => Promise.all([...getConsentingPeers()].map(peerID => getPeerStore(peerID).getMiniPeerProfileAnew()));
