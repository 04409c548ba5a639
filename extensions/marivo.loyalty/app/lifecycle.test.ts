/*
 * Runs the lifecycle against a real store and follows `mayRestart` while a paid reward is opened
 * and closed. The store is created first, and mounting precedes launching because the restart
 * check reads the state through the mounted app.
 */
import { mayRestart } from '~/extensions/trellik.application/app/services/holdRestart';
import { getApp } from '~/extensions/trellik.state/app/getApp';
import { appDidFinishLaunching, appWillMount, appWillUnmount } from './lifecycle';
import { closePaidReward, showPaidReward } from './rewards/vouchers/paidReward';
import { createAppStore } from './testing/createAppStore';

test('the app never restarts by itself over a voucher on show, whose time runs', () => {
  const { dispatch } = createAppStore();
  appWillMount(getApp()!);
  appDidFinishLaunching();
  expect(mayRestart()).toBe(true);
  dispatch(showPaidReward({ reward: { id: '1001', name: 'Kipferl' } }));
  expect(mayRestart()).toBe(false);
  dispatch(closePaidReward());
  expect(mayRestart()).toBe(true);
  appWillUnmount();
});
