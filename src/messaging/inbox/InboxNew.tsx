import {useEffect} from 'react';
import {View} from 'react-native';
import {InboxListArea, InboxTabHeaderSpacer} from '../../chat/inbox/InboxFrame';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {Empty} from '../../shell/empty/Empty';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {InboxHeader} from './InboxHeader';
import {InboxNewActionBar} from './InboxNewActionBar';
import {InboxNewMessages} from './InboxNewMessages';
import {InboxNewPeerHeader} from './InboxNewPeerHeader';
import {getUserInboxNewStore, type InboxNewEntry} from './InboxNewStore';

const InboxNewCard = withLiteObserverAndTheme<{entry: InboxNewEntry}>(function InboxNewCard({theme, entry}) {
  const {unitX, unitY, newHvColors} = theme;
  const {userID} = entry.conversation;
  const status = getPeerStore(userID).peerProfile.basic_info.status || 'active';
  useEffect(() => void getUserInboxNewStore().loadPeerProfile(userID), [userID]);
  useEffect(() => {
    if (status !== 'active') void getUserInboxNewStore().removeInboxNewEntryFromStoreWhenRealtimeStatusChanged(userID);
  }, [userID, status]);
  return (
    <View
      style={{
        width: 99.2 * unitX,
        alignItems: 'center',
        borderWidth: 0.5 * unitY,
        borderRadius: 6.6 * unitY,
        borderColor: newHvColors.WHITE,
        backgroundColor: newHvColors.WHITE,
      }}
    >
      <InboxNewPeerHeader userID={userID} />
      <InboxNewMessages userID={userID} messages={entry.messages} />
      <InboxNewActionBar key={userID} userID={userID} />
    </View>
  );
});

const InboxNewBody = withLiteObserverAndTheme(function InboxNewBody({theme}) {
  const {unitX, unitY} = theme;
  const {currentEntry, inboxNewisLoading, hasFailed, inboxNewEndReached} = getUserInboxNewStore();
  if (!currentEntry && !inboxNewisLoading) return <Empty page="INBOX_NEW" onRetry={hasFailed ? inboxNewEndReached : undefined} />;
  return (
    <View style={{width: 108 * unitX, height: '100%', alignItems: 'center', paddingTop: 3 * unitY}}>
      {currentEntry && <InboxNewCard entry={currentEntry} />}
      <LoadingOverlay show={inboxNewisLoading} isOverContent={!!currentEntry} />
    </View>
  );
});

/** The requests: those who wrote to the member first, one card at a time. */
export const InboxNew = () => (
  <BackgroundPageFrame>
    <InboxHeader />
    <InboxTabHeaderSpacer />
    <InboxListArea>
      <InboxNewBody />
    </InboxListArea>
  </BackgroundPageFrame>
);
