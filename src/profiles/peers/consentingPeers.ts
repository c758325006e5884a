import {memberStore} from '../../core/memberStores';
import {getAlbumStore} from '../album/AlbumStore';
import {getPeerStore} from './PeerStore';

/** Who lets the member see clear pictures, as far as this run knows. */
export const getConsentingPeers = memberStore(() => new Set<number>());

/**
 * An iPhone doesn't hear in the background that a peer has set a block, left or changed their mind: whoever returns asks
 * about those whose pictures have been shown.
 */
export const checkConsents = () => {
  const peers = [...getConsentingPeers()].map(getPeerStore);
  const shown = peers.filter(({peerProfile}) => getAlbumStore({userUUID: peerProfile.basic_info.uuid}).isLoaded);
  return Promise.all(shown.map(peer => peer.getMiniPeerProfileAnew()));
};
