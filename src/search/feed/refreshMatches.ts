import {analyticsEvents, getAnalyticsStore} from '../../core/AnalyticsModel';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {isRecord} from '../../core/checks';
import {getPeerStore, type PeerStore} from '../../profiles/peers/PeerStore';
import {getGlobalStore} from '../../shell/GlobalStore';
import {askYesOrNo, openErrorPopUp} from '../../shell/popups/notices';
import {openSearchPreferences} from '../preferences/preferencesSteps';
import {type FeedCard, getHomePageStore, isUsable, type SuggestedMember} from './HomePageStore';

/** Nobody may be the work of the filters, or of hiding from just these people. */
const askWhatToChange = () =>
  askYesOrNo({
    kind: 'SEARCH_EMPTY',
    image: 'ATTENTION',
    title: 'NO_SEARCH_RESULT',
    isYesFirst: true,
    yes: 'GO_TO_HIDE_ME_FROM',
    onYes: () => openSearchPreferences('HIDE_ME'),
    no: 'EDIT_SEARCH_SETTINGS',
    onNo: () => openSearchPreferences('PREFERENCES'),
  });

/** The server suggests nobody who is away: one who was has come back. */
const meet = (peer: PeerStore) => (peer.isPeerActive ? peer.getPeerIfDoesntExist(false) : peer.getMiniPeerProfileAnew());

export const handleServerSearchResults = async (users: SuggestedMember[], customCards: FeedCard[]) => {
  const members = users.filter(isUsable);
  if (members.length === 0) return askWhatToChange();
  getHomePageStore().setFeed(members, customCards);
  // All at once: the order stands already, and a slow server is waited for only once.
  await Promise.all(members.map(({userID}) => meet(getPeerStore(userID))));
  void getAnalyticsStore().sendEvent(analyticsEvents.HV_GETMATCHES);
};

/** Whether the server answered. The answer of a search that isn't awaited any more counts for nothing. */
const search = async (isAwaited: () => boolean) => {
  const reply = await PrivateAPIAdapter.refreshMatches();
  if (!isAwaited()) return false;
  // The server also refuses when it finds nobody.
  const isAnswered = reply?.status && isRecord(reply.data ?? {}) && reply.errorCode !== 'SERVER_ENCOUNTERED_ERROR';
  if (!isAnswered || reply.errorCode === 'TRY_AGAIN_LATER') {
    openErrorPopUp(reply?.errorCode);
    return false;
  }
  await handleServerSearchResults(reply.data?.users ?? [], (reply.data?.customCards ?? []) as FeedCard[]);
  return true;
};

let searches = 0;

/** Looks for members by the saved preferences. What it finds takes the place of the feed, unless the member has begun another search. */
export const refreshMatches = () =>
  getGlobalStore().coverWhile(async () => {
    const {setSearchState} = getHomePageStore();
    const number = ++searches;
    const isAwaited = () => number === searches;
    setSearchState(true, false);
    const isAnswered = await attempt('refreshMatches', () => search(isAwaited));
    if (!isAwaited()) return;
    setSearchState(false, !isAnswered);
    getHomePageStore().homePageFlatlistRef?.scrollToOffset({offset: 0, animated: true});
  });
