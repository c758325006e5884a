import {errorNumberToErrorCode} from '../src/core/api/errorCodes';
import {isEventName, notify} from './events';
import {actAsMatchmaker} from './matchmaker';
import type {PushData, PushMode} from './push';
import {type Body, count, record, text} from './route';
import {routeTable} from './routeTable';
import {seedLongInbox} from './seed/longInbox';
import type {State} from './state';

/** What a route does in place of its work: "*" stands for every route. */
export type Fault = {
  route: string;
  kind: 'fail' | 'lose' | 'delay' | 'silence' | 'answer';
  /** Missing: until the next reset. */
  times?: number;
  ms: number;
  httpStatus: number;
  html?: string;
  reply?: Body;
};
type LogEntry = {time: number; route: string; userID?: number; status: string; body: unknown};

const SECRET = /password|token|nonce|recaptcha|^code$|verificationCode|CheckCode|^userIDFromFirebase$|^appleUserID$/i;
const LONGEST_TEXT = 200;
const LOG_SIZE = 1000;

const withoutSecrets = (body: unknown) =>
  JSON.parse(
    JSON.stringify(body, (name, value) => {
      if (SECRET.test(name)) return '(left out)';
      return typeof value === 'string' && value.length > LONGEST_TEXT ? `${value.slice(0, 20)}… (${value.length} characters)` : value;
    }) ?? 'null',
  );

/** Calls a private route as any member: a message, a visit or a block from the other side. */
const runAs = (state: State, body: Body) => {
  const entry = routeTable[text(body.route)];
  if (!entry?.isPrivate) throw new Error('Name a private route');
  const caller = {token: '', deviceID: '', platform: '', address: ''};
  return entry.handle(record(body.body), state.member(body.userID), state, caller) ?? {};
};

const REVIEWED: Record<string, string> = {DESCRIPTION: 'description_status', PEER_DESCRIPTION: 'peerDescriptionStatus'};

/** Raises an event of the service. A review also changes what it is about. */
const raiseEvent = (state: State, body: Body) => {
  const name = text(body.name);
  if (!isEventName(name)) throw new Error(`There is no event "${name}"`);
  const member = state.member(body.userID);
  const [, verdict, subject = ''] = /^(APPROVE|REJECT)_(.+)$/.exec(name) ?? [];
  if (REVIEWED[subject]) member.profile[REVIEWED[subject]] = verdict === 'APPROVE' ? 'APPROVED' : 'REJECTED';
  if (subject === 'PICTURE')
    for (const picture of member.pictures) if (picture.accepted === 'P') picture.accepted = verdict === 'APPROVE' ? 'Y' : 'N';
  notify(state, member, name, state.member(body.aboutID ?? body.userID), {code: text(body.code), mode: body.mode as PushMode | undefined});
  return {};
};

/**
 * How tests and developers steer the server. GET /control/NAME reads: log, mail (with the codes), members, realtime.
 * POST /control/NAME with JSON:
 *
 * | name             | body                                                    | effect                                                   |
 * |------------------|---------------------------------------------------------|----------------------------------------------------------|
 * | reset            |                                                         | everything as after the start                            |
 * | signInAs         | userID                                                  | a device without a stored session starts as this member  |
 * | as               | userID, route, body                                     | calls a private route as this member                     |
 * | member           | userID, profile?, verifiedBy?, password?                | changes a member, for example {profile: {status}}        |
 * | longInbox        | userID, size                                            | gives the member chats with so many new members          |
 * | event            | userID, name, aboutID?, code?, mode?                    | raises a service event, for example "APPROVE_PICTURE"    |
 * | matchmaker       | userID, act, peerID?, kind?, message?, mode?            | a matchmaker acts towards a member: see matchmaker.ts    |
 * | push             | data, userID? or deviceToken?, mode?, sentTime?         | sends a push message as it is                            |
 * | realtime         | path, value                                             | sets a value; null deletes it                            |
 * | clock            | offset                                                  | moves the server's clock by milliseconds                 |
 * | fail, silence    | route, times?                                           | breaks the connection; never answers                     |
 * | lose             | route, times?                                           | does the work, then breaks the connection                |
 * | delay            | route, ms, times?                                       | answers later                                            |
 * | answer           | route, errorNumber? errorCode? data? httpStatus? html?  | answers this instead                                     |
 *
 * A route "*" stands for all of them; without `times` a fault lasts until the next reset, and `times: 0` ends it.
 */
export class Control {
  private faults: Fault[] = [];
  private log: LogEntry[] = [];

  constructor(private state: State) {}

  /** The fault set for the route, used up by one. */
  takeFault(route: string): Fault | undefined {
    const fault = this.faults.find(each => each.route === route || each.route === '*');
    if (fault?.times !== undefined && --fault.times <= 0) this.faults = this.faults.filter(each => each !== fault);
    return fault;
  }

  note(entry: LogEntry) {
    this.log.push({...entry, body: withoutSecrets(entry.body)});
    if (this.log.length > LOG_SIZE) this.log.shift();
  }

  read(name: string): unknown {
    const {state} = this;
    switch (name) {
      case 'log':
        return this.log;
      case 'mail':
        return state.mail;
      case 'members':
        return state.members.map(({userID, uuid, email, profile}) => ({
          userID,
          uuid,
          email,
          username: profile.username,
          status: profile.status,
        }));
      case 'realtime':
        return state.realtime.read('');
      default:
        return undefined;
    }
  }

  run(name: string, body: Body): unknown {
    const {state} = this;
    switch (name) {
      case 'reset':
        this.faults = [];
        this.log = [];
        state.reset();
        return {};
      case 'signInAs':
        return state.signInAs(count(body.userID));
      case 'fail':
      case 'lose':
      case 'delay':
      case 'silence':
      case 'answer':
        return this.setFault(name, body);
      case 'clock':
        state.clockOffset = count(body.offset);
        return {now: state.now()};
      case 'realtime':
        state.realtime.write({op: 'set', path: text(body.path), value: body.value ?? null});
        return {};
      case 'push': {
        const member = state.members.find(each => each.userID === body.userID);
        const {deviceToken, sentTime} = body as {deviceToken?: string; sentTime?: number};
        const data = Object.fromEntries(Object.entries(record(body.data)).map(([key, value]) => [key, text(value)])) as PushData;
        return {reached: state.push.send(data, {deviceToken: deviceToken ?? member?.deviceToken, mode: body.mode as PushMode, sentTime})};
      }
      case 'member':
        return state.change(count(body.userID), body);
      case 'as':
        return runAs(state, body);
      case 'longInbox':
        seedLongInbox(state, count(body.userID), count(body.size));
        return {};
      case 'event':
        return raiseEvent(state, body);
      case 'matchmaker':
        return actAsMatchmaker(state, body);
      default:
        return undefined;
    }
  }

  private setFault(kind: Fault['kind'], body: Body) {
    const route = text(body.route);
    if (!route) throw new Error('Name a route, or "*" for all');
    this.faults = this.faults.filter(each => each.route !== route);
    if (body.times === 0) return {};
    const errorNumber = count(body.errorNumber);
    const refusal = errorNumber
      ? {
          status: 'ERROR',
          errorNumber,
          errorCode: errorNumberToErrorCode(errorNumber),
          errorMessage: errorNumberToErrorCode(errorNumber),
          data: {},
        }
      : {status: 'OK', data: {}};
    this.faults.push({
      route,
      kind,
      times: body.times === undefined ? undefined : count(body.times),
      ms: count(body.ms),
      httpStatus: count(body.httpStatus) || 200,
      html: body.html === undefined ? undefined : text(body.html),
      reply: {
        ...refusal,
        ...('errorCode' in body && {errorCode: body.errorCode, status: 'ERROR'}),
        ...('data' in body && {data: body.data}),
      },
    });
    return {};
  }
}
