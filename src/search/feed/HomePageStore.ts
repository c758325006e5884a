import {makeAutoObservable, observableRef} from 'mobx';
import type {FlatList} from 'react-native';
import {getAuthStore} from '../../accounts/AuthStore';
import {isDefinedString, isPositiveNumber} from '../../core/checks';
import {memberStore} from '../../core/memberStores';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getAlbumStoreState} from '../../profiles/album/AlbumStoreState';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {openDescription} from '../../registration/description/openDescription';
import {getNavigationStore} from '../../shell/navigation/NavigationStore';
import {getTabStore} from '../../shell/navigation/TabStore';
import {getModalStore} from '../../shell/popups/ModalStore';
import {openSearchPreferences} from '../preferences/preferencesSteps';
import {refreshMatches} from './refreshMatches';

/** `type` tells where the suggestion comes from. */
export type SuggestedMember = {userID: number; userUUID: string; type: string};
/** A tip, or with the type "CTA" a card with a button. */
export type FeedCard = {cardKey?: string; type?: string; actionLink?: string};
export type HomeFeedEntry = SuggestedMember | FeedCard;

export const isTMatchesData = (entry: HomeFeedEntry): entry is SuggestedMember => 'userID' in entry;

const MEMBERS_AFTER_CARD = 4;

export const isUsable = ({userID, userUUID}: Partial<SuggestedMember>) => isPositiveNumber(userID) && isDefinedString(userUUID);

const openInboxNew = () => {
  getTabStore().setSelectedTab('inbox');
  getTabStore().setInboxSelectedTab('inboxNew');
  getNavigationStore().navigate('inbox', {screen: 'inboxNew'});
};

/** What the button of a card does. The server sends the name with the card; any other name does nothing. */
const actions = new Map<string | undefined, () => void>([
  ['preferences', () => openSearchPreferences('PREFERENCES')],
  ['hide_my_profile', () => openSearchPreferences('HIDE_ME')],
  ['verification', () => getAuthStore().redirectToVerificationPage()],
  ['upload', () => getAlbumStoreState().navigateToPictureAlbum(true)],
  ['description', () => openDescription('MY_DESCRIPTION')],
  ['peer_description', () => openDescription('PEER_DESCRIPTION')],
  ['inbox_new', openInboxNew],
]);

/** The suggested members of the last search, with the server's cards between them. */
export class HomePage {
  mainPageUserIDs: SuggestedMember[] = [];
  mainPageCustomCards: FeedCard[] = [];
  isSearching = false;
  /** The last search got no answer. */
  hasFailed = false;
  homePageFlatlistRef: FlatList<HomeFeedEntry> | null = null;

  constructor() {
    makeAutoObservable(
      this,
      {mainPageUserIDs: observableRef, mainPageCustomCards: observableRef, homePageFlatlistRef: observableRef, onCTAPress: false},
      {autoBind: true},
    );
  }

  /** Each card, then up to four members; whoever is left follows. */
  get mainPageFeeds(): HomeFeedEntry[] {
    const members = this.mainPageUserIDs.filter(({userID}) => getPeerStore(userID).isPeerActive);
    const cards = this.mainPageCustomCards;
    const parts = cards.map((card, index) => [card, ...members.slice(index * MEMBERS_AFTER_CARD, (index + 1) * MEMBERS_AFTER_CARD)]);
    return [...parts.flat(), ...members.slice(cards.length * MEMBERS_AFTER_CARD)];
  }

  /** Only without a saved feed the server is asked. */
  async initMainPage() {
    if (this.mainPageUserIDs.length === 0) this.showSavedFeed();
    if (this.mainPageUserIDs.length === 0) await refreshMatches();
  }

  /** The feed of the last search, without waiting for anything. */
  showSavedFeed() {
    const members = MMKVStorageAdapter.cacheCallGetMainSearchUserIDs<Partial<SuggestedMember>>();
    if (!Array.isArray(members)) return;
    const usable = members
      .filter(isUsable)
      .map(({userID, userUUID, type = 'refreshMatches'}) => ({userID, userUUID, type}) as SuggestedMember);
    this.show(usable, MMKVStorageAdapter.cacheCallGetMainSearchCustomCards<FeedCard>());
  }

  /** The answer of a search takes the place of the feed, on the phone too. */
  setFeed(members: SuggestedMember[], cards: FeedCard[]) {
    MMKVStorageAdapter.cacheCallSetMainSearchUserIDs(members);
    MMKVStorageAdapter.cacheCallSetMainSearchCustomCards(cards);
    this.show(members, cards);
  }

  private show(members: SuggestedMember[], cards: FeedCard[]) {
    for (const {userID, userUUID} of members) getPeerStore(userID).setUUID(userUUID);
    // One who fits for two reasons is suggested twice.
    this.mainPageUserIDs = members.filter(({userID}, index) => members.findIndex(other => other.userID === userID) === index);
    this.mainPageCustomCards = cards;
  }

  setSearchState(isSearching: boolean, hasFailed: boolean) {
    this.isSearching = isSearching;
    this.hasFailed = hasFailed;
  }

  setHomePageListRef(list: HomePage['homePageFlatlistRef']) {
    this.homePageFlatlistRef = list;
  }

  refresh() {
    getModalStore().openPopUp({
      modalType: 'ASK_AGAIN_MODAL',
      isClosable: true,
      ASK_AGAIN_MODAL_OPTIONS: {
        modalImage: 'ATTENTION',
        title: 'POP_UP_DONT_LOSE_PREVIOUS_MATCHES_TITLE',
        acceptText: 'POP_UP_BUTTON_CONTINUE',
        rejectText: 'POP_UP_BUTTON_BACK_TO_MATCHES',
        acceptAction: refreshMatches,
        showDontShowAgainButton: true,
      },
    });
  }

  onCTAPress(actionLink: string | undefined) {
    actions.get(actionLink)?.();
  }
}

export const getHomePageStore = memberStore(() => new HomePage());
