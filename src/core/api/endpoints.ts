import type {APIResponse} from './APIPost';
import type {ErrorCode} from './errorCodes';

// The tables are put together while modules load, so this one imports none that could lead back to them.

type Extras<In extends unknown[]> = {
  /** Sent even while the application is blocked. */
  bypass?: true;
  retry?: true;
  /** Each arrival adds something. A call that broke may have arrived, so only its caller can tell whether to repeat it. */
  once?: true;
  /** The name under which the server refuses what it has already done. */
  refusalWhenDone?: ErrorCode;
  /** The reply carries `serverTime`. */
  time?: true;
  /** Sent in place of the stored access token. */
  token?: (...input: In) => string;
  /** Sent in place of the own id. */
  userID?: (...input: In) => number;
  /** Name in the crash reports, when it isn't the operation's; false reports nothing. */
  context?: string | false;
  /** What a crash report tells of the arguments. */
  report?: (...input: In) => object;
};

export type Endpoint<In extends unknown[], Data> = Extras<In> & {
  route: string;
  /** A body of undefined sends nothing. */
  body: (...input: In) => object | undefined;
  /** Exists for the types alone. */
  data?: Data;
};

/** One row of an endpoint table: what goes in, what `data` of the reply holds, the route, the body. */
export const row = <In extends unknown[] = [], Data = unknown>(
  route: string,
  body: (...input: In) => object | undefined = (...input) => (input[0] as object | undefined) ?? {},
  extras: Extras<In> = {},
): Endpoint<In, Data> => ({route, body, ...extras});

// biome-ignore lint/suspicious/noExplicitAny: rows of every shape stand in one table
export type Table = Record<string, Endpoint<any, any>>;

type Operations<Rows extends Table> = {
  [Name in keyof Rows]: Rows[Name] extends Endpoint<infer In, infer Data>
    ? (...input: In) => Promise<APIResponse<Data> | undefined>
    : never;
};

/** Turns the rows into operations, each carried out by the given function. */
export const buildOperations = <Rows extends Table>(
  rows: Rows,
  carryOut: (name: string, endpoint: Table[string], input: unknown[]) => Promise<APIResponse | undefined>,
): Operations<Rows> =>
  Object.fromEntries(
    Object.entries(rows).map(([name, endpoint]) => [name, (...input: unknown[]) => carryOut(name, endpoint, input)]),
  ) as Operations<Rows>;
