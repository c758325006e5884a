import 'expo';
import {type ComponentType, createElement} from 'react';
import {AppRegistry, FlatList, Image, type ListRenderItem, Text, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {getAppCache} from '../src/core/storage/AppCache';
import {Icon} from '../src/ui/icons/Icon';
import {iconPaths} from '../src/ui/icons/iconPaths';
import {FlexBox} from '../src/ui/layout/FlexBox';
import {ThemedText} from '../src/ui/layout/ThemedText';
import {Vt7FlatList} from '../src/ui/layout/Vt7FlatList';
import {Vt7Image} from '../src/ui/pictures/Vt7Image';
import {vt7Images} from '../src/ui/pictures/vt7Images';
import {ThemeProvider} from '../src/ui/theme/observers';
import {getTheme} from '../src/ui/theme/Vt7Theme';
import {createChats} from './chat';
import {createFeeds} from './feed';
import {createProfiles} from './profile';

/** Does the work once and says how many milliseconds of it count. */
type Work = () => Promise<number>;

const elapsed = async (work: () => void | Promise<void>) => {
  const since = performance.now();
  await work();
  return performance.now() - since;
};

const RECORD = {messages: Array.from({length: 500}, (_, id) => ({id, text: 'salam '.repeat(30)}))};
const repeat = (work: () => void): Work => {
  return () =>
    elapsed(() => {
      for (let index = 0; index < 1000; index++) work();
    });
};
const writeAndReadCache = () => {
  getAppCache().set('@BENCH', {data: RECORD});
  getAppCache().get('@BENCH');
};
const writeAndReadBare = () => {
  localStorage.setItem('bench', JSON.stringify(RECORD));
  JSON.parse(localStorage.getItem('bench') ?? '');
};

const ROWS = Array.from({length: 1000}, (_, index) => index);
const PICTURE = {width: 40, height: 40};
const ourRow: ListRenderItem<number> = ({item}) => (
  <FlexBox fDirection="row" fAlign="center">
    <Vt7Image source={vt7Images.AvatarHalvobeGCC} style={PICTURE} />
    <ThemedText fontSize={4}>{`Row ${item}`}</ThemedText>
    <Icon name="HEART" size={24} color="#FF62A5" reversed={false} />
  </FlexBox>
);
const bareRow: ListRenderItem<number> = ({item}) => (
  <View style={{flexDirection: 'row', alignItems: 'center'}}>
    <Image source={vt7Images.AvatarHalvobeGCC} style={PICTURE} />
    <Text>{`Row ${item}`}</Text>
    <Svg width={24} height={24} viewBox="0 0 256 256">
      <Path d={iconPaths.HEART} fill="#FF62A5" />
    </Svg>
  </View>
);
const OurList = () => (
  <ThemeProvider themeValue={getTheme().getThemeData}>
    <Vt7FlatList data={ROWS} keyExtractor={String} renderItem={ourRow} />
  </ThemeProvider>
);
const BareList = () => <FlatList data={ROWS} keyExtractor={String} renderItem={bareRow} />;

const nextFrame = () => new Promise<void>(resolve => requestAnimationFrame(() => resolve()));

/** Draws the component over the whole page for as long as `use` takes. */
const drawn = async (component: ComponentType, use: (place: HTMLElement, draw: () => void) => Promise<number>) => {
  const place = document.createElement('div');
  place.style.cssText = 'position:fixed;inset:0;display:flex';
  document.body.append(place);
  AppRegistry.registerComponent('measured', () => component);
  let root: unknown;
  const value = await use(place, () => {
    root = AppRegistry.runApplication('measured', {rootTag: place});
  });
  // In a browser the root itself stands for its number.
  AppRegistry.unmountApplicationComponentAtRootTag(root as number);
  place.remove();
  return value;
};
const shows = async (place: HTMLElement, text: string, meanwhile = () => {}) => {
  while (!place.textContent?.includes(text)) {
    meanwhile();
    await nextFrame();
  }
};
const drawFirstRow =
  (list: ComponentType, text = 'Row 0'): Work =>
  () =>
    drawn(list, (place, draw) =>
      elapsed(() => {
        draw();
        return shows(place, text);
      }),
    );
/** In one leap, or screen by screen as a finger does. */
const scrollToEnd =
  (list: ComponentType, text = 'Row 999', isByScreens = false): Work =>
  () =>
    drawn(list, async (place, draw) => {
      draw();
      await shows(place, 'Row 0');
      const scroller = Array.from(place.querySelectorAll('div')).find(each => getComputedStyle(each).overflowY === 'auto');
      if (!scroller) throw new Error('The list does not scroll');
      return elapsed(() =>
        shows(place, text, () => {
          scroller.scrollTop = isByScreens ? scroller.scrollTop + scroller.clientHeight : scroller.scrollHeight;
        }),
      );
    });

/** Until its newest messages fill the screen. */
const openChat = (count: number) => {
  const {ours, bare} = createChats(count);
  return {ours: drawFirstRow(ours, 'Row 17'), bare: drawFirstRow(bare, 'Row 17')};
};

const KEYSTROKES = 100;

/** Each letter as the browser hands it over, until the page is laid out again. */
const type =
  (chat: ComponentType): Work =>
  () =>
    drawn(chat, async (place, draw) => {
      draw();
      await shows(place, 'Row 17');
      const field = place.querySelector('textarea');
      const setValue = Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')?.set;
      if (!field || !setValue) throw new Error('There is no field');
      return elapsed(() => {
        for (let length = 1; length <= KEYSTROKES; length++) {
          setValue.call(field, 'a'.repeat(length));
          field.dispatchEvent(new Event('input', {bubbles: true}));
          place.getBoundingClientRect();
        }
      });
    });

const typeInChat = () => {
  const {ours, bare} = createChats(30, true);
  return {ours: type(ours), bare: type(bare)};
};

/** Until the last answer stands on the page. */
const openProfile = () => {
  const {ours, bare, last} = createProfiles();
  return {ours: drawFirstRow(ours, last), bare: drawFirstRow(bare, last)};
};

const feeds = createFeeds(200);

/** A row of the printed table each: our way, and the shortest way to the same with the framework alone. A phone is slower. */
const measures: Record<string, {ours: Work; bare: Work; isOnPhone?: true}> = {
  '1,000 writes and reads of 100 KB': {ours: repeat(writeAndReadCache), bare: repeat(writeAndReadBare)},
  'First row of 1,000': {ours: drawFirstRow(OurList), bare: drawFirstRow(BareList)},
  'Scroll to the last of 1,000 rows': {ours: scrollToEnd(OurList), bare: scrollToEnd(BareList)},
  'First card of the home feed': {ours: drawFirstRow(feeds.ours), bare: drawFirstRow(feeds.bare)},
  'Scroll through 200 cards': {ours: scrollToEnd(feeds.ours, 'Row 199', true), bare: scrollToEnd(feeds.bare, 'Row 199', true)},
  'Open a chat of 20 messages': {...openChat(20), isOnPhone: true},
  'Open a chat of 10,000 messages': {...openChat(10_000), isOnPhone: true},
  '100 keystrokes in a chat': {...typeInChat(), isOnPhone: true},
  "Open a member's profile": openProfile(),
};

const RUNS = 5;
const WARM_UP = 2000;
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Both ways take turns, so that neither profits from a warmer page; those of the first seconds don't count. */
const measure = async (name: string) => {
  const row = measures[name];
  if (!row) throw new Error(`There is no measure "${name}"`);
  const times: {ours: number[]; bare: number[]} = {ours: [], bare: []};
  for (const since = performance.now(); performance.now() - since < WARM_UP; ) {
    await row.ours();
    await row.bare();
  }
  for (let run = 0; run < RUNS; run++) {
    times.ours.push(await row.ours());
    times.bare.push(await row.bare());
  }
  return {name, unit: 'ms', value: median(times.ours), baseline: median(times.bare)};
};
const listMeasures = () => Object.entries(measures).map(([name, {isOnPhone = false}]) => ({name, isOnPhone}));

Object.assign(globalThis, {measure, listMeasures});
AppRegistry.registerComponent('VonteraApp', () => () => createElement(Text, null, 'Ready'));
AppRegistry.runApplication('VonteraApp', {rootTag: document.getElementById('root')});
