import {type ReactNode, type Ref, useCallback, useRef, useState} from 'react';
import {FlatList, type ViewToken} from 'react-native';
import {ZoomableView} from './ZoomableView';

type Props<Item> = {
  data: Item[];
  keyExtractor: (item: Item) => string;
  /** Of the pager and of each of its pages. */
  size: {width: number; height: number};
  renderPicture: (item: Item) => ReactNode;
  /** The index of the page that has come into sight. */
  onShow: (index: number) => void;
  refOfFlatlist?: Ref<FlatList<Item>>;
};

const viewability = {itemVisiblePercentThreshold: 50, minimumViewTime: 10};

/** One picture a page: a swipe turns the page, two fingers or a double tap zoom the picture. The pages run the same way in every language. */
export const ZoomablePager = <Item,>({data, keyExtractor, size, renderPicture, onShow, refOfFlatlist}: Props<Item>) => {
  const [shownKey, setShownKey] = useState(data[0] && keyExtractor(data[0]));
  // A key and no flag: the zoomed picture may be taken out of the list.
  const [zoomedKey, setZoomedKey] = useState<string>();

  // The list takes no other function later on.
  const latestOnShow = useRef(onShow);
  latestOnShow.current = onShow;
  const onViewableItemsChanged = useCallback(({viewableItems: [page]}: {viewableItems: ViewToken<Item>[]}) => {
    setShownKey(page?.key);
    latestOnShow.current(page?.index ?? 0);
  }, []);

  return (
    <FlatList
      ref={refOfFlatlist}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEnabled={!data.some(item => keyExtractor(item) === zoomedKey)}
      data={data}
      keyExtractor={keyExtractor}
      // Browsers report no page as shown without it.
      getItemLayout={(_data, index) => ({length: size.width, offset: size.width * index, index})}
      viewabilityConfig={viewability}
      onViewableItemsChanged={onViewableItemsChanged}
      style={{...size, flexGrow: 0}}
      renderItem={({item}) => {
        const key = keyExtractor(item);
        return (
          <ZoomableView style={size} isShown={key === shownKey} onZoom={isZoomed => setZoomedKey(isZoomed ? key : undefined)}>
            {renderPicture(item)}
          </ZoomableView>
        );
      }}
    />
  );
};
