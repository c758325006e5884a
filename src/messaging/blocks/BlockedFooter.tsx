import {useEffect} from 'react';
import {AppTranslations, type TextKey} from '../../i18n/AppTranslations';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';

type Props = {userID: number; userUUID: string};
type Texts = [title: TextKey, subtitle: TextKey];

const Banner = withLiteObserverAndTheme<{icon: IconName; texts?: Texts}>(function Banner({theme, icon, texts}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      shadow="HIGH"
      style={{
        position: 'absolute',
        bottom: 0,
        width: 108 * unitX,
        height: 28 * unitY,
        justifyContent: 'center',
        gap: 4.4 * unitX,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      {texts && (
        <FlexBox fDirection="column" fAlign="flex-end" style={{width: 76 * childX, justifyContent: 'center', gap: 1.1 * childY}}>
          <ThemedText fontSize={5} fontFamily="SEMI-BOLD" textAlign="right" numberOfLines={2} color={newHvColors.NAVY}>
            {AppTranslations.get(texts[0])}
          </ThemedText>
          <ThemedText fontSize={4.4} fontFamily="REGULAR" textAlign="right" numberOfLines={2} color={newHvColors.NAVY}>
            {AppTranslations.get(texts[1])}
          </ThemedText>
        </FlexBox>
      )}
      <Icon name={icon} size={13 * childX} color={newHvColors.PINK} reversed={false} />
    </FlexBox>
  );
});

const BlockedChannelBanner = withLiteObserver<Props>(function BlockedChannelBanner({userID, userUUID}) {
  // What was open belonged to the input. A recording ends with its panel.
  useEffect(() => getKeyBoardStore().closeCustomKeyboard(userUUID), [userUUID]);
  const isOwnBlock = getPeerStore(userID).getIsPeerBlocked;
  return (
    <Banner icon="BLOCKED" texts={isOwnBlock ? ['USER_BLOCKED_PEER', 'UNBLOCK_TO_TEXT'] : ['PEER_BLOCKED_USER', 'MESSAGES_NOT_ALLOWED']} />
  );
});

const statusTexts: Record<string, Texts> = {
  deactivated: ['USER_IS_DEACTIVATED_BANNER', 'USER_IS_DEACTIVATED_BANNER_SUBTITLE'],
  banned: ['USER_IS_BAN_BANNER', 'USER_IS_BAN_BANNER_SUBTITLE'],
  temporary_banned: ['USER_IS_TEMPBAN_BANNER', 'USER_IS_TEMPBAN_BANNER_SUBTITLE'],
  under_investigation: ['PEER_IS_UNDER_INVESTIGATION', 'PEER_IS_UNDER_INVESTIGATION_SUBTITLE'],
  hidden: ['PEER_IS_HIDDEN', 'PEER_IS_HIDDEN_SUBTITLE'],
};

/** Stands in the input's place, and says why the member can't write. */
export const BlockedFooter = withLiteObserver<Props>(function BlockedFooter(peer) {
  const {getIsChannelBlocked, peerStatus} = getPeerStore(peer.userID);
  if (getIsChannelBlocked) return <BlockedChannelBanner {...peer} />;
  return <Banner icon="WARNING_TRIANGLE" texts={statusTexts[peerStatus]} />;
});
