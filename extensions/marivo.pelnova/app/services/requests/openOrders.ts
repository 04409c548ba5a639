import { getAccessToken } from '~/extensions/marivo.auth/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ANSWER_TIMEOUT } from './callBackend';
import type { Failure } from './Failure';
import { forgetOrderList, type OrderList } from './orderLists';

/** Milliseconds: what the backend hasn't done so long after the app stopped waiting, it won't do. */
export const LONGEST_WORK = 60_000;

/** What is known of an order that has been sent. */
export interface SentOrder<Answer> {
  /** Names what is ordered: the same once more only asks what became of the first. */
  key: string;
  /**
   * Loads what the order touches, and gives what shows there of it, as the backend would have
   * answered; nothing when nothing shows, null when it wouldn't show either way. Rejects when the
   * backend doesn't tell.
   */
  find(): Promise<Answer | undefined | null>;
  /** Its answer has come, and `find` gives it without the network. */
  isAnswered?: boolean;
  /**
   * Called when it turns out later what became of an unknown order, which is nothing without an
   * answer. The member may be anywhere by then.
   */
  onLate?(answer: Answer | undefined): void;
  /** Of what can be ordered again: where the backend shows it. */
  list?: OrderList;
}

export interface OpenOrder extends SentOrder<unknown> {
  /** Why it is open; nothing while its answer may still come. */
  reply?: { verdict: 'failed' | 'unknown'; failure: Failure };
  /** Until then the backend may be working on it; milliseconds since 1970. */
  until: number;
  /** Whose order it is. */
  token: string;
  /** For how many presses the member waits: whoever asks for them tells them. */
  waiting: number;
  look?: Promise<void>;
  /** Resolves when it is no longer open: of several looks any may have the answer. */
  closed: Promise<void>;
  onClose(): void;
  /** Orders that went out later and may show in the same list. */
  others: number;
  /** What a look has found. */
  answer?: unknown;
  /** A look has told that it wouldn't show either way, so only its time can end it. */
  isHidden?: boolean;
  stopWatching?(): void;
}

/** Orders of which nobody knows yet what became, by their keys. */
const openOrders = new Map<string, OpenOrder>();
/** Names of those of which nobody ever knew, in this run of the app. */
export const unanswered = new Set<string>();

const getToken = () => getAccessToken(getStore()?.getState() ?? {}) ?? '';

/** Tells the orders of two members apart. */
export const getName = ({ key, token = getToken() }: { key: string; token?: string }) =>
  `${token} ${key}`;

/** Whether it belongs to the member who is logged in now. */
export const isOwn = ({ token }: OpenOrder) => token === getToken();

export const isOpen = (order: OpenOrder) => openOrders.get(order.key) === order;

/** Whether nobody knows yet what became of the order. */
export const isOrderOpen = (key: string) => openOrders.has(key);

/** Whether there is any such order: whoever restarts the app now forgets it. */
export const hasOpenOrders = () => openOrders.size > 0;

/** The member's own. */
export function findOpenOrder(key: string) {
  const order = openOrders.get(key);
  return order && isOwn(order) ? order : undefined;
}

/** The open orders that show there. */
export const getAwaited = (shown?: OrderList) =>
  [...openOrders.values()].filter(({ list }) => list && list.name === shown?.name);

/** A clock that was set back must not keep an order open for longer than any work takes. */
export function getUntil(order: OpenOrder) {
  order.until = Math.min(order.until, Date.now() + ANSWER_TIMEOUT + LONGEST_WORK);
  return order.until;
}

export function openOrder<Answer>(sent: SentOrder<Answer>, until: number): OpenOrder {
  let onClose = () => {};
  const closed = new Promise<void>((resolve) => {
    onClose = resolve;
  });
  const order = {
    ...(sent as SentOrder<unknown>),
    until,
    token: getToken(),
    waiting: 0,
    others: 0,
    closed,
    onClose,
  };
  openOrders.get(order.key)?.stopWatching?.();
  openOrders.set(order.key, order);
  return order;
}

export function closeOrder(order: OpenOrder) {
  order.stopWatching?.();
  if (order.list) forgetOrderList(order.list);
  if (isOpen(order)) openOrders.delete(order.key);
  order.onClose();
}

/** In place of a later try that has not left the phone. */
export const reopenOrder = (order: OpenOrder) => openOrders.set(order.key, order);
