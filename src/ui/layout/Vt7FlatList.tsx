import {type Ref, useCallback} from 'react';
import {FlatList, type FlatListProps, type ListRenderItem, StyleSheet, View} from 'react-native';

type ListOptions =
  | 'data'
  | 'keyExtractor'
  | 'contentContainerStyle'
  | 'numColumns'
  | 'horizontal'
  | 'scrollEnabled'
  | 'showsVerticalScrollIndicator'
  | 'showsHorizontalScrollIndicator'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'pagingEnabled'
  | 'inverted'
  | 'keyboardShouldPersistTaps'
  | 'keyboardDismissMode'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'updateCellsBatchingPeriod'
  | 'removeClippedSubviews'
  | 'renderToHardwareTextureAndroid'
  | 'onLayout'
  | 'onScroll'
  | 'onViewableItemsChanged'
  | 'viewabilityConfig'
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
  | 'refreshControl'
  | 'getItemLayout'
  | 'windowSize';

type Props<Item> = Pick<FlatListProps<Item>, ListOptions> & {
  renderItem: ListRenderItem<Item>;
  styleOfParent?: FlatListProps<Item>['style'];
  refOfFlatlist?: Ref<FlatList<Item>>;
};

const styles = StyleSheet.create({row: {alignSelf: 'center'}});

/** A list whose rows stand centred. It only draws the rows near the screen. */
export const Vt7FlatList = <Item,>({
  renderItem,
  styleOfParent,
  refOfFlatlist,
  pagingEnabled = false,
  inverted = false,
  keyboardShouldPersistTaps = 'never',
  ...list
}: Props<Item>) => {
  const renderCentred = useCallback<ListRenderItem<Item>>(row => <View style={styles.row}>{renderItem(row)}</View>, [renderItem]);
  return (
    <FlatList
      {...list}
      ref={refOfFlatlist}
      style={styleOfParent}
      renderItem={renderCentred}
      pagingEnabled={pagingEnabled}
      inverted={inverted}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
    />
  );
};
