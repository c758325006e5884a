import {makeAutoObservable} from 'mobx';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getSystemColorScheme} from '../../platform/device/colorScheme';
import {type InsetEdge, screenInsets} from '../../platform/device/screenInsets';
import {type AppUnits, getAppUnits, type UnitName, unitOfName} from './appUnits';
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

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get anyDeviceFullHeight() {
    return screenInsets.getFullScreenSize().height + this.topInset + this.bottomInset;
  }

  get anyDeviceFullWidth() {
    return screenInsets.getFullScreenSize().width;
  }

  get getAppUnits(): AppUnits {
    const {width, height} = screenInsets.getFullScreenSize();
    return getAppUnits(width - this.leftInset - this.rightInset, height - this.topInset - this.bottomInset);
  }

  get getThemeData(): ThemeData {
    return getThemeData(this.appTheme, this.getAppUnits);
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
}

let theme: Vt7Theme | undefined;
export const getTheme = () => (theme ??= new Vt7Theme());
