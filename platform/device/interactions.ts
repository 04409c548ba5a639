const LONGEST_WAIT = 1000;

interface Task {
  run(): void;
  timer: ReturnType<typeof setTimeout>;
}

let waiting: Task[] = [];
let running = 0;

function runWaiting() {
  if (running > 0) return;
  const tasks = waiting;
  waiting = [];
  for (const task of tasks) {
    clearTimeout(task.timer);
    task.run();
  }
}

/**
 * Runs the task when no screen transition is under way, at the latest after a
 * second. Tasks run in the order of the calls.
 */
export function afterInteractions(task: () => void): { cancel(): void } {
  const entry: Task = {
    run: task,
    timer: setTimeout(() => {
      waiting = waiting.filter((other) => other !== entry);
      task();
    }, LONGEST_WAIT),
  };
  waiting.push(entry);
  // Later, because a navigation of the same moment starts its transition only then.
  setTimeout(runWaiting, 0);
  return {
    cancel() {
      clearTimeout(entry.timer);
      waiting = waiting.filter((other) => other !== entry);
    },
  };
}

/** The `screenListeners` of every stack navigator. */
export const transitionListeners = {
  transitionStart() {
    running += 1;
  },
  transitionEnd() {
    running = Math.max(0, running - 1);
    if (running === 0) setTimeout(runWaiting, 0);
  },
};
