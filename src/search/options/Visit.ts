/** What the member has changed on one half of the page and may forget to save. */
export class Visit<Choice> {
  /** Needs no question on the way out: it is the server's, on its way there, or was left so on purpose. */
  private settled: Choice | undefined;

  constructor(
    private readonly getChoice: () => Choice,
    private readonly areAlike: (some: Choice, others: Choice) => boolean,
  ) {}

  get isChanged() {
    return this.settled !== undefined && !this.areAlike(this.getChoice(), this.settled);
  }

  settle(choice: Choice | undefined = this.getChoice()) {
    this.settled = choice;
  }

  /** What the application changes by itself is no choice of the member. */
  adjust(change: () => void) {
    const {isChanged} = this;
    change();
    if (!isChanged) this.settle();
  }
}
