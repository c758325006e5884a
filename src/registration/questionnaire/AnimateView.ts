import {makeAutoObservable} from 'mobx';
import {delay} from '../../core/delay';
import {getAppLanguageStore} from '../../i18n/AppLanguageStore';

/** Where the question area stands, sideways, and how long it takes to get there. */
export class AnimateView {
  viewTranslate = 0;
  duration = 0;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setViewTranslate(offset: number) {
    this.viewTranslate = offset;
  }

  setDuration(milliseconds: number) {
    this.duration = milliseconds;
  }

  /** Resolves when the time is over, whatever has been drawn. */
  async animateView({toValue, duration}: {toValue: number; duration: number}) {
    this.start(getAppLanguageStore().appDirection === 'LTR' ? toValue : -toValue, duration);
    await delay(duration, 'ANIMATE_VIEW');
  }

  private start(offset: number, milliseconds: number) {
    this.viewTranslate = offset;
    this.duration = milliseconds;
  }
}

let view: AnimateView | undefined;
export const getAnimateView = () => (view ??= new AnimateView());
