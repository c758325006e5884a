import {type FrameState, reportMeasuredInsets, SafeView, setSafeAreaInsets} from '../shell/frame/SafeView';
import {getNavigationStore} from '../shell/navigation/NavigationStore';
import {newHvcolors} from '../ui/theme/colors';
import {getTheme} from '../ui/theme/Vt7Theme';
import {connectApplication} from './connect';

connectApplication();

const {LIGHT: palette, DARK: dark} = newHvcolors;
const calm: FrameState = {
  isSplaceScreen: false,
  hasConnection: true,
  isAppUnderMaintenance: false,
  shouldUpdateApp: false,
  isDeviceDateTimeIncorrect: false,
  isAppLoading: false,
  isAlbumOpened: false,
  isWebViewOpened: false,
  isTutorialOpened: false,
  newHvColors: palette,
};

test.each<[string, Partial<FrameState>, string, string]>([
  ['a gate over the splash', {hasConnection: false, isSplaceScreen: true}, palette.WHITE, palette.WHITE],
  ['the splash over the loading blocker', {isSplaceScreen: true, isAppLoading: true}, palette.PURPLE, palette.PURPLE],
  ['the loading blocker', {isAppLoading: true, isWebViewOpened: true}, palette.OPACITY.BLACK, palette.OPACITY.BLACK],
  ['the tutorial', {isTutorialOpened: true}, palette.LIGHT_PURPLE, palette.WHITE],
  ['the page itself', {}, palette.LIGHT_PURPLE, palette.WHITE],
  ['the page itself, after a change to dark', {newHvColors: dark}, dark.LIGHT_PURPLE, dark.WHITE],
])('the strips take the colours of %s', (_case, state, top, bottom) => {
  const store = new SafeView();
  store.setSafeViewColorsOnPage('welcome');
  expect(store.getSafeViewColors({...calm, ...state})).toMatchObject({topUsedColor: top, bottomUsedColor: bottom});
});

test.each([
  ['welcome', 'BACKGROUND'],
  ['setting', 'WHITE'],
])('the contact page opened from %s', (page, top) => {
  const store = new SafeView();
  getNavigationStore().setCurrentPage(page);
  store.setSafeViewColorsOnPage('contactUs');
  expect(store.safeViewTopColor).toBe(top);
});

test.each([
  ['stored', {top: 50, bottom: 34}, [50, 34]],
  ['dropped when one is too large to be true', {top: 51, bottom: 20}, [7, 7]],
])('measured insets are %s', async (_case, insets, expected) => {
  jest.useFakeTimers();
  getTheme().setTopInset(7);
  getTheme().setBottomInset(7);
  reportMeasuredInsets(insets);
  void setSafeAreaInsets();
  await jest.advanceTimersByTimeAsync(2000);
  expect([getTheme().topInset, getTheme().bottomInset]).toEqual(expected);
  jest.useRealTimers();
});
