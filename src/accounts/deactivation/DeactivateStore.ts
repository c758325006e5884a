import {makeAutoObservable} from 'mobx';
import {memberStore} from '../../core/memberStores';
import {askYesOrNo} from '../../shell/popups/notices';
import {leave} from '../signOut';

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
    const {reason, evaluation, description} = this;
    await leave({way: 'DEACTIVATE', reason, evaluation, description});
  }
}

export const getDeactivateStore = memberStore(() => new Deactivate());
