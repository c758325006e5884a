import {InboxListArea, InboxTabHeaderSpacer} from '../../chat/inbox/InboxFrame';
import {InboxList} from '../../chat/inbox/InboxList';
import {InboxHeader} from '../../messaging/inbox/InboxHeader';
import {FullScreenBackgroundFrame} from '../../ui/layout/pageFrames';
import {withLiteObserver} from '../../ui/theme/observers';
import {HalvirasInboxRow} from './HalvirasInboxRow';
import {getUserHalvirasInboxStore} from './HalvirasInboxStore';
import type {MatchmakerInboxEntry} from './MatchmakerInboxEntry';

const getKey = ({conversationID, halvirasType}: MatchmakerInboxEntry) => `${conversationID}_${halvirasType}`;
const renderRow = (entry: MatchmakerInboxEntry) => <HalvirasInboxRow entry={entry} />;

const HalvirasInboxList = withLiteObserver(function HalvirasInboxList() {
  const {orderedEntries, inboxEmpty, isReady, isAnswered, onRefresh} = getUserHalvirasInboxStore();
  return (
    <InboxList
      entries={orderedEntries}
      getKey={getKey}
      renderRow={renderRow}
      emptyPage={inboxEmpty ? 'HALVIRAS_INBOX' : undefined}
      isLoading={!isReady}
      hasFailed={!isAnswered}
      onRefresh={onRefresh}
    />
  );
});

export const HalvirasInbox = () => (
  <FullScreenBackgroundFrame>
    <InboxHeader />
    <InboxTabHeaderSpacer />
    <InboxListArea>
      <HalvirasInboxList />
    </InboxListArea>
  </FullScreenBackgroundFrame>
);
