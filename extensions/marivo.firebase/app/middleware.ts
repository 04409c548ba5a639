import type { Middleware } from 'redux';
import { markSessionEnded } from '~/extensions/marivo.auth/app/services/session';
import { LOGOUT } from '~/extensions/marivo.auth/app/state/actionTypes';
import { USER_NOTIFIED } from '~/extensions/marivo.messaging-center/app/state/actions';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { isProduction } from '~/extensions/trellik.application/app/services/isProduction';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { setBadgeCount } from '~/platform/device/notifications';
import { deleteToken } from '~/platform/device/push';
import { os } from '~/platform/device/system';
import { openReceivedLink, openTappedPush } from './services/openPushesAndLinks';
import type { PushAction } from './state/actions';

const clearBadge: Middleware = () => (next) => (action) => {
  if ((action as PushAction).type === USER_NOTIFIED && isProduction() && os() === 'ios') {
    setBadgeCount(0);
  }
  return next(action);
};

/** Seconds that a logout waits for the push service. */
const LONGEST_DELETION = 3;

/**
 * The next member of this phone must not get the old one's pushes. What the push service hasn't done
 * in time is made up for before the next address is asked for.
 */
const logoutMiddleware: Middleware = setPriority(
  () => (next) => (action) => {
    if ((action as PushAction).type !== LOGOUT) return next(action);
    const mark = markSessionEnded().catch(() => console.warn('The logout ends with the app'));
    const deletion = deleteToken().catch(() => console.warn('The push token could not be deleted'));
    return Promise.all([mark, Promise.race([deletion, delay(LONGEST_DELETION)])]).then(() =>
      next(action),
    );
  },
  before(priorities.AUTH),
);

export const middleware = [clearBadge, logoutMiddleware, openTappedPush, openReceivedLink];
