/**
 * For every request that books something and must not do so twice.
 *
 *   const placed = await placeOrder<Outcome>({
 *     key: `vote ${pollId}`,
 *     send: () => sendOrder(path, { body }, isSuccess), // or dispatchOrder(() => dispatch(create(...)))
 *     find: async () => ...,                            // looks in the backend whether it's there
 *     onLate: (answer) => answer && showSuccess(answer),
 *   });
 *
 * The verdict says what to tell. "done": the success, also when only `find` knows of it. "refused":
 * what the backend said, or `showArrived` when that is "already done" and `isRepeat`. "notSent" and
 * "failed": the texts of a failed request. "unknown": `showUnknown(placed.wait)`.
 *
 * What can be ordered again names the `list` that shows it. `find` then compares that list with how
 * it stood before, or an earlier order would pass for this one:
 *
 *     list: submissions,                                // its screen: useOrderList(submissions)
 *     find: (before, others) => dispatch(findNewEntry(submissions, before, others)),
 *
 * Only a load counts that began after the member opened the screen and after the last order on the
 * list ended. `useOrderList` begins it while they read; else it comes before the order goes out. If
 * it fails, the list's `getLast` serves. Without one, what costs points stays here, and of all else
 * only its own answer says "done".
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { inTime } from '~/platform/device/in-time';
import { ANSWER_TIMEOUT } from './callBackend';
import type { Failure } from './Failure';
import {
  closeOrder,
  findOpenOrder,
  getAwaited,
  getName,
  getUntil,
  isOpen,
  isOwn,
  LONGEST_WORK,
  type OpenOrder,
  openOrder,
  reopenOrder,
  type SentOrder,
  unanswered,
} from './openOrders';
import { getOrderList, type OrderList } from './orderLists';
import { hasNetwork, notSent, type Reply } from './sendOrder';
import { LONGEST_LOOK, lookForOrder, watchOrder } from './watchOrder';

interface Listed<List> {
  list: OrderList<List>;
  /** Doesn't go out as long as nobody knows how the list stands. Its key names all that `find` looks for. */
  costsPoints?: boolean;
}

interface Unlisted {
  list?: undefined;
  costsPoints?: false;
}

interface Sending<Answer, List> extends Omit<SentOrder<Answer>, 'find' | 'list'> {
  /** The backend counts it once, however often it comes: the next try may go out at any time. */
  isCountedOnce?: boolean;
  /** With `sendOrder` or `dispatchOrder`. */
  send(before?: List): Promise<Reply<Answer>>;
  /**
   * As for a sent order; `before` is missing when nobody knows how the list stood. So many `others`
   * may have come into the list since.
   */
  find(before: List | undefined, others: number): Promise<Answer | undefined | null>;
}

export type Order<Answer, List = unknown> = Sending<Answer, List> & (Listed<List> | Unlisted);

/** What became of an order. Only "unknown" stays open, and is told with `showUnknown`. */
export type Placed<Answer> =
  | Extract<Reply<Answer>, { verdict: 'done' }>
  /** After an earlier try that nobody has answered, "already done" may speak of that one. */
  | (Extract<Reply<Answer>, { verdict: 'refused' }> & { isRepeat: boolean })
  | { verdict: 'notSent' | 'failed'; failure: Failure }
  /** The next try is possible in so many milliseconds, or at any time. */
  | { verdict: 'unknown'; wait: number };

/** Whatever isn't "done". */
export type NotDone<Answer> = Exclude<Placed<Answer>, { verdict: 'done' }>;

async function askForMember<Answer>(
  order: OpenOrder,
  isCountedOnce?: boolean,
): Promise<Placed<Answer>> {
  if (order.reply) {
    order.waiting += 1;
    await Promise.race([lookForOrder(order), order.closed]).catch(() => {
      console.debug('The backend does not tell what became of an order');
    });
    order.waiting -= 1;
    if (order.answer !== undefined) return { verdict: 'done', answer: order.answer as Answer };
    const { verdict, failure } = order.reply;
    if (verdict === 'failed') return { verdict, failure };
  }
  const wait = isCountedOnce ? 0 : Math.max(getUntil(order) - Date.now(), 0);
  return { verdict: 'unknown', wait };
}

/** How the list stands without the order; nothing when nobody can say. */
async function lookBefore<List>(list: OrderList<List>): Promise<List | undefined> {
  const store = getStore();
  if (!store || !(await hasNetwork())) return undefined;
  try {
    return await inTime((store.dispatch as AppDispatch)(getOrderList(list)), LONGEST_LOOK);
  } catch {
    console.debug('The backend does not tell what was ordered before');
    return list.getLast?.(store.getState());
  }
}

async function place<Answer, List>(order: Order<Answer, List>): Promise<Placed<Answer>> {
  const { key, isCountedOnce, onLate, list, costsPoints } = order;
  const earlier = findOpenOrder(key);
  if (earlier) {
    const placed = await askForMember<Answer>(earlier);
    if (placed.verdict === 'done' || (isOpen(earlier) && !isCountedOnce)) return placed;
  }
  const isRetry = earlier?.reply !== undefined && isOpen(earlier) && isOwn(earlier);
  let before: List | undefined;
  const find = () => order.find(before, sent.others);
  const sent: OpenOrder = openOrder({ key, find, onLate }, Number.POSITIVE_INFINITY);
  // Another order that is still open may show at any time; what costs points is told apart by its key.
  if (list && (costsPoints || getAwaited(list).length === 0)) before = await lookBefore(list);
  /** Nothing has left the phone: what became of the first is still to be found out. */
  const withdraw = () => {
    closeOrder(sent);
    if (!isRetry) return;
    reopenOrder(earlier);
    watchOrder(earlier);
  };
  if (!isOwn(sent) || (costsPoints && before === undefined)) {
    withdraw();
    return (await hasNetwork()) ? { verdict: 'failed', failure: {} } : notSent();
  }
  const awaited = getAwaited(list);
  for (const earlierOne of awaited) earlierOne.others += 1;
  sent.list = list;
  sent.until = Date.now() + ANSWER_TIMEOUT + LONGEST_WORK;
  const reply = await order.send(before);
  if (reply.verdict === 'refused' || reply.verdict === 'notSent') {
    for (const earlierOne of awaited) earlierOne.others -= 1;
  }
  if (reply.verdict !== 'failed' && reply.verdict !== 'unknown') {
    if (reply.verdict === 'notSent') withdraw();
    else closeOrder(sent);
    const isRepeat = unanswered.has(getName(sent));
    if (reply.verdict !== 'notSent') unanswered.delete(getName(sent));
    return reply.verdict === 'refused' ? { ...reply, isRepeat } : (reply as Placed<Answer>);
  }
  sent.reply = { verdict: reply.verdict, failure: reply.failure };
  sent.until = Date.now() + (reply.verdict === 'unknown' ? LONGEST_WORK : 0);
  const placed = await askForMember<Answer>(sent, isCountedOnce);
  if (placed.verdict === 'unknown') unanswered.add(getName(sent));
  if (isOpen(sent)) watchOrder(sent);
  return placed;
}

/** What the first press on an order waits for, by the names of the orders. */
const presses = new Map<string, Promise<Placed<unknown>>>();

/**
 * Sends what must not happen twice: an order for points, vouchers, stamps, votes. Whatever gets no
 * clear answer is looked for in the backend, now and, if need be, later. Never rejects.
 *
 * A press in another layer meanwhile gets the same outcome; `isTold` says that the first one tells it.
 */
export async function placeOrder<Answer, List = unknown>(
  order: Order<Answer, List>,
): Promise<Placed<Answer> & { isTold?: boolean }> {
  if (order.isCountedOnce) return place(order);
  const name = getName(order);
  const first = presses.get(name) as Promise<Placed<Answer>> | undefined;
  if (first) return { ...(await first), isTold: true };
  const placed = place(order);
  presses.set(name, placed);
  return placed.finally(() => presses.delete(name));
}
