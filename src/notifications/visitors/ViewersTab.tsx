import type {ListRenderItem} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {withLiteObserver} from '../../ui/theme/observers';
import {NotificationList} from '../screen/NotificationList';
import {PeerCard, PeerCardLine} from '../screen/PeerCard';
import {getViewerStore, type ViewerEntry} from './ViewerStore';

const ViewerCard = withLiteObserver<ViewerEntry>(function ViewerCard({userID, lastViewedOn, viewCount}) {
  return (
    <PeerCard userID={userID} time={Number(lastViewedOn)}>
      <PeerCardLine text={`${AppTranslations.get('VISIT_YOUR_PROFILE')} (${viewCount})`} color="PURPLE" icon="EYE_ALT" />
    </PeerCard>
  );
});

const getKey = ({userID}: ViewerEntry) => String(userID);
const renderCard: ListRenderItem<ViewerEntry> = ({item}) => <ViewerCard {...item} />;

/** Who looked at the member's profile, and how often. */
export const ViewersTab = () => (
  <NotificationList
    tab="viewers"
    getStore={getViewerStore}
    getKey={getKey}
    renderCard={renderCard}
    numColumns={2}
    hasWideGaps
    emptyPage="VIEWER"
  />
);
