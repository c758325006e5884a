const waitsByName = new Map<string, Set<() => void>>();

/** Waits under a name. Resolves to false when `clearDelay` ended the wait early, else to true. */
export const delay = (milliseconds: number, name: string) =>
  new Promise<boolean>(resolve => {
    const waits = waitsByName.get(name) ?? new Set();
    waitsByName.set(name, waits);
    const end = (isWhole: boolean) => {
      clearTimeout(timer);
      waits.delete(cut);
      resolve(isWhole);
    };
    const cut = () => end(false);
    const timer = setTimeout(() => end(true), milliseconds);
    waits.add(cut);
  });

/** Ends the waits of that name. */
export const clearDelay = (name: string) => {
  for (const cut of [...(waitsByName.get(name) ?? [])]) cut();
};
