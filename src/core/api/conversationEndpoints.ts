import type {HideMyProfileFromRecord} from '../records/StoredRecords';
import {session} from '../session';
import {type Page, pageBody, reportUserID} from './accountEndpoints';
import {row} from './endpoints';
import type {ErrorCode} from './errorCodes';

export type ServerConversation = {
  conversation_id: number;
  user_id: number;
  user_id_UUID: string;
  is_seen: number;
  is_sided: number;
  last_update: number;
};

/** `message` is a text, or for a picture or voice note JSON text with `attachment` and `extra_data.duration`. */
export type ServerMessage = {
  message_id: number;
  conversation_id: number;
  sender_id: number;
  recipient_id: number;
  message: string;
  type: string;
  is_seen: number;
  created_on: number;
};

export type SearchPreferences = Record<
  | 'countriesCode'
  | 'nationalitiesCode'
  | 'maritalStatus'
  | 'education'
  | 'work'
  | 'religion'
  | 'language'
  | 'typeOfMarriage'
  | 'marriageReadiness'
  | 'income'
  | 'prayFreq'
  | 'smoke'
  | 'drinking'
  | 'skinColor'
  | 'tribe'
  | 'profilePicture',
  string[]
> &
  Record<'maxAge' | 'minAge' | 'maxWeight' | 'minWeight' | 'maxHeight' | 'minHeight' | 'distanceApart', number> & {
    city: {name: string; accuracy: string; country: string; label: string; placeID: string};
  };

/** The request spells one list differently from the reply. */
type HideMeRequest = Omit<HideMyProfileFromRecord, 'userHideHisProfileFrom' | 'hideMeFromMarriageTypeCodes'> & {
  hideMeFromMarraigeTypeCodes: string[];
};

type Peer = {user_id: number; user_id_UUID: string};
type SentData = {message_id: number; conversation_id: number};
type BlockedData = {blocked: {is_peer_blocked: boolean; is_user_blocked: boolean; is_channel_blocked: boolean}};
type Reasons = Record<'option1' | 'option2' | 'option3' | 'option4' | 'option5', '0' | '1'>;
type Origin = 'DEFAULT' | 'AD';

const reportPeerID = (peerID: number) => ({peerID});
const reportMessage = (peerUUID: string, _message: string, type: string) => ({peerUUID, type});

/** An operation that says no more than whom it is about. `peerID` is a number unless a row says otherwise. */
const aboutPeer = <Data>(
  route: string,
  extras: {refusalWhenDone?: ErrorCode; context?: string; report?: (peerID: number) => object} = {},
) => row<[peerID: number], Data>(route, peerID => ({peerID}), extras);

export const conversationEndpoints = {
  // Conversations
  getInboxSidedConversationsWithoutUserDataWithHasMore: row<
    Page,
    {conversations: ServerConversation[]; messages: ServerMessage[]; hasMore: boolean}
  >('vt7ConversationsCall/vt7GetInboxSidedConversationsWithoutUserDataWithHasMoreRoute', pageBody, {report: reportUserID}),
  getInboxNewConversationsWithoutUserData: row<[userID: number, offset: number], {result: Peer[]; messages: ServerMessage[]}>(
    'vt7ConversationsCall/vt7GetInboxNewConversationsWithoutUserDataRoute',
    (_userID, offset) => ({offset}),
    {report: reportUserID},
  ),
  getUnseenConversations: row<
    [userID: number, limit: number, offset: number],
    {conversations: ServerConversation[]; users: Peer[]; messages: ServerMessage[]}
  >('vt7ConversationCall/vt7GetUnseenConversationsRoute', (userID, limit, offset) => ({userID, limit, offset}), {report: reportUserID}),
  deleteConversations: row<[conversationIDs: (string | number)[]]>(
    'vt7ConversationCall/vt7HideConversationRoute',
    conversationIDs => ({conversations: conversationIDs.map(String)}),
    {report: conversations => ({conversations})},
  ),
  getAllUserConversations: row<[], {conversationIDs: (Peer & {id: number; is_two_sided: number})[]}>(
    'vt7ConversationCall/vt7GetAllUserConversationsRoute',
    () => ({userID: session.userID}),
  ),
  deleteAllConversations: row('vt7ConversationCall/vt7HideAllConversationsRoute', undefined, {
    refusalWhenDone: 'NO_MORE_CONVERSATIONS_TO_DELETE',
  }),
  setConversationSeen: aboutPeer('vt7VersionEightConversation/vt7VersionEightSetConversationSeenRoute', {
    context: 'versionEightSetConversationSeen',
    report: reportPeerID,
  }),

  // Messages. The three ways to send take the peer's UUID.
  vt7SendMessage: row<[peerID: string, message: string, type: 'text' | 'sticker', username: string, from: Origin], SentData>(
    'vt7NewMessageCall/vt7SendMessageRoute',
    (peerID, message, type, username, from) => ({peerID, message, type, username, from}),
    {once: true, context: 'sendMessageWithToken', report: reportMessage},
  ),
  /** The attachment as base64 text; a picture lasts 0. */
  sendAttachment: row<
    [peerID: string, attachment: string, type: 'picture' | 'voice', duration: number, username: string, from: Origin],
    SentData & {message: string}
  >(
    'vt7NewMessageCall/vt7SendAttachmentRoute',
    (peerID, attachment, type, duration, username, from) => ({
      peerID,
      attachment,
      type,
      duration,
      username,
      from,
    }),
    {once: true},
  ),
  sendLikeProfile: row<[peerID: string, message: string, type: string, messageSubType: string, username: string, from: Origin], SentData>(
    'vt7NewMessageCall/vt7SendLikeProfileRoute',
    (peerID, message, type, messageSubType, username, from) => ({peerID, message, type, messageSubType, username, from}),
    {once: true, report: reportMessage},
  ),
  setMessagesSeen: row<[peerID: number, messages: number[]]>(
    'vt7MessageCall/vt7SetMessageSeenRoute',
    (peerID, messages) => ({peerID, messages: messages.length ? messages : [0]}),
    {report: (userID, messages) => ({userID, messages})},
  ),
  getMessagesNewRouteWithLoadMore: row<
    [peerID: number, offset: number, latestID: number, oldestID: number],
    {messages: ServerMessage[]; hasMore: boolean}
  >('vt7MessageCall/vt7GetMessagesNewRouteWithLoadMore', (peerID, offset, latestID, oldestID) => ({offset, peerID, latestID, oldestID}), {
    context: 'vt7GetMessagesNewRouteWithLoadMore',
    report: (peerID, offset, latestID, oldestID) => ({offset, peerID, latestID, oldestID}),
  }),

  // Blocks and reports
  getUserOrPeerBlocked: aboutPeer<BlockedData>('vt7BlockCall/vt7GetUserOrPeerBlockedRoute', {report: reportPeerID}),
  unBlockUser: aboutPeer<BlockedData>('vt7BlockCall/vt7RemoveBlockRoute', {report: reportUserID}),
  blockUser: aboutPeer('vt7BlockCall/vt7AddBlockRoute', {report: reportUserID}),
  reportUser: row<[peerID: number, reasons: Reasons, description: string]>(
    'vt7ReportCall/vt7SubmitReportRoute',
    (peerID, reasons, description) => ({peerID, reasons, description}),
    {refusalWhenDone: 'ALREADY_SUBMITTED_REPORT', report: (userID, reasons) => ({userID, reasons})},
  ),
  getReportStatus: row<[{peerID: number}], {reportStatus: {resolved: string}}>('vt7ReportCall/vt7GetStatusRoute', undefined, {
    report: ({peerID}) => ({peerID}),
  }),

  // Picture-reveal requests and favorites
  requestRelation: aboutPeer('vt7RelationCall/vt7RequestRelationRoute', {refusalWhenDone: 'RELATION_ALREADY_EXISTS'}),
  acceptRelation: aboutPeer('vt7RelationCall/vt7AcceptRelationRoute'),
  rejectRelation: aboutPeer('vt7RelationCall/vt7RejectRelationRoute'),
  getFavorites: row<[{limit: number; offset: number}], {favoriteID: number; favoriteID_UUID: string; date: string | number}[]>(
    'vt7FavoritesCall/vt7GetFavoriteRoute',
  ),
  addFavorite: row<[{favoriteID: number}]>('vt7FavoritesCall/vt7AddFavoriteRoute'),
  removeFavorite: row<[{favoriteID: number}]>('vt7FavoritesCall/vt7RemoveFavoriteRoute'),

  // Notifications
  getNotificationsWithoutUserDataWithHasMore: row<Page, {notifications: Record<string, unknown>[]; hasMore: boolean}>(
    'vt7NotificationsCall/vt7GetNotificationsWithoutUserDataWithHasMoreRoute',
    pageBody,
    {report: reportUserID},
  ),
  hasUnSeenNotificationsNew: row<[], {notifications: {type: string}[]}>(
    'vt7NotificationsCall/vt7HasUnSeenNotificationsNewRoute',
    undefined,
    {context: 'hasUnSeenNotifications'},
  ),
  setAllNotificationsAsSeen: row('vt7NotificationsCall/vt7SetAllNotificationsAsSeenRoute', () => ({userID: session.userID})),

  // Search and hiding the own profile
  refreshMatches: row<[], {users: {userID: number; userUUID: string; type: string}[]; customCards: object[]}>(
    'vt7SearchCall/refreshMatches',
    undefined,
    {context: 'vt7SearchCall/refreshMatches'},
  ),
  updateSearchPreferences: row<[preferences: SearchPreferences]>('vt7SearchCall/updateSearchPreferences', preferences => ({preferences}), {
    context: 'vt7SearchCall/updateSearchPreferences',
  }),
  getLocationAutomcompleteSuggestions: row<[query: string], {result: {PlaceId: string; Text: string}[]}>(
    'vt7SearchCall/getLocationAutomcompleteSuggestions',
    query => ({query}),
    {context: 'vt7SearchCall/getLocationAutomcompleteSuggestions'},
  ),
  getLocationDetails: row<
    [placeID: string, countryCode: string, lang: string],
    {result: Record<'city' | 'countryCode' | 'accuracy' | 'labelByUserLanguage' | 'labelByOfficialLanguage', string>}
  >('vt7SearchCall/getLocationDetails', (placeID, countryCode, lang) => ({placeID, countryCode, lang}), {
    context: 'vt7SearchCall/getLocationDetails',
  }),
  getSearchPreferencesData: row<[], {result: SearchPreferences}>('vt7SearchCall/getPreviousSearchData', undefined, {
    context: 'vt7SearchCall/getPreviousSearchData',
  }),
  getSocialGraphRecommendations: row<[shouldUpgradeAI: boolean, peers: unknown[]]>(
    'recommendation/vt7GetSocialGraphRecommendations',
    (shouldUpgradeAI, peers) => ({shouldUpgradeAI, peers}),
    {context: false},
  ),
  hideMyProfileFrom: row<[hideMeFrom: HideMeRequest]>('hideMeFrom/hideMeFrom', hideMeFrom => ({hideMeFrom}), {
    context: 'hideMeFrom/hideMeFrom',
  }),
  getUserIsHidingHisProfileFrom: row<[], {hideMeData: HideMyProfileFromRecord}>('hideMeFrom/getUserIsHidingHisProfileFrom', undefined, {
    context: 'hideMeFrom/getUserIsHidingHisProfileFrom',
  }),
};
