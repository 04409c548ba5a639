/*
 * Sends redemption, activation and sweepstake orders to a fake backend and checks what the member
 * is told, which points the store holds and how often an order goes out. Both tests replace the
 * global fetch, tell orders from loads by the HTTP method and silence Alert with a spy. The timer
 * after the last dispatch leaves room for loads that go on once the dispatch has resolved.
 */
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { answer } from '~/platform/http/testing/answer';
import { Alert } from '~/platform/kit';
import { registerResources } from '../registerResources';
import { getPoints } from '../state/selectors';
import { participate } from '../sweepstakes/participate';
import { createAppStore } from '../testing/createAppStore';
import { activateReward } from './details/activateReward';
import { setRewardActivation } from './details/setRewardActivation';
import { redeemReward } from './redemption/redeemReward';

const REWARD = { id: '7', name: 'Kipferl' };
const onSeen = () => undefined;

test.each<[string, AppAction]>([
  ['redemption', redeemReward({ reward: REWARD, way: 'inShop' }, onSeen)],
  ['activation', activateReward(REWARD, { codes: onSeen, message: onSeen })],
  ['activation by the button of a card', setRewardActivation(REWARD, true)],
  ['entry for a sweepstake', participate(REWARD, onSeen)],
])('after a refused %s the member sees what they have now', async (_name, order) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(onSeen);
  globalThis.fetch = jest.fn(async (url: string, { method = 'GET' } = {}) => {
    // Orders are refused while loads still succeed, so the 20 points expected below come from a
    // GET answer and show that the refusal was followed by a load.
    if (method !== 'GET') return answer({ success: false, code: 'NOT_ENOUGH_POINTS' }, 400);
    return answer(url.includes('/bounties-list/') ? { in_shop: [REWARD] } : { points: 20 });
  }) as never;
  const store = createAppStore({ appSettings: { client: '7' }, token: 'a' });
  registerResources();
  await store.dispatch(order as never);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(getPoints(store.getState())).toBe(20);
  alert.mockRestore();
});

const ACTIVE = { ...REWARD, is_activated: true };

test.each<[string, object[], () => AppAction]>([
  [
    'redemption of a reward that has left the list',
    [],
    () => redeemReward({ reward: REWARD, way: 'inShop' }, onSeen),
  ],
  ['second activation', [ACTIVE], () => activateReward(ACTIVE, { codes: onSeen, message: onSeen })],
])(
  'a %s over which the backend breaks down may be booked, and is not sent again at once',
  async (_name, left, order) => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(onSeen);
    const sent = jest.fn();
    globalThis.fetch = jest.fn(async (url: string, { method = 'GET' } = {}) => {
      if (method !== 'GET') {
        sent();
        return answer({ detail: 'Server error' }, 500);
      }
      // The list depends on whether an order has gone out: before it the reward stands there with
      // 0 redemptions, afterwards `left` applies, which is empty for the redemption and holds the
      // activated reward for the activation.
      const rewards = sent.mock.calls.length > 0 ? left : [{ ...REWARD, redeem_count: 0 }];
      return answer(url.includes('/bounties-list/') ? { in_shop: rewards } : { points: 20 });
    }) as never;
    const store = createAppStore({ appSettings: { client: '7' }, token: 'b' });
    registerResources();
    // Each press builds a new action, as a second tap would. Two presses must end in two alerts
    // but a single request.
    for (let press = 0; press < 2; press += 1) await store.dispatch(order() as never);
    await new Promise((resolve) => setTimeout(resolve, 700));
    const told = alert.mock.calls.map(([title]) => title);
    expect(told).toEqual(Array(2).fill(expect.stringContaining('unknownOrder')));
    expect(sent).toHaveBeenCalledTimes(1);
    alert.mockRestore();
  },
);
