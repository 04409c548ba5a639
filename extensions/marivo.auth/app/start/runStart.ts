import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { endOfflineMode } from './endOfflineMode';
import { finishAppStart } from './finishAppStart';
import { limitStart } from './limitStart';
import { repeatFailedLoads } from './repeatFailedLoads';
import { settleStart } from './startState';
import { doStartWork } from './startWork';

/** Loads what a start needs, against a time limit; then lets navigation open the app. */
export async function runStart(dispatch: AppDispatch, getState: () => object) {
  const work = doStartWork(dispatch, getState).then(
    async () => (await settleStart(false)) || endOfflineMode(dispatch, getState),
  );
  await Promise.race([work, limitStart(dispatch, getState)]);
  await finishAppStart(dispatch, getState);
  repeatFailedLoads(dispatch, getState);
}
