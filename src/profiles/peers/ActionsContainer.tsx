import {useEffect, useState} from 'react';
import {AppTranslations} from '../../i18n/AppTranslations';
import {getMessageListStore} from '../../messaging/conversation/MessageListStore';
import {getFavoritesStore} from '../../notifications/favorites/FavoritesStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {ActionButton, WAVE} from './ActionButton';
import {getPeerStore} from './PeerStore';
import {requestReveal} from './requestReveal';

type Peer = {userID: number; userUUID: string};

const openConversation = ({userID, userUUID}: Peer) =>
  getNavigationStore().toPage('conversation', {userID, userUUID, conversationID: -1}, false);

const ChatActionButton = withLiteObserver<Peer>(function ChatActionButton(peer) {
  const {isPeerActive} = getPeerStore(peer.userID);
  return (
    <ActionButton
      text={AppTranslations.get('CHAT')}
      icon="CHAT_BUBBLE"
      isActive={isPeerActive}
      color={isPeerActive ? 'PURPLE' : 'GRAY_STROKE'}
      backgroundColor="WHITE"
      onPress={() => openConversation(peer)}
    />
  );
});

/** The look of a button whose circle is filled once it has been used. */
const getFilledLook = (isActive: boolean, isUsed: boolean) =>
  ({
    color: isActive ? (isUsed ? 'WHITE' : 'PURPLE') : 'GRAY_STROKE',
    backgroundColor: isUsed ? 'PURPLE' : 'WHITE',
    isSelected: isUsed,
  }) as const;

const SalamActionButton = withLiteObserver<Peer>(function SalamActionButton({userID}) {
  const {isPeerActive, peerProfile} = getPeerStore(userID);
  const {sendLikeMessage, sendLikeMessageLoading} = getMessageListStore(userID);
  const isLiked = peerProfile.is_liked === 1;
  return (
    <ActionButton
      text={AppTranslations.get('SALAM_BUTTON')}
      icon="SALAM"
      isActive={isPeerActive && !isLiked}
      isLoading={sendLikeMessageLoading}
      // The hand waves on a light ground, also once the greeting has gone out.
      {...getFilledLook(isPeerActive, isLiked && !sendLikeMessageLoading)}
      onPress={() => sendLikeMessage(WAVE)}
    />
  );
});

const FavoriteActionButton = withLiteObserver<Peer>(function FavoriteActionButton({userID}) {
  const [isBusy, setIsBusy] = useState(false);
  const {isPeerActive} = getPeerStore(userID);
  const {isFavorite, addFavorite, removeFavorite} = getFavoritesStore();
  const isChosen = isFavorite(userID);
  const change = async () => {
    setIsBusy(true);
    try {
      await (isChosen ? removeFavorite(userID) : addFavorite({favoriteId: userID}));
    } finally {
      setIsBusy(false);
    }
  };
  return (
    <ActionButton
      text={AppTranslations.get('FAVORITE_USER')}
      icon="STAR"
      isActive={isPeerActive || isChosen}
      isLoading={isBusy}
      // Without its circle the spinner would have the ground's own colour.
      {...getFilledLook(isPeerActive, isChosen && !isBusy)}
      onPress={change}
    />
  );
});

type Look = {color: ColorName; inactiveColor: ColorName; backgroundColor: ColorName; inactiveBackground?: ColorName};

const refused: Look = {color: 'WHITE', inactiveColor: 'GRAY_STROKE', backgroundColor: 'PINK'};
const asked: Look = {color: 'WHITE', inactiveColor: 'PURPLE', backgroundColor: 'PURPLE', inactiveBackground: 'WHITE'};
const unknown: Look = {color: 'GREEN', inactiveColor: 'GRAY_STROKE', backgroundColor: 'WHITE'};

const revealLooks: Partial<Record<string, Look>> = {
  none: {color: 'PURPLE', inactiveColor: 'GRAY_STROKE', backgroundColor: 'WHITE'},
  user_reject: refused,
  peer_reject: refused,
  user_request: asked,
  peer_request: asked,
  relation_accept: {color: 'WHITE', inactiveColor: 'GRAY_STROKE', backgroundColor: 'GREEN'},
};

const RevealRequestActionButton = withLiteObserver<Peer>(function RevealRequestActionButton({userID, userUUID}) {
  const {isPeerActive, matchStatus} = getPeerStore(userID);
  const {color, inactiveColor, backgroundColor, inactiveBackground = backgroundColor} = revealLooks[matchStatus] ?? unknown;
  return (
    <ActionButton
      text={AppTranslations.get('REQUEST_PICTURE')}
      icon="FACE_ID"
      isActive={isPeerActive && matchStatus === 'none'}
      color={isPeerActive ? color : inactiveColor}
      backgroundColor={isPeerActive ? backgroundColor : inactiveBackground}
      onPress={() => requestReveal(userID, userUUID)}
    />
  );
});

/** What a member can do with another one, below the other's picture. */
export const ActionsContainer = withLiteObserverAndTheme<Peer & {isInFullProfilePage: boolean}>(function ActionsContainer({
  theme,
  userID,
  userUUID,
  isInFullProfilePage,
}) {
  const {unitX, unitY, newHvColors} = theme;
  useEffect(() => {
    const peer = getPeerStore(userID);
    if (!isInFullProfilePage || peer.matchStatus) return;
    void peer.getPeerMatchStatus().then(status => {
      if (status && !peer.matchStatus) peer.updateLocalStatus(status);
    });
  }, [userID, isInFullProfilePage]);

  const place = isInFullProfilePage
    ? {width: 108 * unitX, marginTop: -10 * unitY, backgroundColor: newHvColors.BACKGROUND}
    : {width: 90.2 * unitX, backgroundColor: newHvColors.WHITE};
  const row = {
    ...place,
    height: 28 * unitY,
    justifyContent: 'space-around',
    borderTopLeftRadius: 6.6 * unitX,
    borderTopRightRadius: 6.6 * unitX,
  } as const;
  const peer = {userID, userUUID};
  return (
    <FlexBox fDirection="row" fAlign="flex-end" style={row}>
      <ChatActionButton {...peer} />
      <SalamActionButton {...peer} />
      <FavoriteActionButton {...peer} />
      {isInFullProfilePage && <RevealRequestActionButton {...peer} />}
    </FlexBox>
  );
});
