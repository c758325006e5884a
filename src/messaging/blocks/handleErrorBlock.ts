import type {PopupText} from '../../i18n/PopupTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {getBlockStore} from './BlockStore';

type BlockError = {
  /** USER is the member, PEER the other side. The names of the texts have it the other way round. */
  errorCode: string;
  peerID?: number;
  peerUUID?: string;
};

const refusals: Record<string, [title: PopupText, subtitle?: PopupText]> = {
  USER_BLOCKED_PEER_ON_REVEAL_PICTURE: ['POP_UP_REVEAL_PICTURE_USER_BLOCKED_PEER'],
  PEER_BLOCKED_USER_ON_REVEAL_PICTURE: ['POP_UP_REVEAL_PICTURE_PEER_BLOCKED_USER'],
  PEER_BLOCKED_USER_ON_VIEW_PROFILE: ['POP_UP_PROFILE_VISIT_PEER_BLOCKED_USER'],
  USER_BLOCKED_PEER_ON_VIEW_DEACTIVATED_PROFILE: ['POP_UP_DEACTIVATED_OR_HIDDEN_PROFILE_VISIT_USER_BLOCKED_PEER'],
  USER_BLOCKED_PEER: ['POP_UP_PEER_BLOCK_TITLE', 'POP_UP_PEER_BLOCK_MESSAGE'],
  PEER_BLOCKED_USER: ['POP_UP_BLOCK_TITLE', 'POP_UP_BLOCK_MESSAGE'],
  POP_UP_BLOCK_SALAM: ['POP_UP_BLOCK_SALAM'],
  POP_UP_PEER_BLOCK_SALAM: ['POP_UP_PEER_BLOCK_SALAM'],
};

const unblockAndVisit = async (peerID: number, userUUID: string) => {
  await getBlockStore().unBlockUser(peerID);
  if (!getPeerStore(peerID).getIsChannelBlocked) await getNavigationStore().toPage('profile', {userID: peerID, userUUID}, false);
};

/** Tells the member which block stands in the way, and whether one does: any other error is somebody else's to tell. */
export const handleErrorBlock = ({errorCode, peerID = 0, peerUUID = ''}: BlockError) => {
  if (Object.hasOwn(refusals, errorCode)) {
    const [title, subtitle = ''] = refusals[errorCode] as [PopupText, PopupText?];
    openRefusalPopUp(subtitle, title);
    return true;
  }
  if (errorCode !== 'USER_BLOCKED_PEER_ON_VIEW_PROFILE') return false;
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      title: 'POP_UP_PROFILE_VISIT_USER_BLOCKED_PEER',
      subtitle: '',
      actionText: 'POP_UP_UNBLOCK',
      action: () => unblockAndVisit(peerID, peerUUID),
      withClose: true,
      hasContactUs: false,
      modalActionType: 'ACTION',
      modalImage: 'ATTENTION',
    },
  });
  return true;
};
