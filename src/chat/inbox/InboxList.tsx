import type {ReactElement, ReactNode} from 'react';
import {View} from 'react-native';
import {PullToRefresh} from '../../platform/view/PullToRefresh';
import {Empty, type EmptyPageName} from '../../shell/empty/Empty';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';

export type InboxListProps<Entry> = {
  entries: readonly Entry[];
  getKey: (entry: Entry) => string;
  /** Outside components. */
  renderRow: (entry: Entry) => ReactElement;
  /** Given while the inbox is empty. */
  emptyPage?: EmptyPageName;
  isLoading: boolean;
  /** Nobody knows whether the inbox is empty. */
  hasFailed?: boolean;
  onRefresh: () => void;
  footer?: ReactElement;
};

const Gap = withLiteObserverAndTheme<{rows: number}>(function Gap({theme, rows}) {
  return <View style={{height: rows * theme.unitY}} />;
});
const aboveFirst = <Gap rows={4} />;
const BetweenRows = () => <Gap rows={1} />;

/** Clears the tab bar. */
const Foot = withLiteObserverAndTheme<{children?: ReactNode}>(function Foot({theme, children}) {
  return <View style={{paddingBottom: theme.getHvFooterWithMarginSize() + theme.unitY}}>{children}</View>;
});

export const InboxList = withLiteObserverAndTheme<InboxListProps<unknown>>(function InboxList({
  theme,
  entries,
  getKey,
  renderRow,
  emptyPage,
  isLoading,
  hasFailed,
  onRefresh,
  footer,
}) {
  if (emptyPage) return <Empty page={emptyPage} onRetry={hasFailed ? onRefresh : undefined} />;
  return (
    <View style={{width: 108 * theme.unitX, height: '100%', backgroundColor: theme.newHvColors.BACKGROUND}}>
      <Vt7FlatList
        data={entries.slice()}
        keyExtractor={getKey}
        renderItem={({item}) => renderRow(item)}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh onRefresh={onRefresh} />}
        ListHeaderComponent={aboveFirst}
        ItemSeparatorComponent={BetweenRows}
        ListFooterComponent={<Foot>{footer}</Foot>}
      />
      <LoadingOverlay show={isLoading} isOverContent={entries.length > 0} />
    </View>
  );
}) as <Entry>(props: InboxListProps<Entry>) => ReactNode;
