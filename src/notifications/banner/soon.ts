const PATIENCE = 2000;

/** News is told while it is new: what isn't there by then is left out. */
export const soon = <Answer, Substitute>(answer: Promise<Answer>, substitute: Substitute): Promise<Answer | Substitute> =>
  Promise.race([answer, new Promise<Substitute>(resolve => setTimeout(() => resolve(substitute), PATIENCE))]);
