import {type ErrorName, errorNumberOf} from './errorNumbers';
import type {Member, State} from './state';

export type Body = Record<string, unknown>;
/** What the headers tell about the caller. */
export type Caller = {
  token: string;
  deviceID: string;
  platform: string;
  /** The server's own address, as the caller reached it. */
  address: string;
};
/** Answers with what `data` holds, or throws a refusal. */
export type PublicHandler = (body: Body, state: State, caller: Caller) => unknown;
export type PrivateHandler = (body: Body, member: Member, state: State, caller: Caller) => unknown;
export type PublicRoutes = Record<string, PublicHandler>;
export type PrivateRoutes = Record<string, PrivateHandler>;

export class Refusal extends Error {
  errorNumber: number;

  constructor(
    public errorCode: ErrorName,
    public data: Body = {},
  ) {
    super(errorCode);
    this.errorNumber = errorNumberOf(errorCode);
  }
}

export const text = (value: unknown) => (typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '');
export const count = (value: unknown) => Number(value) || 0;
export const record = (value: unknown): Body => (typeof value === 'object' && value !== null ? (value as Body) : {});
