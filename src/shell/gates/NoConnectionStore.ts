import {makeAutoObservable} from 'mobx';
import {map, Observable, startWith} from 'rxjs';
import {application} from '../../core/application';
import {listenToConnectivity} from '../../platform/device/connectivity';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardStore';
import {getGlobalStore} from '../GlobalStore';

type ConnectionStatus = 'ONLINE' | 'OFFLINE';
type ConnectionEvent = {action: 'GO_ONLINE' | 'GO_OFFLINE'};

const connection$ = new Observable<ConnectionEvent>(subscriber =>
  listenToConnectivity(isConnected => subscriber.next({action: isConnected ? 'GO_ONLINE' : 'GO_OFFLINE'})),
);
export const listenToConnection$$ = () => connection$;

export const getUserConnectionStatus$$ = (): Observable<ConnectionStatus> =>
  listenToConnection$$().pipe(map(({action}) => (action === 'GO_ONLINE' ? 'ONLINE' : 'OFFLINE')));

export class NoConnectionStore {
  hasInternetConnection = true;
  /** The device is online, but the start gets no answer. */
  isServerSilent = false;
  previousStatus: ConnectionStatus | '' = 'ONLINE';

  constructor() {
    makeAutoObservable(this, {}, {autoBind: true});
  }

  /** Whatever the cause, nothing reaches the service. */
  get isCutOff() {
    return !this.hasInternetConnection || this.isServerSilent;
  }

  setInernetConnection(value: boolean) {
    this.hasInternetConnection = value;
  }

  setIsServerSilent(value: boolean) {
    this.isServerSilent = value;
  }

  setPreviousStatus(status: ConnectionStatus | '') {
    this.previousStatus = status;
  }

  subscribeToConnectionStatus() {
    getUserConnectionStatus$$()
      .pipe(startWith('' as const))
      .subscribe(status => {
        if (status === 'OFFLINE') getKeyBoardStore().hideKeyboard();
        this.setInernetConnection(status !== 'OFFLINE');
        void this.handleAppInitConnection(status);
      });
  }

  /** When the connection is back, a start that stopped for want of it begins again, and whoever is in learns what came meanwhile. */
  async handleAppInitConnection(status: ConnectionStatus | '') {
    const isBack = this.previousStatus === 'OFFLINE' && status === 'ONLINE';
    if (isBack && !getGlobalStore().isAppLoaded) return getGlobalStore().restartApp();
    this.setPreviousStatus(status);
    if (isBack) await application.catchUp();
  }
}

let store: NoConnectionStore | undefined;
export const getNoConnectionStore = () => (store ??= new NoConnectionStore());
