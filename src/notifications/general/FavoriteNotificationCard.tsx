import {useEffect} from 'react';
import {UserPicture} from '../../profiles/album/UserPicture';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getProfileStore} from '../../profiles/peers/ProfileStore';
import {ThemedText} from '../../ui/layout/ThemedText';
import {TouchableBox} from '../../ui/layout/TouchableBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {NotificationCard, NotificationCardDescription, NotificationCardRow} from './NotificationCard';
import {NotificationCardDate} from './NotificationCardDate';

type Props = {actionID: number; description: string; dateCreated: number};

/** Somebody likes the member's profile. */
export const FavoriteNotificationCard = withLiteObserverAndTheme<Props>(function FavoriteNotificationCard({
  theme,
  actionID,
  description,
  dateCreated,
}) {
  const {username, uuid} = getPeerStore(actionID).peerProfile.basic_info;
  useEffect(() => {
    void getPeerStore(actionID).getPeerIfDoesntExist(false);
  }, [actionID]);
  return (
    <NotificationCard>
      <NotificationCardDate createdDate={dateCreated} type="DAYS" dateOnTop />
      <NotificationCardRow
        text={
          <TouchableBox onPress={() => getProfileStore().handleVisitProfile(actionID, uuid)}>
            <ThemedText fontSize={5} fontFamily="SEMI-BOLD" color={theme.newHvColors.NAVY} textAlign="right" numberOfLines={1}>
              {username}
            </ThemedText>
            <NotificationCardDescription numberOfLines={1}>{description}</NotificationCardDescription>
          </TouchableBox>
        }
        picture={<UserPicture userID={actionID} userUUID={uuid} type="NOTIFICATION_FAVORITE" />}
      />
    </NotificationCard>
  );
});
