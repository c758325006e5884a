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

/**
 * No step waits for an answer of the database: it does what it is told in that order, and after a break it never answers what was
 * left for the end of the connection.
 */
export class PresenceStore {
  isOnline = false;
  private subscription: Subscription | undefined;

  constructor() {
    makeAutoObservable<PresenceStore, 'subscription'>(this, {subscription: false}, {autoBind: true});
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
    // First, or a connection that breaks between the two would leave the member online for good.
    void this.registerOnDisconnectUUID(uuid);
    await this.updateUserPresence({userID, uuid, data: {uid: userID, uuid, updatedOn: databaseTimestamp(), status: 'online'}});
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
    // The entry first: the application may be closed at any moment now.
    const removal = this.updateUserPresence({userID, uuid, data: null});
    void this.cancelOnDisconnectUUID(uuid);
    await removal;
  }

  /** What the database does by itself when the connection ends: stamp the last login, remove the presence. */
  async registerOnDisconnectUUID(uuid: string) {
    const {presence, lastLogin} = getOwnPaths(uuid);
    try {
      await Promise.all([
        onDisconnect(getUrls().lastLoginUUIDDB, lastLogin).update({lastLogin: databaseTimestamp()}),
        onDisconnect(getUrls().presenceUUIDDB, presence).remove(),
      ]);
    } catch (error) {
      console.warn('Presence: nothing will be cleaned up on disconnect', error);
    }
  }

  async cancelOnDisconnectUUID(uuid: string) {
    const {presence, lastLogin} = getOwnPaths(uuid);
    const urls = getUrls();
    try {
      const own = isUsableUUID(uuid) ? [onDisconnect(urls.presenceUUIDDB, presence), onDisconnect(urls.lastLoginUUIDDB, lastLogin)] : [];
      const typing = Object.entries(latestTypingPaths).map(([database, path]) =>
        onDisconnect(urls[database as TypingFamily['database']], path),
      );
      await Promise.all([...own, ...typing].map(each => each.cancel()));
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
