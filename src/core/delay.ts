type Waits = {running: Set<() => void>; ended: number};

const waitsByName = new Map<string, Waits>();

/** Waits under a name. Resolves to false when `clearDelay` ended the wait early, else to true. */
export const delay = (milliseconds: number, name: string) =>
  new Promise<boolean>(resolve => {
    const waits = waitsByName.get(name) ?? {running: new Set(), ended: 0};
    waitsByName.set(name, waits);
    if (waits.running.size === 0) waits.ended = 0;
    const end = (isWhole: boolean) => {
      clearTimeout(timer);
      waits.running.delete(cut);
      resolve(isWhole);
    };
    const cut = () => end(false);
    const timer = setTimeout(() => {
      waits.ended++;
      end(true);
    }, milliseconds);
    waits.running.add(cut);
  });

/**
 * Ends the waits of that name. Callers also clear a name once their own wait is over;
 * that call only takes note of the finished wait, so that others under the same name wait on.
 */
export const clearDelay = (name: string) => {
  const waits = waitsByName.get(name);
  if (!waits) return;
  if (waits.ended > 0) waits.ended--;
  else for (const cut of [...waits.running]) cut();
};
