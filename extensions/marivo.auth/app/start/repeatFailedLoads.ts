import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { isBusy, isError, isExpired, isInitialized } from '~/platform/resource-store';
import { ext } from '../const';
import { fetchAppSettings, fetchCustomUserFields } from '../services/loads';
import { pointsAccount } from '../services/pointsAccount';
import type { reducer } from '../state/reducer';
import { isAuthenticated } from '../state/selectors';
import { refreshUser } from './refreshUser';
import { hasSessionAlert } from './startState';
import { loadSettings } from './startWork';

const sliceOf = sliceReader<typeof reducer>(ext());

const REPEAT_DELAY = 10_000;

const hasFailed = (resource: unknown) => isError(resource) || !isInitialized(resource);
/** Texts are also due in a new language; the member's record has none. */
const isMissing = (resource: unknown) => hasFailed(resource) || isExpired(resource);

/**
 * Asks for what is missing or in another language, unless it is under way already. Gives the end of
 * these loads, however they end; nothing when all is there.
 */
export function loadWhatIsMissing(
  dispatch: AppDispatch,
  getState: () => object,
): Promise<unknown> | undefined {
  const state = getState();
  const { appsettings, extensionsettings, customUserFields, auth } = sliceOf(state);
  const member = [auth.user, auth.validateSession, pointsAccount.getCustomerRelationship(state)];
  const parts: [resources: unknown[], load: () => Promise<unknown>][] = [
    [[appsettings], () => dispatch(fetchAppSettings())],
    [[extensionsettings], () => loadSettings(dispatch, getState)],
    [[customUserFields], () => dispatch(fetchCustomUserFields())],
    [
      isAuthenticated(state) ? member.filter(hasFailed) : [],
      () => refreshUser(dispatch, getState, false),
    ],
  ];
  const missing = parts.filter(([resources]) => resources.some(isMissing));
  if (missing.length === 0) return undefined;
  const due = missing.filter(([resources]) => !resources.some(isBusy));
  return Promise.allSettled(due.map(([, load]) => load()));
}

let timer: ReturnType<typeof setTimeout>;

/**
 * After a start or login on which the backend has failed, it is asked again until the app has what its
 * screens wait for. Without a network nothing will come.
 */
export function repeatFailedLoads(dispatch: AppDispatch, getState: () => object) {
  // A login may follow such a start: asking once for both is enough.
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (getIsInternetAvailable(getState()) !== true || hasSessionAlert()) return;
    if (loadWhatIsMissing(dispatch, getState)) repeatFailedLoads(dispatch, getState);
  }, REPEAT_DELAY);
}
