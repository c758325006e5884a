import {useState} from 'react';
import {View} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import type {PopupTextKey} from '../../i18n/PopupTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {Button} from '../../ui/buttons/Button';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {Spacer} from '../../ui/layout/Spacer';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getBlockStore} from '../blocks/BlockStore';
import {getMessageListStore} from '../conversation/MessageListStore';
import {getReportStore, openPendingReportPopUp} from './ReportStore';

type Peer = {userID: number; userUUID: string};

/** Why somebody who isn't active can't be reported. */
const refusals: Record<string, PopupTextKey> = {
  banned: 'POP_UP_PEER_IS_BANNED',
  temporary_banned: 'POP_UP_PEER_IS_TEMP_BANNED',
  silent_banned: 'POP_UP_PEER_SILENT_BANNED',
  under_investigation: 'POP_UP_PEER_IS_UNDER_INVESTIGATION',
};

const ReportPeerButton = withLiteObserver<Peer>(function ReportPeerButton({userID, userUUID}) {
  const report = getReportStore(userID);
  const onPress = () => {
    const {isPeerActive, peerStatus} = getPeerStore(userID);
    if (report.isUserHavePendingReport) openPendingReportPopUp();
    else if (!isPeerActive) openRefusalPopUp(refusals[peerStatus] ?? 'POP_UP_PEER_IS_DEACTIVATED', '');
    else {
      getModalStore().closePopUp();
      getKeyBoardStore().hideKeyboard();
      void getNavigationStore().toPage('report', {userID, userUUID});
    }
  };
  const isEnabled = report.isGetPendingReportCalled && report.isReportButtonEnabled;
  return <Button type="SECONDARY" size="NEW_LARGE" isEnabled={isEnabled} text={AppTranslations.get('REPORT')} onPress={onPress} />;
});

const BlockToggleButton = withLiteObserver<Pick<Peer, 'userID'>>(function BlockToggleButton({userID}) {
  const isBlocked = getPeerStore(userID).getIsPeerBlocked;
  const {blockUser, unBlockUser} = getBlockStore();
  const onPress = () => {
    getModalStore().closePopUp();
    void (isBlocked ? unBlockUser(userID) : blockUser(userID));
  };
  return (
    <Button type="SECONDARY" size="NEW_LARGE" isEnabled text={AppTranslations.get(isBlocked ? 'UNBLOCK' : 'BLOCK')} onPress={onPress} />
  );
});

const DeleteConversationButton = withLiteObserver<Pick<Peer, 'userID'>>(function DeleteConversationButton({userID}) {
  const [isDeleting, setIsDeleting] = useState(false);
  const onPress = async () => {
    const {modalToShow, closePopUpOf} = getModalStore();
    setIsDeleting(true);
    await getMessageListStore(userID).deleteConversation();
    // A newer popup may stand above the sheet by now.
    closePopUpOf(modalToShow.modalKey);
  };
  return (
    <Button
      type="PRIMARY"
      PRIMARY={{subType: 'REJECT'}}
      size="NEW_LARGE"
      isEnabled={!isDeleting}
      isLoading={isDeleting}
      text={AppTranslations.get('DELETE')}
      onPress={onPress}
    />
  );
});

/** What a member can do about the peer of the open conversation. A tap beside the buttons closes it. */
export const ConversationActionSheet = withLiteObserverAndTheme(function ConversationActionSheet({theme}) {
  const {unitX, unitY, newHvColors} = theme;
  const {conversationActionPeerId: userID, conversationActionPeerUUId: userUUID} = getModalStore();
  const corner = 6.6 * unitX;
  return (
    <View style={{width: 108 * unitX, height: 192 * unitY, justifyContent: 'flex-end', overflow: 'hidden'}}>
      <AnimatedBox
        type="INTERPOLATE_VERTICAL"
        duration={200}
        iterations={1}
        style={{
          width: 108 * unitX,
          height: 60 * unitY,
          justifyContent: 'center',
          alignItems: 'center',
          borderTopLeftRadius: corner,
          borderTopRightRadius: corner,
          backgroundColor: newHvColors.WHITE,
        }}
      >
        <ReportPeerButton userID={userID} userUUID={userUUID} />
        <Spacer top={6.6 * unitY} />
        <BlockToggleButton userID={userID} />
        <Spacer top={6.6 * unitY} />
        <DeleteConversationButton userID={userID} />
      </AnimatedBox>
    </View>
  );
});
