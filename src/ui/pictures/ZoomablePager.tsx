import {type ReactNode, useCallback, useLayoutEffect, useRef, useState} from 'react';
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
};

const viewability = {itemVisiblePercentThreshold: 50, minimumViewTime: 10};

/** One picture a page: a swipe turns the page, two fingers or a double tap zoom the picture. The pages run the same way in every language. */
export const ZoomablePager = <Item,>({data, keyExtractor, size, renderPicture, onShow}: Props<Item>) => {
  const [shownKey, setShownKey] = useState(data[0] && keyExtractor(data[0]));
  // A key and no flag: the zoomed picture may be taken out of the list.
  const [zoomedKey, setZoomedKey] = useState<string>();

  // The list takes no other function later on.
  const latestOnShow = useRef(onShow);
  latestOnShow.current = onShow;
  const shownIndex = useRef(0);
  const onViewableItemsChanged = useCallback(({viewableItems: [page]}: {viewableItems: ViewToken<Item>[]}) => {
    setShownKey(page?.key);
    shownIndex.current = page?.index ?? 0;
    latestOnShow.current(shownIndex.current);
  }, []);

  // When pictures come or go, a phone stays at the place and a browser would follow the picture, without a word.
  const list = useRef<FlatList<Item>>(null);
  const keys = data.map(keyExtractor).join();
  useLayoutEffect(() => {
    const index = Math.max(0, Math.min(shownIndex.current, data.length - 1));
    list.current?.scrollToOffset({offset: index * size.width, animated: false});
  }, [keys]);

  return (
    <FlatList
      ref={list}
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
