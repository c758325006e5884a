import {getAppConfig} from '../../config/AppConfig';
import {AppUtilities} from '../AppUtilities';
import {application} from '../application';
import {isDefinedString, isPositiveNumber, isRecord} from '../checks';
import {session} from '../session';
import {onPostErrorPrivate, onPostErrorPublic} from './postErrors';

export type APIRequest = {
  /** Call group, "/", action. */
  url: string;
  param: object;
  withTime: boolean;
  type: 'PRIVATE' | 'PUBLIC';
  shouldRetry: boolean;
  /** Sent even while the application is blocked for maintenance or an update. */
  shouldByPassChecks: boolean;
  /** Nobody waits for it: too many calls are no news for the member. */
  isQuiet?: boolean;
  /** After a try that broke, a refusal of this name says that it had arrived. */
  refusalWhenDone?: string;
  /** -1 stands for the own id. */
  customUserID: number;
  /** The empty text stands for the stored access token. */
  customToken: string;
};

/** Every field may be missing: a call that fails in transport leaves no more than `operationStatus`. */
export type APIResponse<Data = unknown> = {
  status?: string;
  data?: Data extends readonly unknown[] ? Data : Partial<Data>;
  errorNumber?: number;
  errorCode?: string;
  errorMessage?: string;
  /** Milliseconds since the epoch, where the request asked for it. */
  serverTime?: number;
  operationStatus?: 'SUCCESS' | 'ERROR';
};

/** A profile whose gender is null is closed. Who has null in one of the others has never chosen; a missing one would count as a choice. */
const tellingNulls = ['gender', 'app_language', 'tribe'];

/** Where nothing is set, some answers say null and others leave the field out. */
const dropNulls = (value: unknown): void => {
  if (!isRecord(value)) return;
  for (const [name, field] of Object.entries(value)) {
    if (field === null && !Array.isArray(value) && !tellingNulls.includes(name)) Reflect.deleteProperty(value, name);
    else dropNulls(field);
  }
};

const TRIES = 3;
const PAUSE = 500;
export const LONGEST_WAIT = 60_000;
/** Of what other services say, nothing is worth a long wait. */
const LONGEST_LOOKUP = 10_000;
/** Pictures and voice notes take their time. */
const LONGEST_WAIT_FOR_MEDIA = 120_000;
const MEDIA_LENGTH = 100_000;

const OUT_OF_TIME = new Error('The server did not answer in time');

/** A connection that died silently would otherwise never end the call. Nor does every `fetch` that is aborted. */
const withinTime = async <T>(milliseconds: number, exchange: (signal: AbortSignal) => Promise<T>) => {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(OUT_OF_TIME);
      controller.abort();
    }, milliseconds);
  });
  try {
    return await Promise.race([exchange(controller.signal), end]);
  } finally {
    clearTimeout(timer);
  }
};

const identityHeaders = ({customUserID, customToken}: APIRequest) => {
  const {platform, version, eDOK} = getAppConfig();
  const userID = isPositiveNumber(customUserID) ? customUserID : session.userID;
  const token = isDefinedString(customToken) ? customToken : session.accessToken;
  const identity = {
    id: String(userID),
    token,
    platform,
    version: String(version.quizVerion),
    'client-version': version.appVersion,
  };
  const family = (prefix: string) => Object.fromEntries(Object.entries(identity).map(([name, value]) => [`${prefix}-${name}`, value]));
  return {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    ...family('x-vt7'),
    ...family('vt7-tessil'),
    'vt7-tessil-our-key': eDOK,
    'vt7-tessil-d-id': AppUtilities.getDeviceID() ?? 'NO_TESSIL_D_ID',
  };
};

export const checkResponseStatus = (response: Pick<Response, 'status'>, isQuiet = false): {canContinue: boolean; result: APIResponse} => {
  if (response.status !== 429) {
    return {canContinue: true, result: {status: 'CONTTINUE', errorNumber: response.status, errorCode: ''}};
  }
  if (!isQuiet) application.tellTooManyCalls();
  return {canContinue: false, result: {status: 'ERROR', errorNumber: 429, errorCode: 'TRY_AGAIN_LATER'}};
};

/**
 * The one way to the server. Never rejects: callers read `status`, and whatever lacks it has failed.
 * Any HTTP status but 429 counts as an answer when its body is JSON; only a failed exchange is repeated.
 */
export const APIPost = async <Data = unknown>(request: APIRequest): Promise<APIResponse<Data> | undefined> => {
  try {
    if (!request.shouldByPassChecks && application.isClosed()) return undefined;
    const address = getAppConfig().APIURL + request.url;
    const headers = identityHeaders(request);
    // What ran out of time isn't sent again: the server may have done it.
    let isOutOfTime = false;
    let tries = 0;
    const exchange = async (): Promise<APIResponse> => {
      tries++;
      const body = JSON.stringify(request.param);
      const reply = withinTime(body.length > MEDIA_LENGTH ? LONGEST_WAIT_FOR_MEDIA : LONGEST_WAIT, async signal => {
        const response = await fetch(address, {method: 'POST', headers, body, signal});
        const {canContinue, result} = checkResponseStatus(response, request.isQuiet);
        if (!canContinue) return result;
        const envelope = (await response.json()) as APIResponse;
        dropNulls(envelope);
        const serverTime = Date.parse(response.headers.get('Date') ?? '');
        return request.withTime && !Number.isNaN(serverTime) ? {...envelope, serverTime} : envelope;
      });
      return reply.catch(error => {
        if (error !== OUT_OF_TIME) throw error;
        isOutOfTime = true;
        return {};
      });
    };
    const sessionNumber = session.number;
    const reply = await AppUtilities.retry(exchange, request.shouldRetry ? TRIES : 0, PAUSE);
    if (isOutOfTime) return {operationStatus: 'ERROR'};
    if (session.number !== sessionNumber) return {};
    // A refusal to whoever was here before changes nothing now.
    if (reply.status !== 'ERROR' || request.customUserID !== -1) return reply as APIResponse<Data>;
    const handle = request.type === 'PRIVATE' ? onPostErrorPrivate : onPostErrorPublic;
    const answer = (await handle(reply)) as APIResponse<Data> | undefined;
    return tries > 1 && answer?.errorCode && answer.errorCode === request.refusalWhenDone ? {status: 'OK'} : answer;
  } catch {
    return {};
  }
};

/** Reads a JSON document of another service; rejects after three failed attempts. */
export const getRequest = <T extends object = Record<string, unknown>>(url: string): Promise<T> =>
  withinTime(LONGEST_LOOKUP, signal => AppUtilities.retry(async () => (await (await fetch(url, {signal})).json()) as T, TRIES, PAUSE));
