import {type ReactElement, useEffect} from 'react';
import {type ListRenderItem, View} from 'react-native';
import {InboxListArea, InboxTabHeaderSpacer} from '../../chat/inbox/InboxFrame';
import type {PagedList} from '../../core/lists/PagedList';
import {PullToRefresh} from '../../platform/view/PullToRefresh';
import {Empty, type EmptyPageName} from '../../shell/empty/Empty';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {PageHeader} from '../../shell/navigation/PageHeader';
import {NOTIFICATION_SCREEN_NAMES, type NotificationTab} from '../../shell/navigation/tabs';
import {openErrorPopUp} from '../../shell/popups/notices';
import {LoadMoreFooterButton} from '../../ui/buttons/LoadMoreFooterButton';
import {BackgroundPageFrame} from '../../ui/layout/pageFrames';
import {Spacer} from '../../ui/layout/Spacer';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserver, withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getNotificationStore} from '../unseen/NotificationStore';

type Props<Entry> = {
  tab: NotificationTab;
  getStore: () => PagedList<Entry>;
  getKey: (entry: Entry) => string;
  /** An outside function, so that the rows that haven't changed aren't drawn again. */
  renderCard: ListRenderItem<Entry>;
  numColumns?: number;
  hasWideGaps?: boolean;
  emptyPage: EmptyPageName;
};

/** In screens. Each card that is drawn asks the server for its member. */
const DRAWN = 2;

const Gap = withLiteObserverAndTheme(function Gap({theme}) {
  return <Spacer top={4 * theme.unitY} />;
});

const WideGap = withLiteObserverAndTheme(function WideGap({theme}) {
  return <Spacer top={8 * theme.unitY} />;
});

/** For what the member asked for, and still waits for. */
const tellFailure = async (request: Promise<boolean>) => {
  const isAnswered = await request;
  if (!isAnswered && NOTIFICATION_SCREEN_NAMES.includes(getNavigationStore().currentPage)) openErrorPopUp();
  return isAnswered;
};

const Cards = withLiteObserverAndTheme<Props<unknown>>(function Cards({
  theme,
  tab,
  getStore,
  getKey,
  renderCard,
  numColumns = 1,
  hasWideGaps = false,
  emptyPage,
}) {
  const {orderedEntries, isReady, hasFailed, shouldHideFooter, onRefresh, onEndReached} = getStore();
  const seeAfter = async (request: Promise<boolean>) => {
    if (await request) getNotificationStore().shouldSetSeen(tab);
  };
  if (orderedEntries.length === 0 && isReady && shouldHideFooter)
    return <Empty page={emptyPage} onRetry={hasFailed ? () => seeAfter(onRefresh()) : undefined} />;
  return (
    <View style={{width: 108 * theme.unitX, height: '100%'}}>
      <Vt7FlatList
        data={orderedEntries}
        keyExtractor={getKey}
        renderItem={renderCard}
        numColumns={numColumns}
        windowSize={DRAWN}
        // Cards side by side bring their own margins, which leave this much.
        contentContainerStyle={numColumns > 1 && {paddingLeft: 2 * theme.unitX}}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh onRefresh={() => seeAfter(tellFailure(onRefresh()))} />}
        ListHeaderComponent={Gap}
        ItemSeparatorComponent={hasWideGaps ? WideGap : Gap}
        ListFooterComponent={
          shouldHideFooter ? Gap : <LoadMoreFooterButton code="LOAD_MORE_FOOTER" onPress={() => tellFailure(onEndReached())} />
        }
      />
      <LoadingOverlay show={!isReady} isOverContent={orderedEntries.length > 0} />
    </View>
  );
});

/** One tab of the notifications: what the phone keeps shows at once, what is shown counts as seen. */
export const NotificationList = withLiteObserver<Props<unknown>>(function NotificationList(props) {
  const {tab, getStore} = props;
  useEffect(() => {
    const open = async () => {
      if (await getStore().mountComponent()) await getNotificationStore().setNotificationsSeen(tab);
    };
    void open();
  }, [getStore, tab]);
  return (
    <BackgroundPageFrame>
      <PageHeader title="NOTIFICATION" />
      <InboxTabHeaderSpacer />
      <InboxListArea>
        <Cards {...props} />
      </InboxListArea>
    </BackgroundPageFrame>
  );
}) as <Entry>(props: Props<Entry>) => ReactElement;
