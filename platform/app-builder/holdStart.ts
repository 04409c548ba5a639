const held: Promise<unknown>[] = [];

/**
 * The first hook waits until the work has ended, well or badly. For what has to
 * be known before any extension starts, called while the extensions load. What comes later holds up
 * the restart of a script that Android has kept, for some seconds: its work would end with it.
 */
export function holdStart(work: Promise<unknown>) {
  held.push(work);
}

export const waitForHeldWork = () => Promise.allSettled(held);
