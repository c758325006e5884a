import type {ReactElement, ReactNode} from 'react';
import {View} from 'react-native';
import {PullToRefresh} from '../../platform/view/PullToRefresh';
import {Empty, type EmptyPageName} from '../../shell/empty/Empty';
import {Vt7FlatList} from '../../ui/layout/Vt7FlatList';
import {LoadingOverlay} from '../../ui/motion/LoadingOverlay';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getInboxCardHeight} from './InboxCard';

type InboxListProps<Entry> = {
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
const ROWS_ABOVE = 4;
const ROWS_BETWEEN = 1;
const aboveFirst = <Gap rows={ROWS_ABOVE} />;
const BetweenRows = () => <Gap rows={ROWS_BETWEEN} />;

/** In screens. Each card that is drawn asks the server for its peer and messages. */
const DRAWN = 1.5;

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
  const length = getInboxCardHeight(theme) + ROWS_BETWEEN * theme.unitY;
  if (emptyPage) return <Empty page={emptyPage} onRetry={hasFailed ? onRefresh : undefined} />;
  return (
    <View style={{width: 108 * theme.unitX, height: '100%', backgroundColor: theme.newHvColors.BACKGROUND}}>
      <Vt7FlatList
        data={entries.slice()}
        keyExtractor={getKey}
        renderItem={({item}) => renderRow(item)}
        getItemLayout={(_entries, index) => ({index, length, offset: ROWS_ABOVE * theme.unitY + index * length})}
        windowSize={DRAWN}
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
