import { createApp } from '~/backend/app';
import { CLIENT_ID } from '~/backend/ids';
import { redeemCoupon } from '~/extensions/marivo.loyalty/app/collecting/redeemCoupon';
import { registerResources } from '~/extensions/marivo.loyalty/app/registerResources';
import { activateReward } from '~/extensions/marivo.loyalty/app/rewards/details/activateReward';
import { findReward } from '~/extensions/marivo.loyalty/app/rewards/findReward';
import type { Order } from '~/extensions/marivo.loyalty/app/rewards/redemption/order';
import { redeemReward } from '~/extensions/marivo.loyalty/app/rewards/redemption/redeemReward';
import { fetchBounties } from '~/extensions/marivo.loyalty/app/state/actions';
import { getBounties, getPaidReward } from '~/extensions/marivo.loyalty/app/state/selectors';
import { participate } from '~/extensions/marivo.loyalty/app/sweepstakes/participate';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { de as loyalty } from '~/extensions/marivo.loyalty/app/translations/de';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import i18n from '~/extensions/trellik.i18n/app/translations/de';
import type { AppAction, AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { getModalQueue } from '../../state/selectors';
import { de as pelnova } from '../../translations/de';

/**
 * Every request that books something, in every weather, against the stand-in server and on a
 * simulated clock. Whoever adds an order adds a row.
 */
interface Row {
  name: string;
  /** What the member's press does. */
  press(state: object): AppAction;
  /** Parts of what they read. */
  done: string;
  failed: string;
  /** Without a network; as for a failure when missing. */
  notSent?: string;
  /** The backend shows nothing of it: the member learns no more than that nobody knows. */
  isHidden?: boolean;
  /** The next try goes out at any time. */
  isCountedOnce?: boolean;
}

const NO_NETWORK = 'Keine Internetverbindung';

const reward = (state: object, id: string) => findReward(getBounties(state), id)!;
const onSeen = () => undefined;

const orders: Row[] = [
  {
    name: 'an activation',
    press: (state) => activateReward(reward(state, '1005'), { codes: onSeen, message: onSeen }),
    done: 'wurde erfolgreich aktiviert',
    failed: 'Es ist ein Fehler aufgetreten.',
  },
  {
    name: 'an entry for a sweepstake',
    press: (state) => participate(reward(state, '2001'), onSeen),
    done: 'erfolgreich',
    failed: 'Es ist ein Fehler aufgetreten.',
  },
  {
    name: 'a coupon',
    press: () => redeemCoupon('BROT10', CLIENT_ID),
    done: 'Gratulation',
    failed: 'Unerwarteter Fehler',
    notSent: NO_NETWORK,
    isHidden: true,
    isCountedOnce: true,
  },
];

const redeemed = (state: object, id: string, way: Order['way']) =>
  redeemReward({ reward: reward(state, id), way }, onSeen);
for (const [name, id, way, done, failed] of [
  ['a voucher', '1001', 'inShop', 'Bezahlt: Frühstückskipferl', 'Es ist ein Fehler aufgetreten.'],
  ['a parcel', '1008', 'byPost', 'Dein Brotsackerl ist', 'Es ist ein Fehler aufgetreten'],
  ['a reward', '1001', 'direct', 'wurde erfolgreich eingelöst', 'Es ist ein Fehler aufgetreten.'],
] as const) {
  orders.push({ name, press: (state) => redeemed(state, id, way), done, failed });
}

const UNKNOWN = 'Wir wissen noch nicht, ob das angekommen ist.';

interface Weather {
  name: string;
  /** Carries the order out, or not, and answers it, or not. */
  answer(carryOut: () => Promise<Response>): Promise<Response>;
  /** Seconds after the first press: the second, and the time the network is away. */
  again?: number;
  offline?: [from: number, to: number];
  told(row: Row): string[];
  carriedOut: 0 | 1;
}

const after = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
const lose = async (carryOut: () => Promise<unknown>) => {
  await carryOut();
  await after(1);
  throw new TypeError('Network request failed');
};

const weathers: Weather[] = [
  {
    name: 'in fair weather',
    answer: (carryOut) => carryOut(),
    told: ({ done }) => [done],
    carriedOut: 1,
  },
  {
    name: 'whose answer is lost',
    answer: lose,
    told: ({ done, isHidden }) => [isHidden ? UNKNOWN : done],
    carriedOut: 1,
  },
  {
    name: 'whose answer is lost with the network, for ten seconds',
    answer: lose,
    offline: [0.5, 10],
    again: 5,
    told: ({ done, isHidden, isCountedOnce }) => [
      UNKNOWN,
      isCountedOnce ? NO_NETWORK : UNKNOWN,
      ...(isHidden ? [] : [done]),
    ],
    carriedOut: 1,
  },
  {
    name: 'over which the backend breaks down',
    answer: async () => new Response('{"detail":"Server error"}', { status: 500 }),
    again: 5,
    told: ({ failed }) => [failed, failed],
    carriedOut: 0,
  },
  {
    name: 'without a network',
    answer: lose,
    offline: [0, 10],
    told: ({ failed, notSent = failed }) => [notSent],
    carriedOut: 0,
  },
  {
    name: 'that takes longer than the app waits',
    answer: async (carryOut) => {
      await after(45);
      return carryOut();
    },
    again: 35,
    told: ({ done, isHidden }) => [UNKNOWN, UNKNOWN, ...(isHidden ? [] : [done])],
    carriedOut: 1,
  },
];

const { fetch } = globalThis;
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  globalThis.fetch = fetch;
  device!.set({ online: true });
});

/** The server works in real time between the steps of the simulated clock. */
async function pass(seconds: number) {
  for (let step = 0; step < seconds * 2; step += 1) {
    await jest.advanceTimersByTimeAsync(500);
    for (let turn = 0; turn < 5; turn += 1) await new Promise(setImmediate);
  }
}

async function start({ answer }: Weather) {
  const server = createApp('http://localhost:8787');
  const seen = { told: [] as string[], carriedOut: 0 };
  globalThis.fetch = (async (url: string, options: RequestInit = {}) => {
    const path = url.replace(/^https?:\/\/[^/]+/, '');
    const { signal, ...request } = options;
    const headers = { ...options.headers, Authorization: 'Token demo-anna' };
    const ask = async () => server.request(path, { ...request, headers });
    if ((options.method ?? 'GET') === 'GET') return ask();
    const carryOut = async () => {
      const response = await ask();
      const body = await response.clone().json();
      if (response.ok && body.success !== false) seen.carriedOut += 1;
      return response;
    };
    return new Promise((resolve, reject) => {
      answer(carryOut).then(resolve, reject);
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });
  }) as typeof globalThis.fetch;
  jest.spyOn(Alert, 'alert').mockImplementation((title, message) => {
    seen.told.push(`${title}: ${message}`);
  });

  const { dispatch, getState, subscribe } = createAppStore({
    token: 'demo-anna',
    appSettings: { client: CLIENT_ID },
  });
  const modals = new Set<unknown>();
  subscribe(() => {
    const paid = getPaidReward(getState());
    const queue = getModalQueue(getState()).queue;
    for (const modal of [paid, ...queue].filter((each) => each && !modals.has(each))) {
      modals.add(modal);
      seen.told.push(modal === paid ? `Bezahlt: ${paid?.reward.name}` : 'Gratulation');
    }
  });
  I18n.store({ de: loyalty });
  I18n.store({ de: pelnova });
  I18n.store({ de: i18n });
  registerResources();
  await (dispatch as AppDispatch)(fetchBounties());
  return { seen, press: (row: Row) => void dispatch(row.press(getState()) as never) };
}

const cases = orders.flatMap((row) =>
  weathers.map((weather) => [`${row.name} ${weather.name}`, row, weather] as const),
);

test.each(cases)('%s', async (_name, row, weather) => {
  const { seen, press } = await start(weather);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const events = [
    { at: weather.offline?.[0], happen: () => device!.set({ online: false }) },
    { at: weather.offline?.[1], happen: () => device!.set({ online: true }) },
    { at: 0, happen: () => press(row) },
    { at: weather.again, happen: () => press(row) },
  ].filter(({ at }) => at !== undefined);
  for (const { at, happen } of events) setTimeout(happen, at! * 1000);
  await pass(120);
  expect(seen.told).toEqual(weather.told(row).map((text) => expect.stringContaining(text)));
  expect(seen.carriedOut).toBe(weather.carriedOut);
});
