interface Entry<Result> {
  job: () => Promise<Result>;
  /** Called once, with what the job gave or why it failed. */
  notifier: (outcome: { success: true; data: Result } | { success: false; error: unknown }) => void;
}

const waiting: Entry<any>[] = [];
let isRunning = false;

/** Runs the app's reward activations one after the other, in the order they were asked for. */
export async function runViaPriorityQueue<Result>(entry?: Entry<Result>) {
  if (entry) waiting.push(entry);
  if (isRunning) return;
  isRunning = true;
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    try {
      next.notifier({ success: true, data: await next.job() });
    } catch (error) {
      next.notifier({ success: false, error });
    }
  }
  isRunning = false;
}
