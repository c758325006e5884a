import {makeAutoObservable} from 'mobx';
import {favoritesLimit, maxNumberOfFavorites} from '../../config/constants';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {getCrashlyticsStore} from '../../core/CrashlyticsStore';
import {isPositiveNumber} from '../../core/checks';
import {toID} from '../../core/ids';
import {memberStore} from '../../core/memberStores';
import {reduce} from '../../core/reduce';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getTabStore} from '../../shell/navigation/TabStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openErrorPopUp} from '../../shell/popups/notices';

export type FavoriteEntry = {favoriteID: number; favoriteID_UUID: string; date: number};
type Row = {favoriteID?: number; favoriteID_UUID?: string; date?: number | string};

const toEntry = ({favoriteID = -1, favoriteID_UUID = '', date = -1}: Row): FavoriteEntry => ({
  favoriteID: toID(favoriteID),
  favoriteID_UUID,
  date: Number(date),
});

const UNANSWERED = ['TRY_AGAIN_LATER', 'SERVER_ENCOUNTERED_ERROR'];

const readKept = () => MMKVStorageAdapter.cacheCallGetFavoritesArray<Row>().map(toEntry);
const without = (entries: FavoriteEntry[], userID: number) => entries.filter(({favoriteID}) => favoriteID !== userID);

const openLimitPopUp = () =>
  getModalStore().openPopUp({
    modalType: 'ACTION_MODAL',
    isClosable: true,
    ACTION_MODAL_OPTIONS: {
      title: 'LIMIT_FAVORITE_REACHED',
      subtitle: '',
      actionText: 'POP_UP_FAVORITE_BUTTON',
      action: () => {
        getTabStore().setSelectedTab('favorites');
        return getNavigationStore().toPage('main', {screen: 'favorites'}, false);
      },
      withClose: false,
      hasContactUs: false,
      modalActionType: 'ACTION',
      modalImage: 'ATTENTION',
    },
  });

/** The few members that this one keeps at hand. */
export class Favorite {
  /** In the order they came. Replaced whole at every change. */
  favoriteIDs: FavoriteEntry[] = [];
  isLoading = false;
  hasMore = true;
  hasFailed = false;
  private isAnswered = false;
  private sessionNumber = session.number;

  constructor() {
    makeAutoObservable<Favorite, 'isAnswered' | 'sessionNumber'>(this, {isAnswered: false, sessionNumber: false}, {autoBind: true});
  }

  get orderedFavorites() {
    return [...this.favoriteIDs].sort((one, other) => other.date - one.date);
  }

  isFavorite(userID: number) {
    return this.favoriteIDs.some(({favoriteID}) => favoriteID === userID);
  }

  /** From the phone at once, then from the server, which is asked once in a run. */
  async initFavorites() {
    if (this.isAnswered) return;
    try {
      this.take(readKept());
    } catch (error) {
      getCrashlyticsStore().logError(error, 'fetchFromCache - Favorites', {});
    }
    await this.fetchFromServer();
  }

  /** The phone keeps them until the server has answered. */
  async onRefresh() {
    if (this.isLoading) return;
    this.setIsLoading(true);
    this.setHasMore(true);
    const held = this.favoriteIDs;
    this.setFavorites([]);
    if (!(await this.fetchFromServer())) {
      this.take(held);
      openErrorPopUp();
    }
    this.setIsLoading(false);
  }

  /** Shows at once, and is taken back when the server doesn't accept it. */
  async addFavorite({favoriteId}: {favoriteId: number}) {
    if (this.favoriteIDs.length >= maxNumberOfFavorites) {
      openLimitPopUp();
      return false;
    }
    const {uuid} = getPeerStore(favoriteId).peerProfile.basic_info;
    const entry = {favoriteID: favoriteId, favoriteID_UUID: uuid, date: Date.now()};
    this.take([entry]);
    this.keep([...readKept(), entry]);
    const reply = await PrivateAPIAdapter.addFavorite({favoriteID: favoriteId});
    if (reply?.status !== 'OK') this.drop(favoriteId);
    return undefined;
  }

  /** One that the server no longer knows must go too: only a server that can't answer now takes it back. */
  async removeFavorite(userID: number) {
    const entry = this.favoriteIDs.find(({favoriteID}) => favoriteID === userID);
    this.drop(userID);
    const reply = await PrivateAPIAdapter.removeFavorite({favoriteID: userID});
    if (!entry || (reply?.status && !UNANSWERED.includes(reply.errorCode ?? ''))) return;
    this.take([entry]);
    this.keep([...readKept(), entry]);
  }

  setIsLoading(value: boolean) {
    this.isLoading = value;
  }

  setHasFailed(value: boolean) {
    this.hasFailed = value;
  }

  setHasMore(value: boolean) {
    this.hasMore = value;
  }

  /** Whether the server answered. */
  private async fetchFromServer() {
    const isAnswered = await this.fetch();
    this.setHasFailed(!isAnswered);
    return isAnswered;
  }

  private async fetch() {
    if (!this.hasMore) return true;
    const held = this.favoriteIDs;
    const reply = await PrivateAPIAdapter.getFavorites({limit: favoritesLimit, offset: 0});
    if (reply?.errorCode === 'NO_MORE_FAVORITES') {
      this.setHasMore(false);
      this.replace(held, []);
      return true;
    }
    // A garbled answer is none.
    const entries = reply?.status === 'OK' ? reduce(() => reply.data?.map(toEntry), undefined) : undefined;
    if (!entries) return false;
    this.isAnswered = true;
    this.replace(held, entries);
    return true;
  }

  /** What the server has takes the place of what was held at the question. A choice made since then is newer than the answer. */
  private replace(held: FavoriteEntry[], entries: FavoriteEntry[]) {
    const added = this.favoriteIDs.filter(entry => !held.includes(entry));
    const removed = held.filter(entry => !this.favoriteIDs.includes(entry)).map(({favoriteID}) => favoriteID);
    this.setFavorites(added);
    this.take(entries.filter(({favoriteID}) => !removed.includes(favoriteID)));
    this.keep(this.favoriteIDs);
  }

  private take(entries: FavoriteEntry[]) {
    for (const entry of entries) {
      if (!isPositiveNumber(entry.favoriteID)) continue;
      getPeerStore(entry.favoriteID).setUUID(entry.favoriteID_UUID);
      if (this.favoriteIDs.length < maxNumberOfFavorites && !this.isFavorite(entry.favoriteID))
        this.setFavorites([...this.favoriteIDs, entry]);
    }
  }

  /** An answer that comes after the member has left finds another's favorites on the phone. */
  private keep(entries: FavoriteEntry[]) {
    if (session.number === this.sessionNumber) MMKVStorageAdapter.cacheCallSetFavoritesArray(entries);
  }

  private drop(userID: number) {
    this.setFavorites(without(this.favoriteIDs, userID));
    this.keep(without(readKept(), userID));
  }

  private setFavorites(entries: FavoriteEntry[]) {
    this.favoriteIDs = entries;
  }
}

export const getFavoritesStore = memberStore(() => new Favorite());
