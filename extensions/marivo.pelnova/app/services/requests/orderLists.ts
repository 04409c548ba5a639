import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { useWhileInFront } from '../useWhileInFront';

/** Where the backend shows orders that can be placed again: how it stood tells a new one from old ones. */
export interface OrderList<List = unknown> {
  /** Lists of the same name are the same. */
  name: string;
  /** An action that gives the list as the backend has it now. */
  load(dispatch: AppDispatch, getState: () => object): Promise<List>;
  /** What is known of the list while it doesn't load. Without this, what costs points waits for it. */
  getLast?(state: object): List;
}

/**
 * Loads that count, by the names of their lists: they began after the member opened the screen, and
 * after the last order ended that shows there.
 */
const loads = new Map<string, Promise<unknown>>();

/** Loads the list, for the next order too. */
export const loadOrderList =
  <List>({ name, load }: OrderList<List>) =>
  (dispatch: AppDispatch): Promise<List> => {
    const begun = dispatch(load);
    loads.set(name, begun);
    begun.catch(() => {
      if (loads.get(name) === begun) loads.delete(name);
    });
    return begun;
  };

/** What the load that counts has brought, or will; it begins now where there is none. */
export const getOrderList =
  <List>(list: OrderList<List>) =>
  (dispatch: AppDispatch): Promise<List> =>
    (loads.get(list.name) as Promise<List> | undefined) ?? dispatch(loadOrderList(list));

/** For an order's `find`: an answer when the list has grown by more than the `others`. */
export const findNewEntry =
  <Entry>(list: OrderList<Entry[]>, before: Entry[] | undefined, others: number) =>
  async (dispatch: AppDispatch): Promise<object | undefined> => {
    const now = await dispatch(list.load);
    return before && now.length > before.length + others ? {} : undefined;
  };

/** An order has ended, and the list is no longer as it was. */
export const forgetOrderList = ({ name }: OrderList) => loads.delete(name);

/** For each screen from which the member places such orders: the list loads while they read. */
export function useOrderList(list?: OrderList) {
  const dispatch = useAppDispatch();
  useWhileInFront(() => {
    // A failure is told when the member orders.
    if (list) dispatch(loadOrderList(list)).catch(() => undefined);
  }, [list?.name]);
}
