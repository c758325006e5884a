import {InboxListArea, InboxTabHeaderSpacer} from '../../chat/inbox/InboxFrame';
import {InboxList} from '../../chat/inbox/InboxList';
import {LoadMoreFooterButton} from '../../ui/buttons/LoadMoreFooterButton';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {withLiteObserver} from '../../ui/theme/observers';
import {InboxHeader} from './InboxHeader';
import type {InboxSidedEntry} from './InboxSidedEntry';
import {InboxSidedRow} from './InboxSidedRow';
import {getUserInboxSidedStore} from './InboxSidedStore';

const getKey = ({conversation}: InboxSidedEntry) => String(conversation.userID);
const renderRow = (entry: InboxSidedEntry) => <InboxSidedRow entry={entry} />;

const InboxSidedList = withLiteObserver(function InboxSidedList() {
  const {inboxSidedConversationsArray, inboxSidedEmpty, inboxSidedisLoading, hasFailed, shouldHideFooter, onRefresh, loadMore} =
    getUserInboxSidedStore();
  return (
    <InboxList
      entries={inboxSidedConversationsArray}
      getKey={getKey}
      renderRow={renderRow}
      emptyPage={inboxSidedEmpty ? 'INBOX_SIDED' : undefined}
      isLoading={inboxSidedisLoading}
      hasFailed={hasFailed}
      onRefresh={onRefresh}
      footer={shouldHideFooter ? undefined : <LoadMoreFooterButton code="LOAD_MORE_FOOTER" onPress={loadMore} />}
    />
  );
});

/** The conversations in which the member has written. */
export const InboxSided = withLiteObserver(function InboxSided() {
  return (
    <BackgroundPageFrame>
      <InboxHeader isSelecting={getUserInboxSidedStore().inboxSidedConversationsToDelete.length > 0} />
      <InboxTabHeaderSpacer />
      <InboxListArea>
        <InboxSidedList />
      </InboxListArea>
    </BackgroundPageFrame>
  );
});
