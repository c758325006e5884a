import {useCallback, useRef, useState} from 'react';
import {FlatList, type GestureResponderEvent, Platform, View, type ViewToken} from 'react-native';
import {AppTranslations} from '../../i18n/AppTranslations';
import {type PopupTextKey, PopupTranslations} from '../../i18n/PopupTranslations';
import {getModalStore} from '../../shell/popups/ModalStore';
import {getTapArea} from '../../shell/popups/tapArea';
import {Button} from '../../ui/buttons/Button';
import {Spacer} from '../../ui/layout/Spacer';
import {ThemedText} from '../../ui/layout/ThemedText';
import {AnimatedBox} from '../../ui/motion/AnimatedBox';
import {withLiteObserverAndTheme} from '../../ui/theme/observers';
import {getDescriptionStore} from './DescriptionStore';

const examplesList: PopupTextKey[] = [
  'DESCRIPTION_EXAMPLE_1',
  'DESCRIPTION_EXAMPLE_2',
  'DESCRIPTION_EXAMPLE_3',
  'DESCRIPTION_EXAMPLE_4',
  'DESCRIPTION_EXAMPLE_5',
];
const examplesListPeer: PopupTextKey[] = [
  'DESCRIPTION_PEER_EXAMPLE_1',
  'DESCRIPTION_PEER_EXAMPLE_2',
  'DESCRIPTION_PEER_EXAMPLE_3',
  'DESCRIPTION_PEER_EXAMPLE_4',
  'DESCRIPTION_PEER_EXAMPLE_5',
];

const viewability = {itemVisiblePercentThreshold: 50};
const SHORTEST_PULL = 30;
/** A page's place is rounded to whole pixels. */
const SLACK = 1;

const getFinger = ({nativeEvent}: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageX ?? 0;

/** Whoever pulls the list past one end comes to the other. */
const useWrapAround = (last: number, width: number) => {
  const list = useRef<FlatList<PopupTextKey>>(null);
  const offset = useRef(0);
  const pull = useRef({offset: 0, finger: 0});
  const begin = (finger = 0) => {
    pull.current = {offset: offset.current, finger};
  };
  const end = () => {
    // A short flick towards the neighbour has left the end already.
    const places = [pull.current.offset, offset.current];
    if (places.every(place => place <= SLACK)) list.current?.scrollToIndex({index: last, animated: false});
    else if (places.every(place => place >= last * width - SLACK)) list.current?.scrollToIndex({index: 0, animated: false});
  };
  const onScroll = ({nativeEvent}: {nativeEvent: {contentOffset: {x: number}}}) => {
    offset.current = nativeEvent.contentOffset.x;
  };
  // A browser doesn't tell when a list is dragged.
  const drag =
    Platform.OS === 'web'
      ? {
          onTouchStart: (event: GestureResponderEvent) => begin(getFinger(event)),
          onTouchEnd: (event: GestureResponderEvent) => {
            if (Math.abs(getFinger(event) - pull.current.finger) > SHORTEST_PULL) end();
          },
        }
      : {onScrollBeginDrag: () => begin(), onScrollEndDrag: end};
  return {ref: list, onScroll, ...drag};
};

const ExamplesPageDots = withLiteObserverAndTheme<{count: number; shown: number}>(function ExamplesPageDots({theme, count, shown}) {
  const {childX, childY, newHvColors} = theme;
  const dot = {width: 3.3 * childX, height: 3.3 * childY, borderRadius: 3.3 * childX};
  return (
    <View style={{flexDirection: 'row', justifyContent: 'center', width: 99 * childX, gap: 2.7 * childX}}>
      {Array.from({length: count}, (_, index) => (
        <View key={index} style={{...dot, backgroundColor: index === shown ? newHvColors.PURPLE : newHvColors.BACKGROUND}} />
      ))}
    </View>
  );
});

/** Models for the text that the member is writing. */
export const DescriptionExamplesModal = withLiteObserverAndTheme(function DescriptionExamplesModal({theme}) {
  const {unitX, unitY, childX, childY, newHvColors} = theme;
  const examples = getDescriptionStore().isPeerDescription ? examplesListPeer : examplesList;
  const width = 99 * childX;
  const [shown, setShown] = useState(0);
  const onViewableItemsChanged = useCallback(
    ({viewableItems}: {viewableItems: ViewToken<PopupTextKey>[]}) => setShown(viewableItems[0]?.index ?? 0),
    [],
  );
  const wrapAround = useWrapAround(examples.length - 1, width);
  const sheet = {
    position: 'absolute',
    bottom: 0,
    width: 108 * unitX,
    height: 110 * unitY,
    alignItems: 'center',
    borderTopLeftRadius: 6.6 * unitX,
    borderTopRightRadius: 6.6 * unitX,
    backgroundColor: newHvColors.WHITE,
  } as const;
  return (
    <AnimatedBox type="INTERPOLATE_VERTICAL" duration={300} iterations={1} style={sheet}>
      <View {...getTapArea()} style={{height: 109 * unitY, alignItems: 'center'}}>
        <Spacer top={8.8 * unitY} />
        <View style={{height: 96.8 * unitY, justifyContent: 'space-between', alignItems: 'center'}}>
          <ExamplesPageDots count={examples.length} shown={shown} />
          <FlatList
            {...wrapAround}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            data={examples}
            keyExtractor={example => example}
            getItemLayout={(_data, index) => ({length: width, offset: width * index, index})}
            viewabilityConfig={viewability}
            onViewableItemsChanged={onViewableItemsChanged}
            style={{width, height: 70 * childY, flexGrow: 0}}
            renderItem={({item}) => (
              <View style={{width, height: 70 * childY, justifyContent: 'center'}}>
                <ThemedText fontSize={5} fontFamily="REGULAR" color={newHvColors.NAVY} textAlign="right" numberOfLines={12} style={{width}}>
                  {PopupTranslations.get(item)}
                </ThemedText>
              </View>
            )}
          />
          <Button
            type="PRIMARY"
            size="NEW_LARGE"
            isEnabled
            text={AppTranslations.get('CLOSE_BUTTON')}
            onPress={getModalStore().closePopUp}
          />
        </View>
      </View>
    </AnimatedBox>
  );
});
