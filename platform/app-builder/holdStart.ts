const held: Promise<unknown>[] = [];

/**
 * The first hook waits until the work has ended, well or badly. For what has to
 * be known before any extension starts, called while the extensions load.
 */
export function holdStart(work: Promise<unknown>) {
  held.push(work);
}

export const waitForHeldWork = () => Promise.allSettled(held);
