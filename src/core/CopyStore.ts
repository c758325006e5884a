import {makeAutoObservable} from 'mobx';
import {COPIED_PROFILE_ID_DISABLED_DURARION} from '../config/constants';
import {CommonHelpers} from './CommonHelpers';
import {delay} from './delay';

/** For buttons that copy a code: they rest while the member reads that it is done. */
class CopyStore {
  hasCopied = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  async copy(text: string) {
    if (this.hasCopied) return;
    CommonHelpers.copyToClipboard(text);
    this.setHasCopied(true);
    await delay(COPIED_PROFILE_ID_DISABLED_DURARION, 'HAS_COPIED');
    this.setHasCopied(false);
  }

  private setHasCopied(value: boolean) {
    this.hasCopied = value;
  }
}

let store: CopyStore | undefined;
export const getCopyStore = () => (store ??= new CopyStore());
