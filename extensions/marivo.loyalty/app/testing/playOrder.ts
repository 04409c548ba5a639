import { getModalQueue } from '~/extensions/marivo.pelnova/app/state/selectors';
import { de as pelnova } from '~/extensions/marivo.pelnova/app/translations/de';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import i18n from '~/extensions/trellik.i18n/app/translations/de';
import type { AppAction, AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { registerResources } from '../registerResources';
import { fetchBounties, fetchCustomerRelationship } from '../state/actions';
import { getPaidReward } from '../state/selectors';
import { de as loyalty } from '../translations/de';
import { createAppStore, type Situation } from './createAppStore';
import type { Weather } from './weathers';

/** A request that books something, and parts of what the member reads. */
export interface Row {
  name: string;
  /** What the screen loads when it opens. */
  open?(): AppAction;
  /** What the member's press does. */
  press(state: object): AppAction;
  done: string;
  failed: string;
  /** Without a network; as for a failure when missing. */
  notSent?: string;
  /** Of a success that turns out later; `done` unless it differs. */
  late?: string;
  /** What turns out later is in view, without a word. */
  isQuiet?: boolean;
  /** The backend shows nothing of it: the member learns no more than that nobody knows. */
  isHidden?: boolean;
  /** Taken with any readable answer, which may have a code of its own. */
  mayHaveCode?: boolean;
  /** Has two minutes for its answer, as pictures need them. */
  isUpload?: boolean;
  /** The next try goes out at any time. */
  isCountedOnce?: boolean;
  /**
   * The member can order the same again, for nothing or for points. "listed": it costs points, too,
   * and stays on the phone as long as its list doesn't load.
   */
  repeats?: 'free' | 'paid' | 'listed';
}

type Server = (path: string, options: RequestInit) => Response | Promise<Response>;

/** The server works in real time between the steps of the simulated clock. */
async function pass(seconds: number) {
  for (let step = 0; step < seconds * 2; step += 1) {
    await jest.advanceTimersByTimeAsync(500);
    for (let turn = 0; turn < 5; turn += 1) await new Promise(setImmediate);
  }
}

/** Sends writes through the weather, and counts what the server has carried out. */
function connect(server: Server, { answer, load = (ask) => ask() }: Weather, start: () => number) {
  const counter = { carriedOut: 0 };
  let orders = 0;
  globalThis.fetch = (async (url: string, { signal, ...options }: RequestInit = {}) => {
    const path = url.replace(/^https?:\/\/[^/]+/, '');
    const headers = { ...options.headers, Authorization: 'Token demo-anna' };
    const ask = async () => server(path, { ...options, headers });
    if ((options.method ?? 'GET') === 'GET') return load(ask, (Date.now() - start()) / 1000);
    const carryOut = async () => {
      const response = await ask();
      const body = response.status === 204 ? {} : await response.clone().json();
      if (response.ok && body.success !== false) counter.carriedOut += 1;
      return response;
    };
    orders += 1;
    const order = orders;
    return new Promise((resolve, reject) => {
      answer(carryOut, order).then(resolve, reject);
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });
  }) as typeof globalThis.fetch;
  return counter;
}

/** Lets Anna place an order, perhaps twice, and gives what she reads and how often it was booked. */
export async function playOrder(
  row: Row,
  weather: Weather,
  server: Server,
  situation: Situation = {},
) {
  let start = Number.POSITIVE_INFINITY;
  const counter = connect(server, weather, () => start);
  const told: string[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((title, message = '') => {
    told.push(`${title}: ${message}`);
  });
  const { dispatch, getState, subscribe } = createAppStore({ token: 'demo-anna', ...situation });
  const modals = new Set<unknown>();
  subscribe(() => {
    const paid = getPaidReward(getState());
    const { queue } = getModalQueue(getState());
    for (const modal of [paid, ...queue].filter((each) => each && !modals.has(each))) {
      modals.add(modal);
      told.push(modal === paid ? `Bezahlt: ${paid?.reward.name}` : 'Gratulation');
    }
  });
  for (const de of [loyalty, pelnova, i18n]) I18n.store({ de });
  registerResources();
  const load = dispatch as AppDispatch;
  await Promise.all([load(fetchBounties()), load(fetchCustomerRelationship())]);

  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  start = Date.now() + 1000;
  // The screen tells of a failure.
  if (row.open) Promise.resolve(load(row.open())).catch(() => undefined);
  await pass(1);
  const press = () => void load(row.press(getState()));
  const [leaves, returns] = weather.offline ?? [];
  const events: [number | undefined, () => void][] = [
    [leaves, () => device?.set({ online: false })],
    [returns, () => device?.set({ online: true })],
    ...[0, ...(weather.again ?? [])].map((at): [number, () => void] => [at, press]),
  ];
  for (const [at, happen] of events) if (at !== undefined) setTimeout(happen, at * 1000);
  await pass(120);
  return { told, ...counter };
}
