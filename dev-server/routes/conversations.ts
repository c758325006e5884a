import {maxTwoSidedConversationBeforeFemaleVerify} from '../../src/config/constants';
import {pushMessage, pushTo} from '../events';
import {takePage} from '../paging';
import {type Body, count, type PrivateRoutes, Refusal, text} from '../route';
import type {Conversation, Member, Message, State} from '../state';
import {storeAttachment} from '../uploads';

const MESSAGES_A_PAGE = 20;
const MESSAGES_WITHOUT_ANSWER = 2;

const peerOf = ({members: [one, other]}: Conversation, member: Member) => (one === member.userID ? other : one);

const conversationWith = (state: State, member: Member, peerID: number) =>
  state.conversations.find(({members}) => members.includes(member.userID) && members.includes(peerID));

const hasWritten = (state: State, member: Member, {id}: Conversation) =>
  state.messages.some(each => each.conversation_id === id && each.sender_id === member.userID);

const visibleMessages = (state: State, member: Member, {id, hiddenUpTo}: Conversation) =>
  state.messages.filter(({conversation_id, message_id}) => conversation_id === id && message_id > (hiddenUpTo[member.userID] ?? 0));

/** The member's conversations that still show a message, with what the lists need to know of them. */
const openConversations = (state: State, member: Member) =>
  state.conversations
    .filter(({members}) => members.includes(member.userID))
    .flatMap(conversation => {
      const messages = visibleMessages(state, member, conversation);
      const last = messages.at(-1);
      if (!last) return [];
      const peer = state.member(peerOf(conversation, member));
      // Also where the member has deleted what was written.
      const isAnswered = hasWritten(state, member, conversation);
      const isTwoSided = isAnswered && hasWritten(state, peer, conversation);
      const isSeen = messages.every(each => each.sender_id === member.userID || each.is_seen === 1);
      const row = {
        conversation_id: conversation.id,
        user_id: peer.userID,
        user_id_UUID: peer.uuid,
        is_seen: isSeen ? 1 : 0,
        is_sided: isTwoSided ? 1 : 0,
        last_update: last.created_on,
      };
      return [{conversation, peer, messages, last, isAnswered, isTwoSided, isSeen, row}];
    })
    .sort((one, other) => other.last.created_on - one.last.created_on);

/** Women may get to know some members before. */
const needsVerification = (state: State, member: Member) => {
  if (member.verifiedBy.length > 0) return false;
  const twoSided = openConversations(state, member).filter(each => each.isTwoSided);
  return member.profile.gender !== 'f' || twoSided.length > maxTwoSidedConversationBeforeFemaleVerify;
};

const refuseUnreachable = (state: State, member: Member, peer: Member) => {
  if (needsVerification(state, member)) throw new Refusal('USER_NOT_VERIFIED');
  const {is_peer_blocked, is_user_blocked} = state.blockFlags(member, peer);
  if (is_peer_blocked) throw new Refusal('USER_BLOCKED_PEER');
  if (is_user_blocked) throw new Refusal('PEER_BLOCKED_USER');
  switch (peer.profile.status) {
    case 'deactivated':
    case 'deleted':
    case 'hidden':
      throw new Refusal('PEER_IS_DEACTIVATED');
    case 'silent_banned':
      throw new Refusal('PEER_SILENT_BANNED');
    case 'under_investigation':
      throw new Refusal('PEER_IS_UNDER_INVESTIGATION');
    case 'banned':
    case 'temporary_banned':
      throw new Refusal('UNABLE_TO_COMMUNICATE');
  }
};

const send = (state: State, member: Member, body: Body, type: string, message: string) => {
  const peer = state.memberByUUID(body.peerID);
  refuseUnreachable(state, member, peer);
  if (!message) throw new Refusal('INVALID_CONVERSATION_MESSAGE');
  let conversation = conversationWith(state, member, peer.userID);
  const earlier = state.messages.filter(each => each.conversation_id === conversation?.id);
  const isAnswered = earlier.some(each => each.sender_id === peer.userID);
  if (!isAnswered && earlier.length >= MESSAGES_WITHOUT_ANSWER) throw new Refusal('ONE_SIDED_MESSAGES_EXCEED');
  if (!conversation) {
    conversation = {id: state.nextID(), members: [member.userID, peer.userID], hiddenUpTo: {}};
    state.conversations.push(conversation);
  }
  const stored: Message = {
    message_id: state.nextID(),
    conversation_id: conversation.id,
    sender_id: member.userID,
    recipient_id: peer.userID,
    message,
    type,
    is_seen: 0,
    created_on: state.now(),
  };
  state.messages.push(stored);
  pushMessage(state, member, peer, {
    type,
    message,
    messageID: String(stored.message_id),
    conversationID: String(conversation.id),
    isNewConversation: isAnswered ? '' : '1',
  });
  return {message_id: stored.message_id, conversation_id: conversation.id, message};
};

const markSeen = (state: State, member: Member, peerID: number, isMeant: (message: Message) => boolean) => {
  const seen = state.messages.filter(
    each => each.sender_id === peerID && each.recipient_id === member.userID && each.is_seen === 0 && isMeant(each),
  );
  if (seen.length === 0) return;
  for (const message of seen) message.is_seen = 1;
  pushTo(state, state.member(peerID), {
    pushNotificationType: 'SERVER_TO_CLIENT_MESSAGES_SEEN',
    senderID: String(member.userID),
    senderUUID: member.uuid,
    messages: seen.map(each => each.message_id).join(','),
  });
};

const hide = (state: State, member: Member, conversations: Conversation[]) => {
  for (const conversation of conversations) {
    const last = visibleMessages(state, member, conversation).at(-1);
    if (last) conversation.hiddenUpTo[member.userID] = last.message_id;
  }
};

export const conversationRoutes: PrivateRoutes = {
  'vt7ConversationsCall/vt7GetInboxSidedConversationsWithoutUserDataWithHasMoreRoute': (body, member, state) => {
    const mine = openConversations(state, member).filter(each => each.isAnswered);
    const {rows, hasMore} = takePage(mine, each => each.last.created_on, {limit: 10, ...body}, 'NO_MORE_CONVERSATIONS');
    return {conversations: rows.map(each => each.row), messages: rows.map(each => each.last), hasMore};
  },
  'vt7ConversationsCall/vt7GetInboxNewConversationsWithoutUserDataRoute': (body, member, state) => {
    const unanswered = openConversations(state, member).filter(each => !each.isAnswered);
    const page = unanswered.slice(count(body.offset), count(body.offset) + 10);
    return {result: page.map(({peer}) => ({user_id: peer.userID, user_id_UUID: peer.uuid})), messages: page.flatMap(each => each.messages)};
  },
  'vt7ConversationCall/vt7GetUnseenConversationsRoute': (body, member, state) => {
    const unseen = openConversations(state, member).filter(each => each.isAnswered && !each.isSeen);
    const page = unseen.slice(count(body.offset), count(body.offset) + (count(body.limit) || 10));
    if (page.length === 0) throw new Refusal('NO_MORE_CONVERSATIONS');
    return {
      conversations: page.map(each => each.row),
      users: page.map(({peer}) => ({user_id: peer.userID, user_id_UUID: peer.uuid})),
      messages: page.map(each => each.last),
    };
  },
  'vt7ConversationCall/vt7GetAllUserConversationsRoute': (_body, member, state) => ({
    conversationIDs: openConversations(state, member).map(({conversation, peer, isTwoSided}) => ({
      id: conversation.id,
      user_id: peer.userID,
      is_two_sided: isTwoSided ? 1 : 0,
      user_id_UUID: peer.uuid,
    })),
  }),
  'vt7ConversationCall/vt7HideConversationRoute': (body, member, state) => {
    const ids = Array.isArray(body.conversations) ? body.conversations.map(text) : [];
    hide(
      state,
      member,
      state.conversations.filter(({id, members}) => ids.includes(String(id)) && members.includes(member.userID)),
    );
  },
  'vt7ConversationCall/vt7HideAllConversationsRoute': (_body, member, state) => {
    const open = openConversations(state, member);
    if (open.length === 0) throw new Refusal('NO_MORE_CONVERSATIONS_TO_DELETE');
    hide(
      state,
      member,
      open.map(each => each.conversation),
    );
  },
  'vt7VersionEightConversation/vt7VersionEightSetConversationSeenRoute': (body, member, state) => {
    markSeen(state, member, count(body.peerID), () => true);
  },

  'vt7NewMessageCall/vt7SendMessageRoute': (body, member, state) => {
    const type = text(body.type);
    if (type !== 'text' && type !== 'sticker') throw new Refusal('INVALID_MESSAGE_TYPE');
    return send(state, member, body, type, text(body.message));
  },
  'vt7NewMessageCall/vt7SendLikeProfileRoute': (body, member, state) => {
    const greeting = JSON.stringify({subType: text(body.messageSubType), text: text(body.message)});
    const reply = send(state, member, body, 'halvobe_message', greeting);
    state.likes.push({from: member.userID, to: state.memberByUUID(body.peerID).userID});
    return reply;
  },
  'vt7NewMessageCall/vt7SendAttachmentRoute': (body, member, state) => {
    refuseUnreachable(state, member, state.memberByUUID(body.peerID));
    return send(state, member, body, text(body.type), storeAttachment(state, member, body).message);
  },
  'vt7MessageCall/vt7SetMessageSeenRoute': (body, member, state) => {
    const ids = Array.isArray(body.messages) ? body.messages.map(Number) : [];
    markSeen(state, member, count(body.peerID), each => ids.includes(each.message_id));
  },
  'vt7MessageCall/vt7GetMessagesNewRouteWithLoadMore': (body, member, state) => {
    const conversation = conversationWith(state, member, count(body.peerID));
    const messages = conversation ? visibleMessages(state, member, conversation) : [];
    // On later pages the application sends the lowest id that it holds as the latest one.
    const lowest = Math.min(count(body.latestID), count(body.oldestID));
    const older = count(body.offset) === 0 || lowest === 0 ? messages : messages.filter(each => each.message_id < lowest);
    if (older.length === 0) throw new Refusal('NO_MORE_MESSAGES');
    return {messages: older.slice(-MESSAGES_A_PAGE).reverse(), hasMore: older.length > MESSAGES_A_PAGE};
  },
};
