import type { Store } from 'redux';
import { setRestartTime } from '../state/actions';
import { getRestartTime } from '../state/selectors';

/** Milliseconds from the wish to restart to the next start. */
const LONGEST_RESTART = 30_000;

let isLaunchRead = false;

/** Call it when the app has dealt with the push or link that started it. */
export const noteLaunchRead = () => {
  isLaunchRead = true;
};

/** Phones tell the next run once more what started this one. */
export function noteRestart({ dispatch }: Pick<Store, 'dispatch'>) {
  if (isLaunchRead) dispatch(setRestartTime(Date.now()));
}

/** Whether what started the app has been dealt with before it restarted itself. */
export function takeRestart({ dispatch, getState }: Store): boolean {
  const time = getRestartTime(getState());
  if (time) dispatch(setRestartTime(0));
  isLaunchRead = Math.abs(Date.now() - time) < LONGEST_RESTART;
  return isLaunchRead;
}
