import {row} from './endpoints';

type Matchmaker = {
  username: string;
  username_english: string;
  username_arabic: string;
  category: string;
  price: number;
  currency: string;
  location_code: string;
  nationality_code: string;
  pic_resized: string;
  age: number;
  halviraUUID: string;
  isHired: boolean | number;
  description_arabic: string;
  description_english: string;
  description_french: string;
  description_turkish: string;
};

/** Milliseconds or a written date. */
type ServerTime = number | string;
/** `message` is a text, or for a picture or voice note JSON text with `attachment` and `extra_data.duration`. */
type Message = {messageID: number; senderUUID: string; message: string; messageType: string; createdOn: ServerTime};
type Seen = {isSeenBySender: number; isSeenByRecipient: number};
export type OneOOneCMessage = Message & Seen & {subType: string; response: number};
export type OneOOneMMessage = Message & Seen & {response: number; link: string};
export type OneOTwoMessage = Message & {messageSent: number; isSeenByPeer: number};

type Conversation<LastMessage> = {
  conversationID: number;
  halviraUUID: string;
  createdOn: ServerTime;
  unreadMessages: number;
  lastMessage: LastMessage;
};
type Closable = {isBlocked: number; isDeleted: number};
export type OneOOneCConversation = Conversation<OneOOneCMessage> & Closable;
export type OneOOneMConversation = Conversation<OneOOneMMessage> & Closable;
export type OneOTwoConversation = Conversation<OneOTwoMessage> & {
  peerID: number;
  peerUUID: string;
  isDeletedByPeer: number;
  isExitByPeer: number;
};

type Halvira = {halviraUUID: string};
type HalviraAndPeer = Halvira & {peerUUID: string};
type Plain = Halvira & {message: string; type: 'text' | 'sticker'};
/** The attachment as base64 text; a picture lasts 0. */
type Media = Halvira & {attachment: string; duration: number; type: 'picture' | 'voice'};
type Recipient = {recipientUUID: string};
type SentData = {messageID: number};
type SentMediaData = SentData & {attachmentPathRemote: string};

/** The argument record is the body. 101C: member and matchmaker; 101M: proposals; 102: with a peer. */
export const matchmakerEndpoints = {
  getActiveHalviras: row<[], Matchmaker[]>('halviras/getActiveHalviras'),
  hireAHalvira: row<[], {conversation: {conversationID: number; halviraUUID: string}}>('halviras/hireAHalvira', undefined, {
    context: 'createOneOOneC',
  }),
  insertHalvirasEvents: row<[Halvira & {status: 'POSITIVE' | 'NEGATIVE'; extraParams: object}]>('halviras/insertHalvirasEvents'),

  sendOneOOneCMsg: row<[Plain], SentData>('halviras/sendOneOOneCMsg', undefined, {once: true}),
  sendOneOOneCMediaMsg: row<[Media], SentMediaData>('halviras/sendOneOOneCMediaMsg', undefined, {once: true}),
  setOneOOneCMessagesSeen: row<[Halvira]>('halviras/setOneOOneCMessagesSeen'),
  setOneOOneCConversationDeleted: row<[Halvira]>('halviras/setOneOOneCConversationDeleted'),
  deleteOneOOneCAutomatedConversation: row('halviras/deleteOneOOneCAutomatedConversation'),
  getOneOOneCMessages: row<[Halvira], OneOOneCMessage[]>('halviras/getOneOOneCMessages'),
  respondToOneOOneCAutomatedMessage: row<[{messageID: number; subType: 'TERMS' | 'MARRIAGE_TYPE'; response: number}]>(
    'halviras/respondToOneOOneCAutomatedMessage',
    undefined,
    {once: true},
  ),
  getOneOOneCUserConversations: row<[], OneOOneCConversation[]>('halviras/getOneOOneCUserConversations'),

  sendOneOOneMMsg: row<[Plain], SentData>('halviras/sendOneOOneMMsg', undefined, {once: true}),
  sendOneOOneMMediaMsg: row<[Media], SentMediaData>('halviras/sendOneOOneMMediaMsg', undefined, {once: true}),
  getOneOOneMMessages: row<[Halvira], OneOOneMMessage[]>('halviras/getOneOOneMMessages'),
  setOneOOneMMessagesSeen: row<[Halvira]>('halviras/setOneOOneMMessagesSeen'),
  setOneOOneMConversationDeleted: row<[Halvira]>('halviras/setOneOOneMConversationDeleted'),
  setOneOOneMMessageResponse: row<[Halvira & {messageID: number; response: number}]>('halviras/setOneOOneMMessageResponse', undefined, {
    once: true,
  }),
  getOneOOneMUserConversations: row<[], OneOOneMConversation[]>('halviras/getOneOOneMUserConversations'),

  sendOneOTwoMsg: row<[Plain & Recipient], SentData>('halviras/sendOneOTwoMsg', undefined, {once: true}),
  sendOneOTwoMediaMsg: row<[Media & Recipient], SentMediaData>('halviras/sendOneOTwoMediaMsg', undefined, {once: true}),
  getOneOTwoConversations: row<[], OneOTwoConversation[]>('halviras/getOneOTwoConversations'),
  getOneOTwoMessages: row<[HalviraAndPeer], OneOTwoMessage[]>('halviras/getOneOTwoMessages'),
  setOneOTwoMessagesSeen: row<[HalviraAndPeer]>('halviras/setOneOTwoMessagesSeen'),
  setOneOTwoCConversationExited: row<[HalviraAndPeer]>('halviras/setOneOTwoCConversationExited', undefined, {
    context: 'setOneOTwoCConversationExisted',
  }),
  setOneOTwoCConversationDeleted: row<[HalviraAndPeer]>('halviras/setOneOTwoCConversationDeleted', undefined, {
    context: 'TSetOneOTwoCConversationDeleted',
  }),
};
