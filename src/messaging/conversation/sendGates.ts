import {getAuthStore} from '../../accounts/AuthStore';
import {maxTwoSidedConversationBeforeFemaleVerify, messagesCanSendInOneSided} from '../../config/constants';
import {session} from '../../core/session';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getMessageListStore} from './MessageListStore';
import type {SendErrorCode} from './sendErrors';
import {getTwoSidedConversationStore} from './TwoSidedConversationStore';

const unreachable = ['banned', 'temporary_banned', 'silent_banned', 'deactivated', 'hidden', 'under_investigation'] as const;

/** Men write once they are verified, women may get to know some members before. */
const checkVerificationState = () => {
  if (getAuthStore().isUserVerified) return true;
  if (session.gender === 'm') return false;
  return (
    !session.isFemale || getTwoSidedConversationStore().userTwoSidedConversationsIds.length <= maxTwoSidedConversationBeforeFemaleVerify
  );
};

/** Two messages at most until the peer answers. */
export const hasUsedUpMessages = (list: {messageCount: number; messageUserSendCount: number}) =>
  list.messageCount === messagesCanSendInOneSided && list.messageUserSendCount === messagesCanSendInOneSided;

/** Why the member can't write to this peer now, as far as this phone knows; nothing when they can. */
export const checkAllStates = (peerID: number): SendErrorCode | undefined => {
  const {peerStatus, getIsPeerBlocked, getIsUserBlocked} = getPeerStore(peerID);
  if (!checkVerificationState()) return 'USER_NOT_VERIFIED';
  if (hasUsedUpMessages(getMessageListStore(peerID))) return 'ONE_SIDED_MESSAGES_EXCEED';
  const status = unreachable.find(name => name === peerStatus);
  if (status) return status;
  if (getIsPeerBlocked) return 'USER_BLOCKED_PEER';
  return getIsUserBlocked ? 'PEER_BLOCKED_USER' : undefined;
};
