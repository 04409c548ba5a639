/** Milliseconds in front of the app: the app's timers rest while Android shows a question. */
const LONGEST = 5000;

let last: Promise<unknown> = Promise.resolve();

/**
 * Puts a question of the system when the one before has been answered. Of two at the same time, Android
 * answers neither. Pages in web views ask by themselves, and can still take another one's answer away.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  const hasEnded = () =>
    new Promise<void>((resolve) => {
      const timer = setTimeout(resolve, LONGEST);
      const end = () => {
        clearTimeout(timer);
        resolve();
      };
      answer.then(end, end);
    });
  last = last.then(hasEnded);
  return answer;
}
