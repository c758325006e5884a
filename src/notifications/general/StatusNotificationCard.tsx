import {Icon} from '../../ui/icons/Icon';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {NotificationCard, NotificationCardDescription, NotificationCardRow} from './NotificationCard';
import {NotificationCardDate} from './NotificationCardDate';

type Props = {/** The notice's kind. */ status: string; description: string; dateCreated: number; onLinkPress: () => void};

/** A picture or text of the member was reviewed. */
export const StatusNotificationCard = withLiteObserverAndTheme<Props>(function StatusNotificationCard({
  theme,
  status,
  description,
  dateCreated,
  onLinkPress,
}) {
  const color = theme.newHvColors[status.startsWith('reject') ? 'PINK' : 'GREEN'];
  const icon = status.includes('description') ? 'DESCRIPTION_NOTIFICATION' : 'CAMERA_NOTIFICATION';
  return (
    <NotificationCard onPress={onLinkPress}>
      <NotificationCardDate createdDate={dateCreated} type="DAYS" dateOnTop />
      <NotificationCardRow
        text={<NotificationCardDescription color={color}>{description}</NotificationCardDescription>}
        picture={<Icon name={icon} size={11 * theme.unitX} color={color} reversed={false} />}
      />
    </NotificationCard>
  );
});
