import {makeAutoObservable} from 'mobx';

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

let store: LoginSocial | undefined;
export const getLoginSocialStore = () => (store ??= new LoginSocial());
