import {ChatHeader} from '../../chat/page/ChatHeader';
import {getOneCountry} from '../../core/location/countries';
import {AppTranslations} from '../../i18n/AppTranslations';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getProfileStore} from '../../profiles/peers/ProfileStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {Icon} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type Peer = {userID: number; userUUID: string};

/** Report, block, delete. */
const ConversationActionsButton = withLiteObserverAndTheme<Peer>(function ConversationActionsButton({theme, userID, userUUID}) {
  const {unitX, childX, newHvColors, getHvHeaderSize} = theme;
  const isActive = getPeerStore(userID).peerStatus === 'active';
  const open = () => {
    getKeyBoardStore().closeCustomKeyboard(userUUID);
    getModalStore().openPopUp({
      modalType: 'CONVERSATION_ACTION',
      isClosable: true,
      CONVERSATION_ACTION_MODAL_OPTIONS: {peerID: userID, peerUUID: userUUID},
    });
  };
  return (
    <TouchableBox
      accessibilityLabel={AppTranslations.get('REPORT')}
      disabled={!isActive}
      onPress={open}
      style={{width: 19 * unitX, height: getHvHeaderSize('SOCIAL'), justifyContent: 'center', alignItems: 'center'}}
    >
      <Icon name="SHIELD" size={8.8 * childX} color={isActive ? newHvColors.PURPLE : newHvColors.GRAY_STROKE} reversed={false} />
    </TouchableBox>
  );
});

const ConversationPeerTitle = withLiteObserverAndTheme<Peer>(function ConversationPeerTitle({theme, userID, userUUID}) {
  const {unitX, newHvColors, getHvHeaderSize} = theme;
  const {peerUsername, peerProfile} = getPeerStore(userID);
  const country = getOneCountry({by: 'CODE', code: peerProfile.nationality.residence_country});
  return (
    <TouchableBox
      activeOpacity={1}
      accessibilityLabel={peerUsername}
      onPress={() => getProfileStore().handleVisitProfile(userID, userUUID)}
      style={{width: 70 * unitX, height: getHvHeaderSize('CONVERSATION'), justifyContent: 'center'}}
    >
      <FlexBox fDirection="row" fAlign="center" style={{justifyContent: 'flex-end', gap: 2.2 * unitX}}>
        <FlexBox fDirection="column" fAlign="flex-end" style={{flexShrink: 1}}>
          <ThemedText fontSize={5} fontFamily="SEMI-BOLD" textAlign="right" numberOfLines={1} color={newHvColors.NAVY}>
            {peerUsername}
          </ThemedText>
          <ThemedText fontSize={3.3} fontFamily="REGULAR" textAlign="right" numberOfLines={1} color={newHvColors.NAVY}>
            {peerUsername ? `${country} | ${peerProfile.basic_info.age}` : ''}
          </ThemedText>
        </FlexBox>
        <UserPicture userID={userID} userUUID={userUUID} type="HEADER" />
      </FlexBox>
    </TouchableBox>
  );
});

export const ConversationHeader = (peer: Peer) => (
  <ChatHeader title={<ConversationPeerTitle {...peer} />} action={<ConversationActionsButton {...peer} />} />
);
