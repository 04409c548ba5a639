/** Milliseconds between two looks. */
const PAUSE = 1000;

const tests: (() => boolean)[] = [];

/** Keeps the app from restarting for an update while there is something that a restart would forget. */
export function holdUpdateWhile(isBusy: () => boolean) {
  tests.push(isBusy);
}

export async function untilUpdateMayRestart() {
  while (tests.some((isBusy) => isBusy())) {
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
}
