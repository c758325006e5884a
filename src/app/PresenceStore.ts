import {makeAutoObservable} from 'mobx';
import {combineLatest, type Subscription, startWith} from 'rxjs';
import {getAppConfig} from '../config/AppConfig';
import {getFullPath, isUsableUUID, update} from '../core/realtime/realtimeAccess';
import {getTypingStore} from '../core/realtime/TypingStore';
import {latestTypingPaths, type TypingFamily} from '../core/realtime/typingFlags';
import {databaseTimestamp, getRealtimeDatabase} from '../platform/storage/realtimeDatabase';
import {getPersonalStore} from '../profiles/own/PersonalStore';
import {getUserAppStateStatus$$} from '../shell/AppState';
import {getGlobalStore} from '../shell/GlobalStore';
import {getUserConnectionStatus$$} from '../shell/gates/NoConnectionStore';

const getUrls = () => getAppConfig().firebase.databasesUUIDUrls;
const onDisconnect = (url: string, path: string) => getRealtimeDatabase(url).onDisconnect(path);

const getOwnPaths = (uuid: string) => ({presence: getFullPath(`presenceUUID/${uuid}`), lastLogin: getFullPath(`lastLogin/${uuid}/`)});

export class PresenceStore {
  isOnline = false;
  /** Each step begins when the one before has ended: the member may be back within one exchange. */
  private lastStep: Promise<void> = Promise.resolve();
  private subscription: Subscription | undefined;

  constructor() {
    makeAutoObservable<PresenceStore, 'lastStep' | 'subscription'>(this, {lastStep: false, subscription: false}, {autoBind: true});
  }

  setIsOnline(isOnline: boolean) {
    this.isOnline = isOnline;
  }

  async initPresenceStateAndSubscribe() {
    await this.subscribeToPresenceStates();
    // A connection that is known already has put the member online.
    if (!this.isOnline) await this.setOnline();
  }

  async subscribeToPresenceStates() {
    const connection = getUserConnectionStatus$$().pipe(startWith(''));
    const application = getUserAppStateStatus$$().pipe(startWith('ACTIVE'));
    this.subscription?.unsubscribe();
    this.subscription = combineLatest([connection, application]).subscribe(([status, state]) => {
      if (status !== 'ONLINE') this.setIsOnline(false);
      else if (state === 'ACTIVE' && !this.isOnline) this.setOnline();
      else if (state === 'UNACTIVE' && this.isOnline) this.setOffline(true);
    });
    // To the phone a change between Wi-Fi and mobile data is no break, but the database has removed the entry.
    const stop = getRealtimeDatabase(getUrls().presenceUUIDDB).listenToReturns(() => {
      if (this.isOnline) void this.setOnline();
    });
    this.subscription.add(stop);
  }

  async setOnline() {
    const {uuid, userID} = getPersonalStore();
    // Without an own id, the clean-up on disconnect would take the entries of all members.
    if (getGlobalStore().isRestarting || !isUsableUUID(uuid)) return;
    this.setIsOnline(true);
    await this.inTurn(async () => {
      await this.updateUserPresence({userID, uuid, data: {uid: userID, uuid, updatedOn: databaseTimestamp(), status: 'online'}});
      await this.registerOnDisconnectUUID(uuid);
    });
  }

  async setOffline(shouldReportLogin: boolean) {
    const {uuid, userID} = getPersonalStore();
    const {conversationPeerID, conversationPeerUUID} = getGlobalStore();
    if (shouldReportLogin) getPersonalStore().updateUserLogin();
    if (conversationPeerID) {
      const ids = {userID, userUUID: uuid, peerID: conversationPeerID, peerUUID: conversationPeerUUID};
      getTypingStore(ids).removeUserTypingOnBackground();
    }
    this.setIsOnline(false);
    await this.inTurn(async () => {
      // The application may be closed at any moment now.
      await this.updateUserPresence({userID, uuid, data: null});
      await this.cancelOnDisconnectUUID(uuid);
    });
  }

  private inTurn(step: () => Promise<void>) {
    this.lastStep = this.lastStep.then(step);
    return this.lastStep;
  }

  /** What the database does by itself when the connection ends: stamp the last login, remove the presence. */
  async registerOnDisconnectUUID(uuid: string) {
    const {presence, lastLogin} = getOwnPaths(uuid);
    try {
      await onDisconnect(getUrls().lastLoginUUIDDB, lastLogin).update({lastLogin: databaseTimestamp()});
      await onDisconnect(getUrls().presenceUUIDDB, presence).remove();
    } catch (error) {
      console.warn('Presence: nothing will be cleaned up on disconnect', error);
    }
  }

  async cancelOnDisconnectUUID(uuid: string) {
    const {presence, lastLogin} = getOwnPaths(uuid);
    const urls = getUrls();
    try {
      if (isUsableUUID(uuid)) {
        await onDisconnect(urls.presenceUUIDDB, presence).cancel();
        await onDisconnect(urls.lastLoginUUIDDB, lastLogin).cancel();
      }
      for (const [database, path] of Object.entries(latestTypingPaths)) {
        await onDisconnect(urls[database as TypingFamily['database']], path).cancel();
      }
    } catch (error) {
      console.warn('Presence: the clean-up on disconnect stays registered', error);
    }
  }

  async updateUserPresence({uuid, data}: {userID: number; uuid: string; data: object | null}) {
    if (isUsableUUID(uuid)) await update('presenceUUID/', {[uuid]: data}, {databaseURL: getUrls().presenceUUIDDB});
  }
}

let store: PresenceStore | undefined;
export const getPresenceStore = () => (store ??= new PresenceStore());
