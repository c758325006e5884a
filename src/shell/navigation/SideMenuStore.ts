import {makeAutoObservable} from 'mobx';

export class SideMenuStore {
  /** Somebody is signed in, and their pages are loaded. */
  canOpenSideMenu = false;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setCanOpenSideMenu(value: boolean) {
    this.canOpenSideMenu = value;
  }
}

let store: SideMenuStore | undefined;
export const getSideMenuStore = () => (store ??= new SideMenuStore());
