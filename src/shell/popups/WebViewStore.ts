import {makeAutoObservable} from 'mobx';
import {getAppConfig} from '../../config/AppConfig';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';

export class WebViewStore {
  shouldShow = false;
  URL = '';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  /** Addresses also come from push messages, and the page shows under the application's own name. */
  setURL(address: string) {
    const isPlainAllowed = getAppConfig().APIURL.startsWith('http://');
    const isKept = /^https:\/\//i.test(address) || (isPlainAllowed && /^http:\/\//i.test(address));
    this.URL = isKept ? address : '';
  }

  setShouldShow(value: boolean) {
    getKeyBoardStore().dismissKeyboard();
    this.shouldShow = value && this.URL !== '';
  }
}

let store: WebViewStore | undefined;
export const getWebViewStore = () => (store ??= new WebViewStore());
