import {makeAutoObservable} from 'mobx';
import {Observable} from 'rxjs';
import {type ApplicationState, getApplicationState, listenToApplicationState} from '../platform/system/appState';
import {type PermissionName, permissions} from '../platform/system/permissions';

export type PermissionReason = 'VOICE' | 'IMAGE' | 'LOCATION';

/** What a return to the foreground needs to know: whether the member was only at a system screen. */
export class AppState {
  isInLocation = false;
  shouldBlockAppState = false;
  /** A question of the system covers the application. */
  isAsked = false;
  currentAppState: ApplicationState = getApplicationState();
  appStateSubscription: (() => void) | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  setIsInLocation(value: boolean) {
    this.isInLocation = value;
  }

  setShouldBlockAppState(value: boolean) {
    this.shouldBlockAppState = value;
  }

  setIsAsked(value: boolean) {
    this.isAsked = value;
  }

  setCurrentAppState(value: ApplicationState) {
    this.currentAppState = value;
  }

  setAppStateSubscription(value: (() => void) | undefined) {
    this.appStateSubscription = value;
  }

  /** Before a permission is asked for: a system screen may be about to appear. */
  async checkIfShouldDisableAppState(permission: PermissionName, reason: PermissionReason) {
    const willLeave = reason !== 'VOICE' || (await permissions.check(permission)) !== 'granted';
    this.setShouldBlockAppState(willLeave);
  }
}

let store: AppState | undefined;
export const getAppState = () => (store ??= new AppState());

export const getCurrentAppState = getApplicationState;

/** The member's moves between this application and others. Android counts its own questions among them. */
export const listenToMember = (onMove: (state: ApplicationState) => void) =>
  listenToApplicationState(state => {
    if (!getAppState().isAsked) onMove(state);
  });

const status$ = new Observable<'ACTIVE' | 'UNACTIVE'>(subscriber =>
  listenToMember(state => subscriber.next(state === 'active' ? 'ACTIVE' : 'UNACTIVE')),
);
export const getUserAppStateStatus$$ = () => status$;
