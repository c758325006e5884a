import 'expo';
import {type ComponentType, createElement} from 'react';
import {AppRegistry, FlatList, type ListRenderItem, Text, View} from 'react-native';
import {getAppCache} from '../src/core/storage/AppCache';
import {Icon} from '../src/ui/icons/Icon';
import {FlexBox} from '../src/ui/layout/FlexBox';
import {ThemedText} from '../src/ui/layout/ThemedText';
import {Vt7FlatList} from '../src/ui/layout/Vt7FlatList';
import {Vt7Image} from '../src/ui/pictures/Vt7Image';
import {vt7Images} from '../src/ui/pictures/vt7Images';
import {ThemeProvider} from '../src/ui/theme/observers';
import {getTheme} from '../src/ui/theme/Vt7Theme';

type Measured = {name: string; unit: string; value: number; baseline: number};

const ROWS = Array.from({length: 1000}, (_, index) => index);
const RECORD = {messages: Array.from({length: 500}, (_, id) => ({id, text: 'salam '.repeat(30)}))};

const elapsed = async (work: () => void | Promise<void>) => {
  const since = performance.now();
  await work();
  return performance.now() - since;
};

const measureStore = async (): Promise<Measured> => {
  const cache = getAppCache();
  const repeat = (work: () => void) => () => {
    for (let index = 0; index < 1000; index++) work();
  };
  const value = await elapsed(
    repeat(() => {
      cache.set('@BENCH', {data: RECORD});
      cache.get('@BENCH');
    }),
  );
  const baseline = await elapsed(
    repeat(() => {
      localStorage.setItem('bench', JSON.stringify(RECORD));
      JSON.parse(localStorage.getItem('bench') ?? '');
    }),
  );
  cache.remove('@BENCH');
  localStorage.removeItem('bench');
  return {name: '1,000 writes and reads of 100 KB', unit: 'ms', value, baseline};
};

const PICTURE = {width: 40, height: 40};
const ourRow: ListRenderItem<number> = ({item}) => (
  <FlexBox fDirection="row" fAlign="center">
    <Vt7Image source={vt7Images.AvatarHalvobeGCC} style={PICTURE} />
    <ThemedText fontSize={4}>{`Row ${item}`}</ThemedText>
    <Icon name="HEART" size={24} color="#FF62A5" reversed={false} />
  </FlexBox>
);
const bareRow: ListRenderItem<number> = ({item}) => (
  <View style={{flexDirection: 'row', height: 48}}>
    <Text>{`Row ${item}`}</Text>
  </View>
);

const OurList = () => (
  <ThemeProvider themeValue={getTheme().getThemeData}>
    <Vt7FlatList data={ROWS} keyExtractor={String} renderItem={ourRow} />
  </ThemeProvider>
);
const BareList = () => <FlatList data={ROWS} keyExtractor={String} renderItem={bareRow} />;

const nextFrame = () => new Promise<void>(resolve => requestAnimationFrame(() => resolve()));
const shows = async (place: HTMLElement, text: string) => {
  while (!place.textContent?.includes(text)) await nextFrame();
};

/** Time to the first row, then for a scroll to the last. */
const measureList = async (name: string, list: ComponentType) => {
  const place = document.createElement('div');
  place.style.cssText = 'position:fixed;inset:0;display:flex';
  document.body.append(place);
  AppRegistry.registerComponent(name, () => list);
  const first = await elapsed(() => {
    AppRegistry.runApplication(name, {rootTag: place});
    return shows(place, 'Row 0');
  });
  const scroller = Array.from(place.querySelectorAll('div')).find(each => getComputedStyle(each).overflowY === 'auto');
  if (!scroller) throw new Error(`${name} does not scroll`);
  const toEnd = await elapsed(async () => {
    while (!place.textContent?.includes('Row 999')) {
      scroller.scrollTop = scroller.scrollHeight;
      await nextFrame();
    }
  });
  place.remove();
  return {first, toEnd};
};

const measure = async (): Promise<Measured[]> => {
  await measureList('warm-up', BareList);
  const [ours, bare] = [await measureList('ours', OurList), await measureList('bare', BareList)];
  return [
    await measureStore(),
    {name: 'First row of 1,000', unit: 'ms', value: ours.first, baseline: bare.first},
    {name: 'Scroll to the last of 1,000 rows', unit: 'ms', value: ours.toEnd, baseline: bare.toEnd},
  ];
};

Object.assign(globalThis, {measure});
AppRegistry.registerComponent('VonteraApp', () => () => createElement(Text, null, 'Ready'));
AppRegistry.runApplication('VonteraApp', {rootTag: document.getElementById('root')});
