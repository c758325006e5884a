import {makeAutoObservable} from 'mobx';
import {map, Observable, startWith} from 'rxjs';
import {listenToConnectivity} from '../../platform/device/connectivity';
import {getKeyBoardStore} from '../../ui/keyboard/KeyBoardModel';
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

  /** A start that stopped for want of a connection begins again when the connection is back. */
  async handleAppInitConnection(status: ConnectionStatus | '') {
    const isBack = this.previousStatus === 'OFFLINE' && status === 'ONLINE';
    if (isBack && !getGlobalStore().isAppLoaded) await getGlobalStore().restartApp();
    else this.setPreviousStatus(status);
  }
}

let store: NoConnectionStore | undefined;
export const getNoConnectionStore = () => (store ??= new NoConnectionStore());
