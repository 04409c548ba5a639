interface Entry<Result> {
  job: () => Promise<Result>;
  /** Called once, with what the job gave or why it failed. */
  notifier: (outcome: { success: true; data: Result } | { success: false; error: unknown }) => void;
}

const waiting: (() => Promise<void>)[] = [];
let isRunning = false;

async function run<Result>({ job, notifier }: Entry<Result>) {
  try {
    notifier({ success: true, data: await job() });
  } catch (error) {
    notifier({ success: false, error });
  }
}

/** Runs the app's reward activations one after the other, in the order they were asked for. */
export async function runViaPriorityQueue<Result>(entry?: Entry<Result>) {
  if (entry) waiting.push(() => run(entry));
  if (isRunning) return;
  isRunning = true;
  for (let next = waiting.shift(); next; next = waiting.shift()) {
    await next();
  }
  isRunning = false;
}
