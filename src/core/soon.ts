const PATIENCE = 2000;

/** What isn't there by then is done without. */
export const soon = <Answer, Substitute>(answer: Promise<Answer>, substitute: Substitute): Promise<Answer | Substitute> =>
  Promise.race([answer, new Promise<Substitute>(resolve => setTimeout(() => resolve(substitute), PATIENCE))]);
