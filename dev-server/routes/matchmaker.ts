import type {Language} from '../../src/config/languages';
import {languageOf, pushTo, sayTo} from '../events';
import type {PushMode} from '../push';
import {type Body, count, type PrivateRoutes, Refusal, text} from '../route';
import {type Matchmaker, matchmakers, newMatchmakerMessage} from '../seed/matchmaking';
import type {MatchmakerConversation, MatchmakerMessage, Member, State} from '../state';
import {storeAttachment} from '../uploads';

type Kind = MatchmakerConversation['kind'];

type Texts = Record<Language, string>;

/** What the service itself writes before a matchmaker is assigned. */
const automated = {
  TERMS: {
    AR: 'أهلاً بك في خدمة الخاطبات. ستطلع الخاطبة على ملفك وتتحدث معك شخصياً. هل توافق على الشروط؟|أهلاً بك في خدمة الخاطبات. ستطلع الخاطبة على ملفك وتتحدث معك شخصياً. هل توافقين على الشروط؟',
    ENG: 'Welcome to the matchmaker service. Your matchmaker will see your profile and speak to you in person. Do you accept the terms?',
    FR: 'Bienvenue. Votre marieuse verra votre profil et vous parlera en personne. Acceptez-vous les conditions\u00a0?',
    TR: 'Çöpçatanlık hizmetine hoş geldiniz. Çöpçatanınız profilinizi görecek ve sizinle bizzat konuşacak. Koşulları kabul ediyor musunuz?',
  },
  MARRIAGE_TYPE: {
    AR: 'ما نوع الزواج الذي تبحث عنه؟|ما نوع الزواج الذي تبحثين عنه؟',
    ENG: 'Which kind of marriage are you looking for?',
    FR: 'Quel type de mariage recherchez-vous\u00a0?',
    TR: 'Nasıl bir evlilik arıyorsunuz?',
  },
  PAYMENT: {
    AR: 'شكرا لك. راسلنا على matchmakers@example.com لترتيب الدفع، وسنختار لك الخاطبة المناسبة.|شكرا لك. راسلينا على matchmakers@example.com لترتيب الدفع، وسنختار لك الخاطبة المناسبة.',
    ENG: 'Thank you. Please write to matchmakers@example.com to arrange the payment, and we will find the right matchmaker for you.',
    FR: 'Merci. Écrivez à matchmakers@example.com pour le paiement, et nous trouverons la bonne marieuse pour vous.',
    TR: 'Teşekkürler. Ödeme için matchmakers@example.com adresine yazın; size uygun çöpçatanı bulalım.',
  },
  REFUSED: {
    AR: 'لا بأس، يمكنك العودة متى شئت.',
    ENG: 'No problem. You can come back whenever you like.',
    FR: 'Pas de souci. Revenez quand vous voulez.',
    TR: 'Sorun değil. İstediğiniz zaman dönebilirsiniz.',
  },
} satisfies Record<string, Texts>;

const write = (state: State, member: Member, subject: keyof typeof automated) =>
  newMatchmakerMessage(state, '', sayTo(member, automated[subject]), {
    messageType: 'automated',
    subType: subject === 'REFUSED' ? '' : subject,
  });

export const findConversation = (state: State, member: Member, kind: Kind, halviraUUID: unknown, peerUUID?: unknown) => {
  const peer = kind === '102' ? state.memberByUUID(peerUUID) : undefined;
  return state.matchmaking.find(
    each =>
      each.kind === kind &&
      each.halviraUUID === text(halviraUUID) &&
      each.members.includes(member.userID) &&
      !each.deletedBy.includes(member.userID) &&
      (!peer || each.members.includes(peer.userID)),
  );
};

/** The one that the member sees. */
export const need = (...wanted: Parameters<typeof findConversation>) => {
  const conversation = findConversation(...wanted);
  if (!conversation) throw new Refusal('NO_CONVERSATION_EXISTS');
  return conversation;
};

const toMessageRow = (member: Member, kind: Kind, message: MatchmakerMessage) => {
  const {isSeen, subType, response, link, ...row} = message;
  const seen = isSeen ? 1 : 0;
  if (kind === '102') return {...row, messageSent: message.senderUUID === member.uuid ? 1 : 0, isSeenByPeer: seen};
  return {...row, response, isSeenBySender: seen, isSeenByRecipient: seen, ...(kind === '101C' ? {subType} : {link})};
};

const toConversationRow = (state: State, member: Member, conversation: MatchmakerConversation) => {
  const {kind, conversationID, halviraUUID, createdOn, messages, members, isBlocked, deletedBy, exitedBy} = conversation;
  const last = messages.at(-1);
  const row = {
    conversationID: String(conversationID),
    halviraUUID,
    createdOn,
    unreadMessages: messages.filter(each => !each.isSeen && each.senderUUID !== member.uuid).length,
    lastMessage: last ? toMessageRow(member, kind, last) : {messageID: -1},
  };
  if (kind !== '102') return {...row, isBlocked: isBlocked ? 1 : 0, isDeleted: exitedBy.length > 0 ? 1 : 0};
  const peer = state.member(members.find(userID => userID !== member.userID));
  return {
    ...row,
    peerID: peer.userID,
    peerUUID: peer.uuid,
    isExitByPeer: exitedBy.includes(peer.userID) ? 1 : 0,
    isDeletedByPeer: deletedBy.includes(peer.userID) ? 1 : 0,
  };
};

const list = (kind: Kind) => (_body: Body, member: Member, state: State) =>
  state.matchmaking
    .filter(
      each =>
        each.kind === kind &&
        each.members.includes(member.userID) &&
        !each.deletedBy.includes(member.userID) &&
        !each.exitedBy.includes(member.userID),
    )
    .map(each => toConversationRow(state, member, each));

const messages = (kind: Kind) => (body: Body, member: Member, state: State) =>
  (findConversation(state, member, kind, body.halviraUUID, body.peerUUID)?.messages ?? []).map(each => toMessageRow(member, kind, each));

export const pushData = (state: State, {kind, conversationID, halviraUUID, members}: MatchmakerConversation, receiver: Member) => {
  const peer = state.members.find(({userID}) => userID !== receiver.userID && members.includes(userID));
  return {
    halvirasType: kind,
    halviraUUID,
    conversationID: String(conversationID),
    recipientID: String(receiver.userID),
    recipientUUID: receiver.uuid,
    peerID: peer ? String(peer.userID) : '',
    peerUUID: peer?.uuid ?? '',
  };
};

export const nameFor = (reader: Member, matchmaker?: Matchmaker) => matchmaker?.[languageOf(reader) === 'AR' ? 'arabic' : 'english'] ?? '';

type Telling = {pushNotificationType?: string; mode?: PushMode};

/** Pushes a message to one who takes part. */
export const tell = (
  state: State,
  conversation: MatchmakerConversation,
  receiver: Member,
  message: MatchmakerMessage,
  {pushNotificationType = 'HALVIRAS_NEW_MESSAGE', mode}: Telling = {},
) => {
  const {messageID, messageType: type, subType, senderUUID, link} = message;
  const sender = state.members.find(({uuid}) => uuid === senderUUID);
  const matchmaker = matchmakers.find(({halviraUUID}) => halviraUUID === senderUUID);
  const data = {
    ...pushData(state, conversation, receiver),
    pushNotificationType,
    type,
    subType,
    message: message.message,
    messageID: String(messageID),
    senderID: String(sender?.userID ?? ''),
    senderUUID,
    username: sender?.profile.username ?? nameFor(receiver, matchmaker),
    external_url: link,
  };
  pushTo(state, receiver, data, mode);
};

const send = (kind: Kind, isMedia: boolean) => (body: Body, member: Member, state: State) => {
  if (member.verifiedBy.length === 0) throw new Refusal('USER_NOT_VERIFIED');
  const conversation = need(state, member, kind, body.halviraUUID, body.recipientUUID);
  if (conversation.isBlocked) throw new Refusal('HALVIRAS_CONVERSATION_BLOCKED');
  if (conversation.exitedBy.length > 0) throw new Refusal('HALVIRAS_CONVERSATION_EXITED');
  const messageType = text(body.type);
  const content = isMedia ? storeAttachment(state, member, body).message : text(body.message);
  const message = newMatchmakerMessage(state, member.uuid, content, {messageType});
  conversation.messages.push(message);
  for (const userID of conversation.members.filter(each => each !== member.userID))
    tell(state, conversation, state.member(userID), message);
  return {messageID: message.messageID, ...(isMedia && {attachmentPathRemote: content})};
};

const setSeen = (kind: Kind) => (body: Body, member: Member, state: State) => {
  const conversation = need(state, member, kind, body.halviraUUID, body.peerUUID);
  for (const message of conversation.messages) if (message.senderUUID !== member.uuid) message.isSeen = true;
  for (const userID of conversation.members.filter(each => each !== member.userID)) {
    const receiver = state.member(userID);
    pushTo(state, receiver, {...pushData(state, conversation, receiver), pushNotificationType: 'HALVIRAS_MESSAGES_SEEN'});
  }
};

const remove = (kind: Kind) => (body: Body, member: Member, state: State) => {
  need(state, member, kind, body.halviraUUID, body.peerUUID).deletedBy.push(member.userID);
};

const answer = (conversation: MatchmakerConversation, body: Body) => {
  const message = conversation.messages.find(({messageID}) => messageID === count(body.messageID));
  if (!message) throw new Refusal('INVALID_INPUT');
  message.response = count(body.response);
  return message;
};

export const matchmakerRoutes: PrivateRoutes = {
  'halviras/getActiveHalviras': (_body, member, state, {address}) =>
    matchmakers.map(({halviraUUID, arabic, english, picture, category, country, age, description}) => ({
      username: english,
      username_english: english,
      username_arabic: arabic,
      category,
      price: '100',
      currency: 'USD',
      location_code: country,
      nationality_code: country,
      pic_resized: `${address}/media/matchmakers/${picture}`,
      age,
      halviraUUID,
      isHired: findConversation(state, member, '101C', halviraUUID) ? 1 : 0,
      description_arabic: description[0],
      description_english: description[1],
      description_french: description[2],
      description_turkish: description[3],
    })),
  'halviras/hireAHalvira': (_body, member, state) => {
    const isHired = state.matchmaking.some(
      ({kind, members, deletedBy}) => kind === '101C' && members.includes(member.userID) && !deletedBy.includes(member.userID),
    );
    if (isHired) throw new Refusal('HALVIRA_CONVERSATION_EXISTS');
    const conversationID = state.nextID();
    state.matchmaking.push({
      kind: '101C',
      conversationID,
      members: [member.userID],
      halviraUUID: '',
      createdOn: state.now(),
      messages: [write(state, member, 'TERMS')],
      isBlocked: false,
      deletedBy: [],
      exitedBy: [],
    });
    return {conversation: {conversationID: String(conversationID), halviraUUID: ''}};
  },
  'halviras/insertHalvirasEvents': () => ({}),

  'halviras/getOneOOneCUserConversations': list('101C'),
  'halviras/getOneOOneCMessages': messages('101C'),
  'halviras/sendOneOOneCMsg': send('101C', false),
  'halviras/sendOneOOneCMediaMsg': send('101C', true),
  'halviras/setOneOOneCMessagesSeen': setSeen('101C'),
  'halviras/setOneOOneCConversationDeleted': remove('101C'),
  'halviras/deleteOneOOneCAutomatedConversation': (_body, member, state) => remove('101C')({halviraUUID: ''}, member, state),
  'halviras/respondToOneOOneCAutomatedMessage': (body, member, state) => {
    const mine = state.matchmaking.filter(({kind, members}) => kind === '101C' && members.includes(member.userID));
    // She may have taken over meanwhile.
    const conversation = mine.find(each => each.messages.some(({messageID}) => messageID === count(body.messageID)));
    if (!conversation) throw new Refusal('NO_CONVERSATION_EXISTS');
    const {subType, response} = answer(conversation, body);
    const refusedOrPaid = subType === 'TERMS' ? 'REFUSED' : 'PAYMENT';
    const next = write(state, member, subType === 'TERMS' && response === 1 ? 'MARRIAGE_TYPE' : refusedOrPaid);
    conversation.messages.push(next);
    tell(state, conversation, member, next);
  },

  'halviras/getOneOOneMUserConversations': list('101M'),
  'halviras/getOneOOneMMessages': messages('101M'),
  'halviras/sendOneOOneMMsg': send('101M', false),
  'halviras/sendOneOOneMMediaMsg': send('101M', true),
  'halviras/setOneOOneMMessagesSeen': setSeen('101M'),
  'halviras/setOneOOneMConversationDeleted': remove('101M'),
  'halviras/setOneOOneMMessageResponse': (body, member, state) => {
    answer(need(state, member, '101M', body.halviraUUID), body);
  },

  'halviras/getOneOTwoConversations': list('102'),
  'halviras/getOneOTwoMessages': messages('102'),
  'halviras/sendOneOTwoMsg': send('102', false),
  'halviras/sendOneOTwoMediaMsg': send('102', true),
  'halviras/setOneOTwoMessagesSeen': setSeen('102'),
  'halviras/setOneOTwoCConversationDeleted': remove('102'),
  'halviras/setOneOTwoCConversationExited': (body, member, state) => {
    const conversation = need(state, member, '102', body.halviraUUID, body.peerUUID);
    conversation.exitedBy.push(member.userID);
    const peer = state.member(conversation.members.find(userID => userID !== member.userID));
    pushTo(state, peer, {...pushData(state, conversation, peer), pushNotificationType: 'HALVIRAS_CONVERSATION_EXIT'});
  },
};
