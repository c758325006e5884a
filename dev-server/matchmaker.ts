import type {Language} from '../src/config/languages';
import {languageOf, pushTo, sayTo} from './events';
import type {PushMode} from './push';
import {type Body, text} from './route';
import {findConversation, nameFor, need, pushData, tell} from './routes/matchmaker';
import {matchmakers, newMatchmakerMessage} from './seed/matchmaking';
import type {MatchmakerConversation, MatchmakerMessage, Member, State} from './state';

type Kind = MatchmakerConversation['kind'];
type Scene = {state: State; member: Member; peer?: Member; kind: Kind; message: string; mode?: PushMode};

const [matchmaker] = matchmakers;
const halviraUUID = matchmaker?.halviraUUID ?? '';

const hello: Record<Language, string> = {
  AR: 'السلام عليكم، أنا أم خالد. حدثني عن نفسك.|السلام عليكم، أنا أم خالد. حدثيني عن نفسك.',
  ENG: 'Salam, I am Um Khaled. Tell me about yourself.',
  FR: 'Salam, je suis Um Khaled. Parlez-moi de vous.',
  TR: 'Selam, ben Um Khaled. Bana kendinizden bahsedin.',
};
const praise: Record<Language, (name: string) => string> = {
  AR: name => `وجدت لك ${name}. هل يهمك التعارف؟`,
  ENG: name => `I have found ${name} for you. Would you like to meet?`,
  FR: name => `J’ai trouvé ${name} pour vous. Voulez-vous faire connaissance\u00a0?`,
  TR: name => `Sizin için ${name} buldum. Tanışmak ister misiniz?`,
};

const present: Record<Language, (name: string) => string> = {
  AR: name => `أعرّفك على ${name}`,
  ENG: name => `I would like you to meet ${name}`,
  FR: name => `J’aimerais vous présenter ${name}`,
  TR: name => `Sizi ${name} ile tanıştırmak isterim`,
};

const create = (state: State, kind: Kind, members: Member[]) => {
  const conversation: MatchmakerConversation = {
    kind,
    conversationID: state.nextID(),
    members: members.map(({userID}) => userID),
    halviraUUID,
    createdOn: state.now(),
    messages: [],
    isBlocked: false,
    deletedBy: [],
    exitedBy: [],
  };
  state.matchmaking.push(conversation);
  return conversation;
};

const needPeer = ({peer}: Scene) => {
  if (!peer) throw new Error('Say who with: peerID');
  return peer;
};

const getConversation = (scene: Scene) => need(scene.state, scene.member, scene.kind, halviraUUID, scene.peer?.uuid);

const say = ({state, member, mode}: Scene, conversation: MatchmakerConversation, words: string, changes?: Partial<MatchmakerMessage>) => {
  const message = newMatchmakerMessage(state, halviraUUID, words, changes);
  conversation.messages.push(message);
  for (const userID of conversation.members)
    tell(state, conversation, state.member(userID), message, {mode: userID === member.userID ? mode : undefined});
  return {messageID: message.messageID, conversationID: conversation.conversationID};
};

const pushEvent = (
  {state, member, mode}: Scene,
  conversation: MatchmakerConversation,
  pushNotificationType: string,
  data: Record<string, string> = {},
) => pushTo(state, member, {...pushData(state, conversation, member), pushNotificationType, ...data}, mode);

const setBlocked = (isBlocked: boolean) => (scene: Scene) => {
  const conversation = getConversation({...scene, kind: '101M'});
  conversation.isBlocked = isBlocked;
  pushEvent(scene, conversation, isBlocked ? 'HALVIRAS_ONE_O_ONE_M_DISABLED' : 'HALVIRAS_ONE_O_ONE_M_ENABLED');
};

const acts: Record<string, (scene: Scene) => unknown> = {
  /** Takes over the automated conversation of a member who has hired the service. */
  assign: ({state, member, message, mode}) => {
    const conversation = need(state, member, '101C', '');
    conversation.halviraUUID = halviraUUID;
    const greeting = newMatchmakerMessage(state, halviraUUID, message || sayTo(member, hello));
    conversation.messages.push(greeting);
    tell(state, conversation, member, greeting, {pushNotificationType: 'HALVIRAS_CHAT_ASSIGNED', mode});
    return {halviraUUID};
  },
  write: scene => say(scene, getConversation(scene), scene.message || sayTo(scene.member, hello)),
  /** Suggests the peer, in a conversation that she opens if there is none. */
  propose: scene => {
    const {state, member, message} = scene;
    const {username} = needPeer(scene).profile;
    const conversation = findConversation(state, member, '101M', halviraUUID) ?? create(state, '101M', [member]);
    const link = 'https://example.com/proposal';
    return say(scene, conversation, message || praise[languageOf(member)](username), {messageType: 'automated', link});
  },
  allow: setBlocked(false),
  forbid: setBlocked(true),
  /** Opens a conversation of three, in which nobody has written yet. */
  introduce: scene => {
    const {state, member} = scene;
    const peer = needPeer(scene);
    const conversation = create(state, '102', [member, peer]);
    const message = present[languageOf(member)](peer.profile.username);
    const data = {senderUUID: halviraUUID, username: nameFor(member, matchmaker), message};
    pushEvent(scene, conversation, 'HALVIRAS_ONE_O_TWO_CREATED', data);
    return {conversationID: conversation.conversationID};
  },
  /** The other side has read what the member wrote. */
  read: scene => {
    const conversation = getConversation(scene);
    for (const message of conversation.messages) if (message.senderUUID === scene.member.uuid) message.isSeen = true;
    pushEvent(scene, conversation, 'HALVIRAS_MESSAGES_SEEN');
  },
  /** The other side goes: the peer where there is one, else she herself. */
  leave: scene => {
    const conversation = getConversation(scene);
    conversation.exitedBy.push(scene.peer?.userID ?? 0);
    pushEvent(scene, conversation, 'HALVIRAS_CONVERSATION_EXIT');
  },
};

/**
 * Plays the matchmaker's part towards a member: assign, write, propose, allow, forbid, introduce, read, leave.
 * `peerID` names the match, `kind` the conversation ("101C" unless given, "102" with a match), `mode` how the push message comes.
 */
export const actAsMatchmaker = (state: State, body: Body) => {
  const act = acts[text(body.act)];
  if (!act) throw new Error(`A matchmaker can ${Object.keys(acts).join(', ')}`);
  const peer = body.peerID ? state.member(body.peerID) : undefined;
  const kind = (text(body.kind) || (peer ? '102' : '101C')) as Kind;
  return act({state, member: state.member(body.userID), peer, kind, message: text(body.message), mode: body.mode as PushMode}) ?? {};
};
