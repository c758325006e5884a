import {makeAutoObservable, observableRef} from 'mobx';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {getDynamicLinksStore} from '../../core/DynamicLinksStore';
import {runLogged} from '../../core/runLogged';
import {openRefusalPopUp} from '../../shell/popups/notices';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';

type Widget = {open: () => void; close: () => void};
type Continuation = () => unknown;

const openFailurePopUp = () => openRefusalPopUp('POP_UP_CAPTCHA_UNSUCCESSFUL', '', true);

/** Public forms prove that a person sends them. A form reads `tokenToUse` in its continuation, when it builds the request. */
export class RecaptchaStore {
  captchaReference: Widget | null = null;
  tokenToUse = 'NO_TOKEN_USED';
  functionToExecute: Continuation | null = null;
  /** A check is on the screen. The token of one that was passed may expire unnoticed. */
  isChecking = false;

  constructor() {
    makeAutoObservable(this, {captchaReference: observableRef, functionToExecute: observableRef}, {autoBind: true});
  }

  get computedSize(): 'normal' | 'invisible' {
    return getDynamicLinksStore().recaptchaType === 'ON' ? 'normal' : 'invisible';
  }

  setCaptchaReference(widget: Widget | null) {
    this.captchaReference = widget;
  }

  setTokenToUse(token: string) {
    this.tokenToUse = token;
  }

  setFunctionToExecute(continuation: Continuation) {
    this.functionToExecute = continuation;
  }

  open(continuation: Continuation) {
    runLogged('OPEN_VERIFY', {}, () => {
      getKeyBoardStore().hideKeyboard();
      if (!this.captchaReference) return;
      this.setFunctionToExecute(continuation);
      this.isChecking = true;
      this.captchaReference.open();
    });
  }

  async onVerify(token: string) {
    this.isChecking = false;
    this.setTokenToUse(token);
    try {
      await this.functionToExecute?.();
    } catch (error) {
      getCrashlyticsStore().logError(error, 'ON_VERIFY', {});
    }
  }

  onExpire() {
    if (this.isChecking) runLogged('ON_EXPIRE', {}, this.closeModal);
  }

  onError() {
    this.isChecking = false;
    openFailurePopUp();
  }

  closeModal() {
    runLogged('CLOSE_VERIFY', {}, () => {
      this.isChecking = false;
      openFailurePopUp();
      this.captchaReference?.close();
    });
  }
}

let store: RecaptchaStore | undefined;
export const getRecaptchaStore = () => (store ??= new RecaptchaStore());
