import {makeAutoObservable} from 'mobx';
import {SPLASH_SCREEN_DURATION} from '../../config/constants';
import {delay} from '../../core/delay';
import {getGlobalStore} from '../GlobalStore';

const LOADING_STRETCH = {percent: 94, milliseconds: 12000};

/** The splash's timetable. Its bar runs to 94 % while the application loads, and to the end once it has. */
export class SplachScreenStore {
  isSplachScreenLoading = true;
  toValue = 0;
  duration = 0;
  splachScreenExited = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  get showSplachScreen() {
    return !getGlobalStore().isAppLoaded || this.isSplachScreenLoading || !this.splachScreenExited;
  }

  get showExitingSplachScreen() {
    return getGlobalStore().isAppLoaded && !this.isSplachScreenLoading;
  }

  setSplachScreenLoading(value: boolean) {
    this.isSplachScreenLoading = value;
  }

  setSplachScreenExited(value: boolean) {
    this.splachScreenExited = value;
  }

  private setTarget(percent: number, milliseconds: number) {
    this.toValue = percent / 100;
    this.duration = milliseconds;
  }

  async setAnimatedTime(percent: number, milliseconds: number) {
    this.setTarget(percent, milliseconds);
    await delay(milliseconds, 'SPLASH_SCREEN_TIME_RESOLVE');
    return true;
  }

  async resetLoading() {
    await this.setAnimatedTime(0, 0);
  }

  async startSplashScreen() {
    try {
      await this.resetLoading();
      this.setSplachScreenLoading(true);
      await this.setAnimatedTime(LOADING_STRETCH.percent, LOADING_STRETCH.milliseconds);
    } catch {
      // The splash then stands still; loading ends it all the same.
    }
  }

  async stopSplachScreenLoading() {
    await this.setAnimatedTime(100, SPLASH_SCREEN_DURATION);
    this.setSplachScreenLoading(false);
  }
}

let store: SplachScreenStore | undefined;
export const getSplachScreenStore = () => (store ??= new SplachScreenStore());
