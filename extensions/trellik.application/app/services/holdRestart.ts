/** Milliseconds between two looks. */
const PAUSE = 1000;

const tests: (() => boolean)[] = [];

/** Keeps the app from restarting by itself while there is something that a restart would forget. */
export function holdRestartWhile(isBusy: () => boolean) {
  tests.push(isBusy);
}

export const mayRestart = () => !tests.some((isBusy) => isBusy());

export async function untilRestartIsFree() {
  while (!mayRestart()) await new Promise((resolve) => setTimeout(resolve, PAUSE));
}
