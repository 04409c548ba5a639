/*
 * Checks which state of a list an order is compared with, and when a grown list proves that an
 * order arrived. The loads are kept by list name outside the component, so they outlive an
 * unmounted screen, and opening the screen or ending an order decides which one counts.
 */
import { renderHook } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { findNewEntry, useOrderList } from './orderLists';
import { placeOrder } from './placeOrder';

test('an order compares with the list as it stood when its screen opened, or after the last order', async () => {
  const store = createAppStore();
  let backend = 1;
  const list = { name: 'votes', load: async () => backend };
  const open = () => renderHook(() => useOrderList(list), { wrapper: withStore(store) }).unmount;
  const send = jest.fn(async (_before?: number) => ({ verdict: 'done', answer: {} }) as const);
  const order = () => placeOrder({ key: 'vote', list, send, find: async () => undefined });

  // Opens the screen and leaves it at once; the load of 1 stays until the next opening replaces
  // it.
  open()();
  // Something came from the member's other phone.
  backend = 2;
  open();
  // The press doesn't wait for another load.
  backend = 3;
  await order();
  await order();
  // The first order gets the 2 loaded at the second opening. Its end drops that load, so the next
  // order loads afresh and gets 3.
  expect(send.mock.calls).toEqual([[2], [3]]);
});

test("an order is in the list when that has grown by more than the other orders' entries", async () => {
  const dispatch = createAppStore().dispatch as AppDispatch;
  const list = { name: 'receipts', load: async () => ['old', 'new'] };
  expect(await dispatch(findNewEntry(list, ['old'], 0))).toEqual({});
  // Two entries are not more than one old entry plus one from another order, so the new one may
  // belong to that.
  expect(await dispatch(findNewEntry(list, ['old'], 1))).toBeUndefined();
});
