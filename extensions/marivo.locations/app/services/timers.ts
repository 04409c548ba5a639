type Callback<Args extends unknown[]> = (...args: Args) => void;

/** Runs once the calls have paused for that many milliseconds, with the last call's arguments. */
export function debounce<Args extends unknown[]>(callback: Callback<Args>, pause: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const run = (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => callback(...args), pause);
  };
  return Object.assign(run, { cancel: () => clearTimeout(timer) });
}

/** Runs at once, then at most once in that many milliseconds; the last call is never lost. */
export function throttle<Args extends unknown[]>(callback: Callback<Args>, interval: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Args | undefined;
  const open = () => {
    timer = undefined;
    if (!waiting) return;
    const args = waiting;
    waiting = undefined;
    run(...args);
  };
  const run = (...args: Args) => {
    if (timer) {
      waiting = args;
      return;
    }
    timer = setTimeout(open, interval);
    callback(...args);
  };
  return run;
}
