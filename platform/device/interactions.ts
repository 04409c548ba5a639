const LONGEST_WAIT = 1000;

interface Task {
  run(): void;
  timer: ReturnType<typeof setTimeout>;
}

let waiting: Task[] = [];
/** Start times of the transitions under way, by the key of the moving screen. */
const transitions = new Map<string | undefined, number>();

/** A screen that is left while it still moves in never reports its end. */
function isMoving() {
  for (const [screen, start] of transitions) {
    if (performance.now() - start >= LONGEST_WAIT) transitions.delete(screen);
  }
  return transitions.size > 0;
}

function runWaiting() {
  if (isMoving()) return;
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
  const remove = () => {
    waiting = waiting.filter((other) => other !== entry);
  };
  const runLate = () => {
    remove();
    task();
  };
  const entry: Task = { run: task, timer: setTimeout(runLate, LONGEST_WAIT) };
  waiting.push(entry);
  // Later, because a navigation of the same moment starts its transition only then.
  setTimeout(runWaiting, 0);
  return {
    cancel() {
      clearTimeout(entry.timer);
      remove();
    },
  };
}

interface TransitionEvent {
  target?: string;
}

/** The `screenListeners` of every stack navigator. */
export const transitionListeners = {
  transitionStart({ target }: TransitionEvent) {
    transitions.set(target, performance.now());
  },
  transitionEnd({ target }: TransitionEvent) {
    transitions.delete(target);
    setTimeout(runWaiting, 0);
  },
};
