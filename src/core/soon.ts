/** Milliseconds. */
const PATIENCE = 2000;

/** What isn't there by then is done without. It may still come. */
export const soon = async <Answer, const Substitute>(answer: Answer | Promise<Answer>, substitute: Substitute, patience = PATIENCE) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<Substitute>(resolve => {
    timer = setTimeout(() => resolve(substitute), patience);
  });
  try {
    return await Promise.race([answer, end]);
  } finally {
    clearTimeout(timer);
  }
};
