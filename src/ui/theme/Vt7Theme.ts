import {makeAutoObservable} from 'mobx';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getSystemColorScheme} from '../../platform/device/colorScheme';
import {type InsetEdge, screenInsets} from '../../platform/device/screenInsets';
import {type AppUnits, getAppUnits, getPhoneWidth, type UnitName, unitOfName} from './appUnits';
import type {AppTheme} from './colors';
import {getThemeData, type ThemeData} from './ThemeData';

export type {AppUnits, ThemeData};

const UNKNOWN_INSET = -9999;

/** Some devices don't know their upper inset; the status bar's height then stands in. */
export const toTopInset = (inset: number) => (inset === UNKNOWN_INSET ? screenInsets.getStatusBarHeight() : inset);

const readStaticInset = (edge: InsetEdge) => {
  try {
    const inset = screenInsets.getStaticInset(edge) ?? 0;
    return edge === 'top' ? toTopInset(inset) : inset;
  } catch {
    return 0;
  }
};

export class Vt7Theme {
  appTheme: AppTheme = 'LIGHT';
  topInset = readStaticInset('top');
  bottomInset = readStaticInset('bottom');
  leftInset = readStaticInset('left');
  rightInset = readStaticInset('right');
  screenSize = screenInsets.getWindowSize();

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get anyDeviceFullHeight() {
    return this.screenSize.height + this.topInset + this.bottomInset;
  }

  /** On a screen that is wider than high, the application only takes a column in its middle. */
  get isColumn() {
    return this.screenSize.width > this.screenSize.height;
  }

  get anyDeviceFullWidth() {
    return this.isColumn ? getPhoneWidth(this.usableHeight) : this.screenSize.width;
  }

  get getAppUnits(): AppUnits {
    const sideInsets = this.isColumn ? 0 : this.leftInset + this.rightInset;
    return getAppUnits(this.anyDeviceFullWidth - sideInsets, this.usableHeight);
  }

  get getThemeData(): ThemeData {
    return getThemeData(this.appTheme, this.getAppUnits, !this.isColumn && screenInsets.isTablet());
  }

  measureScreen() {
    this.screenSize = screenInsets.getWindowSize();
  }

  setAppTheme(value?: unknown) {
    this.appTheme = value === 'DARK' ? 'DARK' : 'LIGHT';
  }

  setTopInset(px: number) {
    this.topInset = px;
  }

  setBottomInset(px: number) {
    this.bottomInset = px;
  }

  setLeftInset(px: number) {
    this.leftInset = px;
  }

  setRightInset(px: number) {
    this.rightInset = px;
  }

  /** Follows the system's scheme until the member's settings are stored; from then on those decide. */
  async initTheme() {
    try {
      if (MMKVStorageAdapter.cacheCallGetUserSettings() !== 'ERROR') return;
      const scheme = getSystemColorScheme();
      if (scheme) this.setAppTheme(scheme === 'dark' ? 'DARK' : 'LIGHT');
    } catch (error) {
      getCrashlyticsStore().logError(error, 'INIT_THEME', {});
    }
  }

  stringToType(name: UnitName | string) {
    return unitOfName(this.getAppUnits, name);
  }

  private get usableHeight() {
    return this.screenSize.height - this.topInset - this.bottomInset;
  }
}

let theme: Vt7Theme | undefined;
export const getTheme = () => {
  if (!theme) {
    theme = new Vt7Theme();
    screenInsets.onResize(theme.measureScreen);
  }
  return theme;
};
