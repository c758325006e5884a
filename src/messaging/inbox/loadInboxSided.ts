import {inboxSidedLimit} from '../../config/constants';
import type {APIResponse} from '../../core/api/APIPost';
import type {ServerConversation, ServerMessage} from '../../core/api/conversationEndpoints';
import {PrivateAPIAdapter} from '../../core/api/PrivateAPIAdapter';
import {attempt} from '../../core/attempt';
import {session} from '../../core/session';
import {MMKVStorageAdapter} from '../../core/storage/MMKVStorageAdapter';
import {getPeerStore} from '../../profiles/peers/PeerStore';
import {openErrorPopUp, openRateLimitPopUp} from '../../shell/popups/notices';
import {getMessageListStore} from '../conversation/MessageListStore';
import {buildEntries, type InboxSidedEntry, type KeptEntry, reviveEntry} from './InboxSidedEntry';
import type {InboxSidedStore} from './InboxSidedStore';

type ServerPage = {conversations: ServerConversation[]; messages: ServerMessage[]; hasMore: boolean};
/** The first page beside what is held, a further one, or the first one in place of what is held. */
type Kind = 'FIRST' | 'MORE' | 'REFRESH';

const tellConversation = ({conversation, message}: InboxSidedEntry) => void getMessageListStore(conversation.userID).catchUpWith(message);

const learnPeer = ({conversation}: InboxSidedEntry) => getPeerStore(conversation.userID).setUUID(conversation.userUUID);

/** The entry has changed while the row was on its way, and the row brings no later message. */
const isOutdated = (row: InboxSidedEntry, entry: InboxSidedEntry, heldBefore: readonly InboxSidedEntry[]) =>
  !heldBefore.includes(entry) && entry.message.messageID >= row.message.messageID;

/** A page row replaces the entry of its conversation. */
const mergeEntries = (held: readonly InboxSidedEntry[], rows: InboxSidedEntry[], heldBefore: readonly InboxSidedEntry[]) => {
  const merged = [...held];
  for (const row of rows) {
    const known = merged.find(({conversation}) => conversation.userID === row.conversation.userID);
    if (!known) merged.push(row);
    else if (!isOutdated(row, known, heldBefore)) merged[merged.indexOf(known)] = row;
  }
  return merged;
};

const applyPage = (
  store: InboxSidedStore,
  page: Partial<ServerPage>,
  kind: Kind,
  heldBefore: readonly InboxSidedEntry[],
  newestBefore: number,
) => {
  const {conversations = [], messages = [], hasMore = false} = page;
  const rows = buildEntries(conversations, messages);
  const newestAtServer = rows[0]?.conversation.lastUpdate ?? -1;
  if (kind === 'FIRST' && newestBefore > newestAtServer) {
    // What this phone holds is newer. Further pages bring the rest.
    if (rows.length > 0) store.setIsReady(true);
    store.setHasMoreInboxSided(rows.length > 0 || hasMore);
    return;
  }
  rows.forEach(learnPeer);
  const isInPage = ({conversation}: InboxSidedEntry) => rows.some(row => row.conversation.userID === conversation.userID);
  const isNew = ({message}: InboxSidedEntry) => !heldBefore.some(each => each.message.messageID === message.messageID);
  // Further pages go on from the oldest held: one that was only read meanwhile would hide those between.
  const held = store.inboxSidedConversations.filter(entry => kind !== 'REFRESH' || isInPage(entry) || isNew(entry));
  store.setInboxSidedConversations(mergeEntries(held, rows, heldBefore));
  rows.forEach(tellConversation);
  store.setHasMoreInboxSided(hasMore);
  store.setIsReady(true);
  store.keep();
};

/** The server client says nothing of these calls: most of them nobody waits for. */
const tellFailure = (errorCode?: string) => (errorCode === 'TRY_AGAIN_LATER' ? openRateLimitPopUp() : openErrorPopUp(errorCode));

/** False when the server gave no answer that says anything of the conversations. Then all stays as it was. */
const fetchPage = async (store: InboxSidedStore, kind: Kind) => {
  const heldBefore = store.inboxSidedConversations;
  const visible = store.inboxSidedConversationsArray;
  const updates = visible.map(({conversation}) => conversation.lastUpdate);
  const newest = updates.length ? Math.max(...updates) : 0;
  const oldest = updates.length ? Math.min(...updates) : 0;
  const bounds = kind === 'MORE' ? ([visible.length, newest, oldest] as const) : ([0, 0, 0] as const);
  const reply: APIResponse<ServerPage> | undefined = await PrivateAPIAdapter.getInboxSidedConversationsWithoutUserDataWithHasMore(
    session.userID,
    inboxSidedLimit,
    ...bounds,
  );
  if (reply?.errorCode === 'NO_MORE_CONVERSATIONS') {
    if (kind === 'REFRESH') store.removeAllEntries(false);
    store.setIsReady(true);
    store.setHasMoreInboxSided(false);
    return true;
  }
  if (reply?.status !== 'OK' || !reply.data) {
    if (kind !== 'FIRST') tellFailure(reply?.errorCode);
    return false;
  }
  applyPage(store, reply.data, kind, heldBefore, newest);
  return true;
};

const fetchInboxSidedFromServer = async (store: InboxSidedStore, kind: Kind) => store.setHasFailed(!(await fetchPage(store, kind)));

/** Once in a run: from then on the phone keeps what is held. */
const fetchInboxSidedFromCache = (store: InboxSidedStore) =>
  attempt('fetchFromCache - InboxSided', () => {
    if (store.isCacheRead) return;
    store.isCacheRead = true;
    const kept = (MMKVStorageAdapter.cacheCallGetInboxSidedArray<KeptEntry>() ?? []).filter(({hidden}) => !hidden).map(reviveEntry);
    kept.forEach(learnPeer);
    const held = new Set(store.inboxSidedConversations.map(({conversation}) => conversation.userID));
    const missing = kept.filter(({conversation}) => !held.has(conversation.userID));
    if (missing.length > 0) store.setInboxSidedConversations([...store.inboxSidedConversations, ...missing]);
  });

export const withOverlay = async (store: InboxSidedStore, context: string, load: () => Promise<unknown>) => {
  store.setIsLoading(true);
  await attempt(context, load);
  store.setIsLoading(false);
};

/** Once in a run. What the phone keeps shows at once. */
export const fetchFooterEntryFromServer = async (store: InboxSidedStore) => {
  if (store.inboxSidedSearchedFromFooter) return;
  store.setSearchedFromFooter();
  await withOverlay(store, 'fetchFromServer - InboxSided', async () => {
    await fetchInboxSidedFromCache(store);
    await fetchInboxSidedFromServer(store, 'FIRST');
  });
};

export const loadMore = async (store: InboxSidedStore) => {
  if (store.shouldHideFooter || store.inboxSidedisLoading) return;
  store.setIsReady(false);
  await withOverlay(store, 'fetchFromServer - InboxSided', () => fetchInboxSidedFromServer(store, 'MORE'));
  store.setIsReady(true);
};

export const onRefresh = async (store: InboxSidedStore) => {
  if (!store.inboxSidedisLoading) await withOverlay(store, 'onRefresh - InboxSided', () => fetchInboxSidedFromServer(store, 'REFRESH'));
};

/** Without an overlay: the newest messages, or the first page where nothing is held. */
export const fetchFromServerInboxSidedRealtime = (store: InboxSidedStore) =>
  attempt('updateConversations - InboxSided', async () => {
    await fetchInboxSidedFromCache(store);
    if (store.inboxSidedConversationsArray.length > 0) await updateLastMessagesWhenComingFromBackground(store);
    else await fetchInboxSidedFromServer(store, 'FIRST');
  });

export const updateLastMessagesWhenComingFromBackground = async (store: InboxSidedStore) => {
  const reply = await PrivateAPIAdapter.getUnseenConversations(session.userID, inboxSidedLimit, 0);
  if (reply?.status !== 'OK' || !reply.data) return;
  const {conversations = [], messages = []} = reply.data;
  for (const entry of buildEntries(conversations, messages)) {
    learnPeer(entry);
    store.updateConvLastMessage(entry.conversation.conversationID, entry.message, entry.conversation.isSeen);
    tellConversation(entry);
  }
};
