/** What the member changes on one half of the page while it is open. */
export class Visit<Choice> {
  /** Needs no question on the way out: the last visit left it so, or it has been sent to the server since. */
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
