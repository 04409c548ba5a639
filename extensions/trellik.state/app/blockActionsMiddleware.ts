/*
 * Queues plain actions while blocked and passes them on in order once allowed. The flag and the
 * queue live in the closure of one `blockActionsMiddleware` call.
 */
import type { Action, Middleware } from 'redux';
import { priorities, setPriority } from '~/platform/app-builder';
import { isRequest } from '~/platform/resource-store';

export const BLOCK_ACTIONS = 'BLOCK_ACTIONS';
export const ALLOW_ACTIONS = 'ALLOW_ACTIONS';

/** Holds actions back between `BLOCK_ACTIONS` and `ALLOW_ACTIONS`; requests always pass. */
export function blockActionsMiddleware(): Middleware {
  let isBlocked = false;
  let held: unknown[] = [];

  return setPriority(
    () => (next) => (action) => {
      // Tested first, so that a request is never queued and its caller still gets what `next`
      // returns.
      if (isRequest(action)) return next(action);
      const { type } = action as Action;
      if (type === BLOCK_ACTIONS) {
        isBlocked = true;
        return undefined;
      }
      if (type === ALLOW_ACTIONS) {
        isBlocked = false;
        // The queue is swapped before the release, so that an action held meanwhile lands in the
        // new list.
        const released = held;
        held = [];
        released.forEach(next);
      } else if (isBlocked) {
        held.push(action);
        return undefined;
      }
      return next(action);
    },
    priorities.LAST,
  );
}
