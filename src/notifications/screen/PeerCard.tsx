import {type ReactNode, useEffect} from 'react';
import type {ViewStyle} from 'react-native';
import {TimeHelpers} from '../../i18n/time/TimeHelpers';
import type {PictureType} from '../../profiles/album/avatarStyles';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getProfileStore} from '../../profiles/peers/ProfileStore';
import {Icon, type IconName} from '../../ui/icons/Icon';
import {FlexBox} from '../../ui/layout/FlexBox';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import type {ColorName} from '../../ui/theme/colors';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

type NameRowProps = {username: string; time: number; onPress: () => void};

const PeerCardNameRow = withLiteObserverAndTheme<NameRowProps>(function PeerCardNameRow({theme, username, time, onPress}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <TouchableBox
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        width: 48 * childX,
        height: 6.3 * childY,
        paddingHorizontal: 2 * childX,
      }}
    >
      <ThemedText fontSize={2.7} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" numberOfLines={1}>
        {Number.isNaN(time) ? '' : TimeHelpers.getCustomizedNotificationTime(time)}
      </ThemedText>
      <ThemedText
        fontSize={3.8}
        fontFamily="SEMI-BOLD"
        color={newHvColors.NAVY}
        textAlign="right"
        numberOfLines={1}
        style={{flexShrink: 1}}
      >
        {username}
      </ThemedText>
    </TouchableBox>
  );
});

type Props = {
  userID: number;
  time: number;
  pictureType?: PictureType;
  /** Above the picture. */
  ribbon?: ReactNode;
  style?: ViewStyle;
  children: ReactNode;
};

/** One of two in a row: a member, when something happened between the two, and what. */
export const PeerCard = withLiteObserverAndTheme<Props>(function PeerCard({
  theme,
  userID,
  time,
  pictureType = 'VIEWERS',
  ribbon,
  style,
  children,
}) {
  const {unitX, newHvColors} = theme;
  const {username, uuid} = getPeerStore(userID).peerProfile.basic_info;
  useEffect(() => {
    void getPeerStore(userID).getPeerIfDoesntExist(false);
  }, [userID]);
  const openProfile = () => getProfileStore().handleVisitProfile(userID, uuid);
  return (
    <FlexBox
      fDirection="column"
      fAlign="center"
      style={{
        width: 48 * unitX,
        paddingBottom: 2 * unitX,
        marginHorizontal: 2 * unitX,
        borderRadius: 3.3 * unitX,
        overflow: 'hidden',
        backgroundColor: newHvColors.WHITE,
        ...style,
      }}
    >
      {ribbon}
      <TouchableBox
        accessibilityLabel={username}
        onPress={openProfile}
        // The picture's round corners let the ribbon's colour through.
        style={ribbon ? {backgroundColor: newHvColors.GRAY_STROKE} : undefined}
      >
        <UserPicture userID={userID} userUUID={uuid} type={pictureType} />
      </TouchableBox>
      <PeerCardNameRow username={username} time={time} onPress={openProfile} />
      {children}
    </FlexBox>
  );
});

type LineProps = {text: string; color: ColorName; icon: IconName};

/** What happened. */
export const PeerCardLine = withLiteObserverAndTheme<LineProps>(function PeerCardLine({theme, text, color, icon}) {
  const {childX, childY, newHvColors} = theme;
  return (
    <FlexBox
      fDirection="row"
      fAlign="center"
      style={{width: 48 * childX, height: 6.6 * childY, paddingHorizontal: 2 * childX, gap: childX, justifyContent: 'flex-end'}}
    >
      <ThemedText
        fontSize={3.3}
        fontFamily="REGULAR"
        color={newHvColors[color]}
        textAlign="right"
        numberOfLines={1}
        style={{flexShrink: 1}}
      >
        {text}
      </ThemedText>
      <Icon name={icon} size={4.4 * childX} color={newHvColors[color]} reversed={false} />
    </FlexBox>
  );
});
