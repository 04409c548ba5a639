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
 * it stood `before`, or an earlier order would pass for this one:
 *
 *     list: submissions,                                // its screen: useOrderList(submissions)
 *     find: async (before, others) => {
 *       const now = await dispatch(submissions.load);
 *       return before && now.length > before.length + others ? {} : undefined;
 *     },
 *
 * Only a load counts that began after the member opened the screen and after the last order on the
 * list ended. `useOrderList` begins it while they read; else it comes before the order goes out. If
 * it fails, what costs points stays here, and of all else only its own answer says "done".
 */
import { getAccessToken } from '~/extensions/marivo.auth/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { onReconnect } from '~/platform/device/network';
import { ANSWER_TIMEOUT } from './callBackend';
import type { Failure } from './Failure';
import { forgetOrderList, getOrderList, type OrderList } from './orderLists';
import { hasNetwork, notSent, type Reply } from './sendOrder';

/** Milliseconds: what the backend hasn't done so long after the app stopped waiting, it won't do. */
export const LONGEST_WORK = 60_000;
/** Milliseconds until the backend is asked again. Each pause is longer than the one before. */
const FIRST_PAUSE = 5000;
const GROWTH = 1.5;
/** Milliseconds without any answer after which only the member's next try asks again. */
const LONGEST_WATCH = 600_000;
/** Milliseconds for one look: the member waits. */
const LONGEST_LOOK = 10_000;

/** What is known of an order that has been sent. */
export interface SentOrder<Answer> {
  /** Names what is ordered: the same once more only asks what became of the first. */
  key: string;
  /**
   * Loads what the order touches, and gives what shows there of it, as the backend would have
   * answered; nothing when nothing shows. Rejects when the backend doesn't tell.
   */
  find(): Promise<Answer | undefined>;
  /**
   * Called when it turns out later what became of an unknown order, which is nothing without an
   * answer. The member may be anywhere by then.
   */
  onLate?(answer: Answer | undefined): void;
  /** Of what can be ordered again: where the backend shows it. */
  list?: OrderList;
}

export interface Order<Answer, List = unknown> extends Omit<SentOrder<Answer>, 'find' | 'list'> {
  /** The backend counts it once, however often it comes: the next try may go out at any time. */
  isCountedOnce?: boolean;
  list?: OrderList<List>;
  /** Doesn't go out as long as nobody knows how the list stands. Its key names all that `find` looks for. */
  costsPoints?: boolean;
  /** With `sendOrder` or `dispatchOrder`. */
  send(before?: List): Promise<Reply<Answer>>;
  /**
   * As for a sent order; `before` is missing when nobody knows how the list stood. So many `others`
   * may have come into the list since.
   */
  find(before: List | undefined, others: number): Promise<Answer | undefined>;
}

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

interface OpenOrder extends SentOrder<unknown> {
  /** Why it is open; nothing while its answer may still come. */
  reply?: { verdict: 'failed' | 'unknown'; failure: Failure };
  /** Until then the backend may be working on it; milliseconds since 1970. */
  until: number;
  /** Whose order it is. */
  token: string;
  /** For how many presses the member waits: whoever asks for them tells them. */
  waiting: number;
  look?: Promise<void>;
  /** Orders that went out later and may show in the same list. */
  others: number;
  /** What a look has found. */
  answer?: unknown;
  stopWatching?(): void;
}

/** Orders of which nobody knows yet what became, by their keys. */
const openOrders = new Map<string, OpenOrder>();
/** Keys of those of which nobody ever knew, in this run of the app. */
const unanswered = new Set<string>();

const getToken = () => getAccessToken(getStore()?.getState() ?? {}) ?? '';
const isOpen = (order: OpenOrder) => openOrders.get(order.key) === order;

const getName = ({ token, key }: OpenOrder) => `${token} ${key}`;

/** A clock that was set back must not keep an order open for longer than any work takes. */
function getUntil(order: OpenOrder) {
  order.until = Math.min(order.until, Date.now() + ANSWER_TIMEOUT + LONGEST_WORK);
  return order.until;
}

function open<Answer>(sent: SentOrder<Answer>, until: number): OpenOrder {
  const order = {
    ...(sent as SentOrder<unknown>),
    until,
    token: getToken(),
    waiting: 0,
    others: 0,
  };
  openOrders.get(order.key)?.stopWatching?.();
  openOrders.set(order.key, order);
  return order;
}

function close(order: OpenOrder) {
  order.stopWatching?.();
  if (order.list) forgetOrderList(order.list);
  if (isOpen(order)) openOrders.delete(order.key);
}

function inTime<Result>(work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), LONGEST_LOOK);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

/** Asks the backend what shows of the order, and closes it when that is the last word. */
async function findOut(order: OpenOrder) {
  const isLastWord = Date.now() >= getUntil(order);
  const answer = await order.find();
  if (!isOpen(order) || (answer === undefined && !isLastWord)) return;
  close(order);
  if (getToken() !== order.token) return;
  order.answer = answer;
  if (answer !== undefined) unanswered.delete(getName(order));
  if (order.waiting === 0) order.onLate?.(answer);
}

/** Nobody waits long for a look, which counts all the same when it ends later. */
function look(order: OpenOrder) {
  order.look ??= inTime(findOut(order)).finally(() => {
    order.look = undefined;
  });
  return order.look;
}

async function askForMember<Answer>(
  order: OpenOrder,
  isCountedOnce?: boolean,
): Promise<Placed<Answer>> {
  const { reply } = order;
  if (reply) {
    order.waiting += 1;
    await look(order).catch(() => {
      console.debug('The backend does not tell what became of an order');
    });
    order.waiting -= 1;
    if (order.answer !== undefined) return { verdict: 'done', answer: order.answer as Answer };
    if (reply.verdict === 'failed') return { verdict: 'failed', failure: reply.failure };
  }
  const wait = isCountedOnce ? 0 : Math.max(getUntil(order) - Date.now(), 0);
  return { verdict: 'unknown', wait };
}

/** Asks again until the backend tells, also as soon as the network is back. */
function watch(order: OpenOrder, firstPause = FIRST_PAUSE) {
  order.stopWatching?.();
  const end = Math.max(order.until, Date.now()) + LONGEST_WATCH;
  let pause = firstPause;
  let timer: ReturnType<typeof setTimeout>;

  const lookAgain = async () => {
    if (getToken() !== order.token) close(order);
    if (!isOpen(order)) return;
    try {
      if (await hasNetwork()) await look(order);
    } catch {
      console.debug('What became of an order is asked again later');
    }
    if (!isOpen(order)) return;
    if (Date.now() > end) order.stopWatching?.();
    else waitAndLook();
  };
  const waitAndLook = () => {
    clearTimeout(timer);
    timer = setTimeout(lookAgain, pause);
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

/** The open orders that show there. */
const getAwaited = (shown?: OrderList) =>
  [...openOrders.values()].filter(({ list }) => list && list.name === shown?.name);

/** How the list stands without the order; nothing when nobody can say. */
async function lookBefore<List>(list: OrderList<List>): Promise<List | undefined> {
  try {
    const dispatch = getStore()?.dispatch as AppDispatch;
    if (await hasNetwork()) return await inTime(dispatch(getOrderList(list)));
  } catch {
    console.debug('Nobody knows what was ordered before');
  }
  return undefined;
}

/**
 * Sends what must not happen twice: an order for points, vouchers, stamps, votes. Whatever gets no
 * clear answer is looked for in the backend, now and, if need be, later. Never rejects.
 */
export async function placeOrder<Answer, List = unknown>(
  order: Order<Answer, List>,
): Promise<Placed<Answer>> {
  const { key, isCountedOnce, onLate, list, costsPoints } = order;
  const earlier = openOrders.get(key);
  if (earlier?.token === getToken()) {
    const placed = await askForMember<Answer>(earlier);
    if (placed.verdict === 'done' || (isOpen(earlier) && !isCountedOnce)) return placed;
  }
  const isRetry = earlier?.reply !== undefined && isOpen(earlier) && earlier.token === getToken();
  let before: List | undefined;
  const find = () => order.find(before, sent.others);
  const sent: OpenOrder = open({ key, find, onLate }, Number.POSITIVE_INFINITY);
  // Another order that is still open may show at any time; what costs points is told apart by its key.
  if (list && (costsPoints || getAwaited(list).length === 0)) before = await lookBefore(list);
  /** Nothing has left the phone: what became of the first is still to be found out. */
  const withdraw = () => {
    close(sent);
    if (!isRetry) return;
    openOrders.set(key, earlier);
    watch(earlier);
  };
  if (getToken() !== sent.token || (costsPoints && before === undefined)) {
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
    else close(sent);
    const isRepeat = unanswered.has(getName(sent));
    if (reply.verdict !== 'notSent') unanswered.delete(getName(sent));
    return reply.verdict === 'refused' ? { ...reply, isRepeat } : (reply as Placed<Answer>);
  }
  sent.reply = { verdict: reply.verdict, failure: reply.failure };
  sent.until = Date.now() + (reply.verdict === 'unknown' ? LONGEST_WORK : 0);
  const placed = await askForMember<Answer>(sent, isCountedOnce);
  if (placed.verdict === 'unknown') unanswered.add(getName(sent));
  if (isOpen(sent)) watch(sent);
  return placed;
}

/** Whether nobody knows yet what became of the order. */
export const isOrderOpen = (key: string) => openOrders.has(key);

/** Finds out now what became of an order that was sent earlier, perhaps before the app ended. */
export function resumeOrder<Answer>(order: SentOrder<Answer>, until: number) {
  let sent = openOrders.get(order.key);
  if (sent?.token !== getToken()) {
    sent = open(order, until);
    sent.reply = { verdict: 'unknown', failure: {} };
  }
  if (sent.reply) watch(sent, 0);
}
