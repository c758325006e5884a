import {randomInt} from 'node:crypto';
import type {Language} from '../src/config/languages';
import {PushChannel} from './push';
import {Realtime} from './realtime';
import {type Body, count, Refusal, record, text} from './route';
import {seedActivity} from './seed/activity';
import {seedMatchmaking} from './seed/matchmaking';
import {seedMembers} from './seed/members';

export type AccountStatus =
  'active' | 'deactivated' | 'deleted' | 'under_investigation' | 'silent_banned' | 'banned' | 'temporary_banned' | 'pending' | 'hidden';

/** The flat profile as it travels. */
export type Profile = Record<string, unknown> & {
  username: string;
  gender: 'm' | 'f' | '';
  age: number;
  height: number;
  weight: number;
  status: AccountStatus;
  /** "matches" stands for a finished registration. */
  state: string;
  last_login: number;
  app_language: Language | 'LANG_NOT_SET';
  origin_country: string;
  residence_country: string;
  residence_city_name: string;
  description: string;
  description_status: string;
  peerDescription: string;
  peerDescriptionStatus: string;
};

export type Picture = {id: number; file: string; accepted: 'Y' | 'N' | 'P'; isActive: boolean; uploadedOn: number};
export type VerificationMeans = 'email' | 'sms' | 'facebook' | 'apple';

export type Member = {
  userID: number;
  uuid: string;
  accessToken: string;
  email: string;
  password: string;
  phoneNumber: string;
  appleUserID: string;
  facebookToken: string;
  deviceToken?: string;
  verifiedBy: VerificationMeans[];
  statusChangeDate: number;
  profile: Profile;
  /** Chosen answers by question id. */
  answers: Record<string, string[]>;
  pictures: Picture[];
  /** When a field that may rarely change was last changed. */
  editedOn: Record<string, number>;
  searchPreferences: Body;
  hideMeFrom: Body;
  isRated: boolean;
  unseen: string[];
};

export type Message = {
  message_id: number;
  conversation_id: number;
  sender_id: number;
  recipient_id: number;
  message: string;
  type: string;
  is_seen: 0 | 1;
  created_on: number;
};
export type Conversation = {
  id: number;
  members: [number, number];
  /** Messages up to this one are hidden, by member. */
  hiddenUpTo: Record<number, number>;
};
export type Relation = {from: number; to: number; status: 'pe' | 'ac' | 'de'; requestedOn: number};
export type Visit = {visitor: number; visited: number; lastViewedOn: number; count: number};
export type Favorite = {owner: number; favorite: number; date: number};
export type Notice = {owner: number; row: Body & {notification_id: number; type: string; created_on: number; is_seen: number}};
export type Report = {reporter: number; reported: number; resolved: string};
export type Mail = {to: string; subject: string; code?: string; sentOn: number};
export type StoredFile = {type: string; content: Buffer};

export type MatchmakerMessage = {
  messageID: number;
  senderUUID: string;
  message: string;
  messageType: string;
  subType: string;
  response: number;
  link: string;
  createdOn: number;
  isSeen: boolean;
};
export type MatchmakerConversation = {
  kind: '101C' | '101M' | '102';
  conversationID: number;
  /** One member, or the two of a "102" conversation. */
  members: number[];
  halviraUUID: string;
  createdOn: number;
  messages: MatchmakerMessage[];
  isBlocked: boolean;
  deletedBy: number[];
  exitedBy: number[];
};

const BAN_LENGTH = 3 * 24 * 60 * 60 * 1000;

export class State {
  clockOffset = 0;
  readonly now = () => Date.now() + this.clockOffset;
  readonly realtime = new Realtime(this.now);
  readonly push = new PushChannel(this.now);

  members: Member[] = [];
  conversations: Conversation[] = [];
  messages: Message[] = [];
  relations: Relation[] = [];
  visits: Visit[] = [];
  favorites: Favorite[] = [];
  blocks: {blocker: number; blocked: number}[] = [];
  likes: {from: number; to: number}[] = [];
  reports: Report[] = [];
  notices: Notice[] = [];
  matchmaking: MatchmakerConversation[] = [];
  mail: Mail[] = [];
  files = new Map<string, StoredFile>();
  /** Codes that were mailed, by what they are for and whose they are. */
  codes = new Map<string, string>();
  /** Passwords chosen for an address that isn't confirmed yet. */
  passwordsToConfirm = new Map<string, string>();
  /** Which account a device belongs to. */
  devices = new Map<string, {uuid: string; isSignedOut: boolean}>();
  /** The account that devices without one of their own are taken to belong to. */
  everyDevice?: string;
  private lastID = 0;

  constructor() {
    this.reset();
  }

  reset() {
    this.clockOffset = 0;
    this.lastID = 5000;
    this.realtime.reset();
    this.push.reset();
    this.everyDevice = undefined;
    for (const list of [this.conversations, this.messages, this.relations, this.visits, this.favorites, this.blocks, this.likes])
      list.length = 0;
    for (const list of [this.reports, this.notices, this.matchmaking, this.mail]) list.length = 0;
    for (const map of [this.files, this.codes, this.passwordsToConfirm, this.devices]) map.clear();
    this.members = seedMembers(this.now());
    seedActivity(this);
    seedMatchmaking(this);
  }

  nextID() {
    return ++this.lastID;
  }

  member(userID: unknown): Member {
    const member = this.members.find(each => each.userID === Number(userID));
    if (!member) throw new Refusal('USER_NOT_EXISTS', {user_id: count(userID)});
    return member;
  }

  memberByUUID(uuid: unknown): Member {
    const member = this.members.find(each => each.uuid === uuid);
    if (!member) throw new Refusal('INVALID_INPUT');
    return member;
  }

  memberByToken(token: string) {
    return token ? this.members.find(each => each.accessToken === token) : undefined;
  }

  /** "Mails" a code of six characters; the mail can be read under /control/mail. */
  mailCode(to: string, subject: string, purpose: string) {
    const code = String(randomInt(100_000, 1_000_000));
    this.codes.set(purpose, code);
    this.mail.push({to, subject, code, sentOn: this.now()});
  }

  checkPassword(value: unknown) {
    const password = text(value);
    if (!/[a-z]/i.test(password) || !/\d/.test(password) || password.length < 6 || password.length > 20)
      throw new Refusal('INVALID_PASSWORD');
    return password;
  }

  /** Refuses accounts that the service has shut out. */
  checkAccount({profile, statusChangeDate}: Member) {
    if (profile.status === 'banned') throw new Refusal('USER_BANNED');
    if (profile.status === 'temporary_banned') throw new Refusal('USER_TEMPORARY_BANNED', {statusChangeDate});
    if (profile.status === 'under_investigation') throw new Refusal('USER_ACCOUNT_UNDER_INVESTIGATION');
  }

  hasBlocked(blocker: number, blocked: number) {
    return this.blocks.some(block => block.blocker === blocker && block.blocked === blocked);
  }

  blockFlags(member: Member, peer: Member) {
    const is_peer_blocked = this.hasBlocked(member.userID, peer.userID);
    const is_user_blocked = this.hasBlocked(peer.userID, member.userID);
    return {is_peer_blocked, is_user_blocked, is_channel_blocked: is_peer_blocked || is_user_blocked};
  }

  /** For control only: any device now starts as this member. */
  signInAs(userID: number) {
    const member = this.member(userID);
    this.devices.clear();
    this.everyDevice = member.uuid;
    return signInRecord(member);
  }

  /** For control only: changes profile fields, verification and account status of a member. */
  change(userID: number, changes: Body) {
    const member = this.member(userID);
    Object.assign(member.profile, record(changes.profile));
    if (member.profile.status === 'temporary_banned') member.statusChangeDate = this.now() + BAN_LENGTH;
    if (Array.isArray(changes.verifiedBy)) member.verifiedBy = changes.verifiedBy as VerificationMeans[];
    if (changes.password) member.password = text(changes.password);
    return {userID, profile: member.profile, verifiedBy: member.verifiedBy};
  }
}

export const signInRecord = ({userID, uuid, accessToken, profile}: Member) => ({
  user_id: userID,
  uuid,
  access_token: accessToken,
  state: profile.state,
  gender: profile.gender,
  base_version: 8.1,
});
