/** What is written in one chat goes out in its order, but nobody's text waits for a picture or voice note. */
export class SendingOrder {
  /** Each resolves to whether the last one got an answer. */
  private texts: Promise<boolean> | undefined;
  private files: Promise<boolean> | undefined;

  /** Whoever waits for one that gets no answer shares its fate: a silent server would keep the last of ten for ten minutes. */
  async send<Result>(isFile: boolean, call: () => Promise<Result | undefined>) {
    const lane = isFile ? 'files' : 'texts';
    const before = isFile ? [this.texts, this.files] : [this.texts];
    const result = before.some(Boolean) ? Promise.all(before).then(answers => (answers.includes(false) ? undefined : call())) : call();
    const end = result.then(
      answer => answer !== undefined,
      () => false,
    );
    this[lane] = end;
    try {
      return await result;
    } finally {
      // Nobody waits any more: the next one finds out for itself.
      if (this[lane] === end) this[lane] = undefined;
    }
  }
}
