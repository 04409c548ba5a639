import { inTime } from '~/platform/device/in-time';
import { onReconnect } from '~/platform/device/network';
import {
  closeOrder,
  findOpenOrder,
  getName,
  getUntil,
  isOpen,
  isOwn,
  LONGEST_WORK,
  type OpenOrder,
  openOrder,
  type SentOrder,
  unanswered,
} from './openOrders';
import { hasNetwork } from './sendOrder';

/** Milliseconds until the backend is asked again. Each pause is longer than the one before. */
const FIRST_PAUSE = 5000;
const GROWTH = 1.5;
/** Milliseconds without any answer after which only the member's next try asks again. */
const LONGEST_WATCH = 600_000;
/** Milliseconds for one look: the member waits. */
export const LONGEST_LOOK = 10_000;

/** Asks the backend what shows of the order, and closes it when that is the last word. */
async function findOut(order: OpenOrder) {
  const begun = Date.now();
  const found = await order.find();
  order.isHidden = found === null;
  if (order.isHidden && order.reply?.verdict === 'failed') {
    // The backend may have carried it out before it broke down.
    order.reply = { ...order.reply, verdict: 'unknown' };
    order.until += LONGEST_WORK;
  }
  const answer = found ?? undefined;
  const isLastWord = begun >= getUntil(order);
  if (!isOpen(order) || (answer === undefined && !isLastWord)) return;
  closeOrder(order);
  if (!isOwn(order)) return;
  order.answer = answer;
  if (answer !== undefined) unanswered.delete(getName(order));
  if (order.waiting === 0) order.onLate?.(answer);
}

/** Nobody waits long for a look, which counts all the same when it ends later. */
export function lookForOrder(order: OpenOrder) {
  order.look ??= inTime(findOut(order), LONGEST_LOOK).finally(() => {
    order.look = undefined;
  });
  return order.look;
}

/** Asks again until the backend tells, also as soon as the network is back. */
export function watchOrder(order: OpenOrder, firstPause = FIRST_PAUSE) {
  order.stopWatching?.();
  const end = Math.max(order.until, Date.now()) + LONGEST_WATCH;
  let pause = firstPause;
  let timer: ReturnType<typeof setTimeout>;

  const lookAgain = async () => {
    if (!isOwn(order)) closeOrder(order);
    if (!isOpen(order)) return;
    try {
      if (order.isAnswered || (await hasNetwork())) await lookForOrder(order);
    } catch {
      console.debug('What became of an order is asked again later');
    }
    if (!isOpen(order)) return;
    if (Date.now() > end) order.stopWatching?.();
    else waitAndLook();
  };
  const waitAndLook = () => {
    clearTimeout(timer);
    const rest = order.isHidden ? getUntil(order) - Date.now() : 0;
    timer = setTimeout(lookAgain, Math.max(pause, rest));
    // A network that comes and goes asks often, and a timer takes no more than 24 days.
    pause = Math.min(Math.max(pause, FIRST_PAUSE) * GROWTH, LONGEST_WATCH);
  };

  const network = onReconnect(lookAgain);
  order.stopWatching = () => {
    clearTimeout(timer);
    network.remove();
  };
  waitAndLook();
}

/** Finds out now what became of an order that was sent earlier, perhaps before the app ended. */
export function resumeOrder<Answer>(order: SentOrder<Answer>, until: number) {
  let sent = findOpenOrder(order.key);
  if (!sent) {
    sent = openOrder(order, until);
    sent.reply = { verdict: 'unknown', failure: {} };
  }
  if (sent.reply) watchOrder(sent, 0);
}
