import {soon} from '../../core/soon';

/** Milliseconds until the next text goes out all the same: a request may have been swallowed. */
const PATIENCE = 5000;

/** What is written in one chat goes out in its order, but nobody's text waits for a picture or voice note. */
export class SendingOrder {
  /** Each resolves to whether the next one may go out. */
  private texts: Promise<boolean> | undefined;
  private files: Promise<boolean> | undefined;

  /** Whoever waits for one that fails shares its fate: half of what a member wrote may mean something else. */
  async send<Result>(isFile: boolean, call: () => Promise<Result | undefined>) {
    const lane = isFile ? 'files' : 'texts';
    const before = isFile ? [this.texts, this.files] : [this.texts];
    const start = before.some(Boolean) ? Promise.all(before) : undefined;
    const result = start ? start.then(answers => (answers.includes(false) ? undefined : call())) : call();
    const end = result.then(
      answer => answer !== undefined,
      () => false,
    );
    const turn = isFile ? end : Promise.resolve(start).then(() => soon(end, true, PATIENCE));
    this[lane] = turn;
    try {
      return await result;
    } finally {
      // Nobody waits any more: the next one finds out for itself.
      if (this[lane] === turn) this[lane] = undefined;
    }
  }
}
