import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {getMessageListStore} from '../../messaging/conversation/MessageListStore';
import {getTwoSidedConversationStore} from '../../messaging/conversation/TwoSidedConversationStore';
import {matchRequestPressed} from '../../notifications/reveals/relations';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getProfileStore} from './ProfileStore';

const haveBothWritten = (userID: number) =>
  getMessageListStore(userID).isTwoSided || getTwoSidedConversationStore().userTwoSidedPeersIds.includes(userID);

/** Asks the peer to show the pictures. Only who has talked with the peer may ask. */
export const requestReveal = async (userID: number, userUUID: string) => {
  try {
    if (!getProfileStore().handleRevealPicture(userID)) return;
    if (haveBothWritten(userID)) {
      await matchRequestPressed(userID);
      return;
    }
    getModalStore().openPopUp({
      modalType: 'ACTION_MODAL',
      isClosable: true,
      ACTION_MODAL_OPTIONS: {
        title: 'POP_UP_PICTURE_REQUEST',
        subtitle: '',
        actionText: 'REFRESH_POPUP_START_CONVERSATION',
        action: () => getNavigationStore().toPage('conversation', {userID, userUUID, conversationID: -1}, false),
        withClose: false,
        hasContactUs: false,
        modalActionType: 'ACTION',
        modalImage: 'FACE_ID',
      },
    });
  } catch (error) {
    getCrashlyticsStore().logError(error, 'Shared: ActionsContainer onMatchRequestPress', {err: error});
  }
};
