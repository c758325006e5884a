import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';
import * as colorScheme from '../../platform/device/colorScheme';
import {screenInsets} from '../../platform/device/screenInsets';
import {Vt7Theme} from './Vt7Theme';

const makeTheme = (width: number, height: number, [top = 0, bottom = 0, left = 0, right = 0]: number[] = []) => {
  jest.spyOn(screenInsets, 'getWindowSize').mockReturnValue({width, height});
  const theme = new Vt7Theme();
  theme.setTopInset(top);
  theme.setBottomInset(bottom);
  theme.setLeftInset(left);
  theme.setRightInset(right);
  return theme;
};

test.each([
  ['phone', 390, 844, [47, 34], 3.61111, 3.97396, 3.61111],
  ['tablet', 768, 1024, [20], 7.11111, 5.22917, 5.22917],
  ['phone wider than 9:16', 360, 640, [24], 3.33333, 3.20833, 3.20833],
  ['column on a phone on its side', 844, 390, [0, 21, 47, 47], 1.91667, 1.92188, 1.91667],
  ['column in a wide window', 1440, 900, [], 4.68519, 4.6875, 4.68519],
])('units of a %s', (_case, width, height, insets, unitX, unitY, child) => {
  const units = makeTheme(width, height, insets).getAppUnits;
  expect(units.unitX).toBeCloseTo(unitX, 4);
  expect(units.unitY).toBeCloseTo(unitY, 4);
  expect(units.childX).toBeCloseTo(child, 4);
  expect(units.childY).toBeCloseTo(child, 4);
});

test.each([
  ['DARK', 'DARK'],
  ['dark', 'LIGHT'],
  [1, 'LIGHT'],
  [undefined, 'LIGHT'],
])('theme choice %p', (choice, stored) => {
  const theme = makeTheme(390, 844);
  theme.setAppTheme(choice);
  expect(theme.appTheme).toBe(stored);
});

test.each([
  ['settings decide once they are stored', {appTheme: 'LIGHT'}, 'dark', 'LIGHT'],
  ['the system decides before', 'ERROR', 'dark', 'DARK'],
  ['a system without a scheme changes nothing', 'ERROR', undefined, 'LIGHT'],
] as const)('%s', async (_case, settings, scheme, expected) => {
  jest.spyOn(MMKVStorageAdapter, 'cacheCallGetUserSettings').mockReturnValue(settings as never);
  jest.spyOn(colorScheme, 'getSystemColorScheme').mockReturnValue(scheme);
  const theme = makeTheme(390, 844);
  await theme.initTheme();
  expect(theme.appTheme).toBe(expected);
});

test('a right-to-left label that ends below the line is lifted', () => {
  const {buttonParametersBySize, childY} = makeTheme(390, 844).getThemeData;
  const language = getAppLanguageStore();
  language.setAppDirection('AR');
  expect(buttonParametersBySize('NEW_LARGE', 'رجوع').marginBottom).toBeCloseTo(1.8 * childY);
  expect(buttonParametersBySize('NEW_LARGE').marginBottom).toBe(0);
  language.setAppDirection('ENG');
  expect(buttonParametersBySize('NEW_LARGE', 'رجوع').marginBottom).toBe(0);
});
