import {makeAutoObservable} from 'mobx';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {memberStore} from '../../core/memberStores';
import {getGlobalStore} from '../../shell/GlobalStore';
import {askYesOrNo, openErrorPopUp} from '../../shell/popups/notices';
import {restartAndRemoveAccessApp, signOut} from '../signOut';

const NONE = -1;

/** What a member says on leaving for good. */
export class Deactivate {
  reason = NONE;
  evaluation = NONE;
  description = '';
  deactivateReasonError = false;
  deactivateRateError = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setReason(value: number) {
    this.deactivateReasonError = false;
    this.reason = value;
  }

  setEvaluation(value: number) {
    this.deactivateRateError = false;
    this.evaluation = value;
  }

  setDescription(text: string) {
    this.description = text;
  }

  setError(key: 'deactivate_reason' | 'deactive_rate', value: boolean) {
    if (key === 'deactivate_reason') this.deactivateReasonError = value;
    else this.deactivateRateError = value;
  }

  submitDeactivateAccount() {
    if (this.reason === NONE) this.setError('deactivate_reason', true);
    else if (this.evaluation === NONE) this.setError('deactive_rate', true);
    else {
      askYesOrNo({
        title: 'POP_UP_ARE_YOU_SURE_YOU_WANT_TO_DEACTIVATE_YOUR_ACCOUNT',
        image: 'ATTENTION',
        kind: 'LONG',
        onYes: this.signOutAndDeactivate,
      });
    }
  }

  async signOutAndDeactivate() {
    const app = getGlobalStore();
    app.openLoading();
    try {
      // First, and for good: a device that is still linked would sign the account in again, which reactivates it.
      await signOut();
      const reply = await PrivateAPIAdapter.deactivateAccount(this.reason, this.evaluation, this.description);
      // An inactive account has nothing left to refuse.
      if (reply?.status === 'OK' || reply?.errorCode === 'USER_NOT_ACTIVE') {
        await restartAndRemoveAccessApp();
        return;
      }
      openErrorPopUp(reply?.errorCode);
    } catch (error) {
      getCrashlyticsStore().logError(error, 'signOutAndDeactivate', {});
      openErrorPopUp();
    }
    app.closeLoading();
  }
}

export const getDeactivateStore = memberStore(() => new Deactivate());
