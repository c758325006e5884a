import type {ReactElement} from 'react';
import {View} from 'react-native';
import {ChatHeader} from '../../chat/page/ChatHeader';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import {AppTranslations} from '../../i18n/AppTranslations';
import {PopupTranslations} from '../../i18n/PopupTranslations';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {askYesOrNo} from '../../shell/popups/notices';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {Spinner} from '../../ui/motion/Spinner';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {MatchmakerRoundPicture} from '../services/MatchmakerRoundPicture';
import {getMatchmakerServicesStore} from '../services/MatchmakerServicesStore';
import {ServicePicture} from '../services/ServicePicture';
import type {HalvirasConversation} from './MatchmakerConversation';

type Props = {conversation: HalvirasConversation};

type ActionProps = {icon: IconName; label: string; isBusy: boolean; isTurned?: boolean; onPress: () => void};

const HeaderButton = withLiteObserverAndTheme<ActionProps>(function HeaderButton({theme, icon, label, isBusy, isTurned = false, onPress}) {
  const {unitX, childX, newHvColors, getHvHeaderSize} = theme;
  return (
    <TouchableBox
      accessibilityLabel={label}
      disabled={isBusy}
      onPress={() => onPress()}
      style={{
        width: 19 * unitX,
        height: getHvHeaderSize('CONVERSATION'),
        justifyContent: 'center',
        alignItems: 'center',
        transform: isTurned ? [{rotate: '180deg'}] : undefined,
      }}
    >
      {isBusy ? (
        <Spinner color={newHvColors.PURPLE} size={8} />
      ) : (
        <Icon name={icon} size={8 * childX} color={newHvColors.PURPLE} reversed={false} />
      )}
    </TouchableBox>
  );
});

const DeleteButton = withLiteObserver<Props>(function DeleteButton({conversation}) {
  const ask = () =>
    askYesOrNo({title: 'POP_UP_QUESTION_DELETE_ALL_CONVERSATIONS', image: 'HALVIRA', onYes: conversation.deleteConversation});
  return <HeaderButton icon="DELETE" isBusy={conversation.isEnding} label={AppTranslations.get('DELETE_CONVERSATION')} onPress={ask} />;
});

const ExitButton = withLiteObserver<Props>(function ExitButton({conversation}) {
  const ask = () =>
    getModalStore().openPopUp({
      modalType: 'ASK_AGAIN_MODAL',
      isClosable: true,
      ASK_AGAIN_MODAL_OPTIONS: {
        title: 'POP_UP_EXIT_102',
        modalImage: 'ATTENTION',
        showDontShowAgainButton: false,
        acceptText: 'POP_UP_CANCEL',
        rejectText: 'EXIT_CHAT',
        rejectAction: conversation.exitConversation,
      },
    });
  return (
    <HeaderButton
      icon="EXIT"
      isBusy={conversation.isEnding}
      label={PopupTranslations.get('EXIT_CHAT')}
      isTurned={getAppLanguageStore().isAppRTL}
      onPress={ask}
    />
  );
});

type TitleProps = {small?: string; large: string; below?: string; picture: ReactElement};

const Title = withLiteObserverAndTheme<TitleProps>(function Title({theme, small, large, below, picture}) {
  const {unitX, newHvColors} = theme;
  const line = {textAlign: 'right', numberOfLines: 1, color: newHvColors.NAVY} as const;
  return (
    <FlexBox fDirection="row" fAlign="center" style={{justifyContent: small ? 'flex-end' : 'center', gap: 2.2 * unitX}}>
      <FlexBox fDirection="column" fAlign="flex-end" style={{flexShrink: 1}}>
        {!!small && (
          <ThemedText {...line} fontSize={3.3} fontFamily="REGULAR">
            {small}
          </ThemedText>
        )}
        <ThemedText {...line} fontSize={5} fontFamily={below ? 'REGULAR' : 'MEDIUM'}>
          {large}
        </ThemedText>
        {!!below && (
          <ThemedText {...line} fontSize={3.3} fontFamily="MEDIUM">
            {below}
          </ThemedText>
        )}
      </FlexBox>
      {picture}
    </FlexBox>
  );
});

const BothPictures = withLiteObserverAndTheme<Props>(function BothPictures({theme, conversation}) {
  const {unitX} = theme;
  const {peerID, place} = conversation;
  const edge = 9.4 * unitX;
  return (
    // They reach over the header's middle line, where this box lies.
    <View style={{width: 13.8 * unitX, height: 0}}>
      <MatchmakerRoundPicture
        uri={getMatchmakerServicesStore().getHalviraDetails(place.halviraUUID).picture}
        size={edge}
        style={{position: 'absolute', top: 3 * unitX - edge, right: 0}}
      />
      {peerID > 0 && <UserPicture userID={peerID} userUUID={place.peerUUID} type="HALVIRAS_CHAT_HEADER" />}
    </View>
  );
});

/** Who the member talks with. */
const HeaderTitle = withLiteObserverAndTheme<Props>(function HeaderTitle({theme, conversation}) {
  const {halvirasType, halviraUUID} = conversation.place;
  const service = AppTranslations.get('HALVIRAS_SERVICES');
  const {name, picture} = getMatchmakerServicesStore().getHalviraDetails(halviraUUID);
  if (!halviraUUID) return <Title large={service} picture={<ServicePicture />} />;
  if (!name) {
    return (
      <View style={{alignItems: 'center'}}>
        <Spinner color={theme.newHvColors.PURPLE} size={8} />
      </View>
    );
  }
  if (halvirasType !== '102')
    return <Title large={name} below={service} picture={<MatchmakerRoundPicture uri={picture} size={13.3 * theme.childX} />} />;
  return (
    <Title small={name} large={getPeerStore(conversation.peerID).peerUsername} picture={<BothPictures conversation={conversation} />} />
  );
});

/** What the member can do with the whole conversation. */
const getAction = (conversation: HalvirasConversation) => {
  const {halvirasType, halviraUUID} = conversation.place;
  if (halvirasType === '102') return <ExitButton conversation={conversation} />;
  return halvirasType === '101M' || !halviraUUID ? <DeleteButton conversation={conversation} /> : undefined;
};

export const MatchmakerHeader = ({conversation}: Props) => (
  <ChatHeader title={<HeaderTitle conversation={conversation} />} action={getAction(conversation)} />
);
