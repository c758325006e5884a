import {makeAutoObservable} from 'mobx';
import {memberStore} from '../../core/memberStores';

/** Keeps the ways of signing in from starting beside each other. */
export class LoginSocial {
  loginButtonsDisabled = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setLoginButtonsDisabled(value: boolean) {
    this.loginButtonsDisabled = value;
  }
}

export const getLoginSocialStore = memberStore(() => new LoginSocial());
