/*
 * Redeems one code per case against a test store and checks three things: the alert, the queued
 * congratulation and the requests, in their order. Fake timers let the test stop between the end
 * of the request and the moment the outcome is shown. Each case lists just what it expects; a
 * field left out means that nothing of that kind may happen.
 */
import { getModalQueue } from '~/extensions/marivo.pelnova/app/state/selectors';
import { de as pelnova } from '~/extensions/marivo.pelnova/app/translations/de';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { createTestStore } from '../testing/createTestStore';
import { de } from '../translations/de';
import { redeemCoupon } from './redeemCoupon';

/**
 * The expected alert text is 'Zweite', a blank line, then 'Erste': the later group comes first,
 * and the entry without a message leaves no gap.
 */
const MESSAGES = { a: { x: { message: 'Erste' }, y: {} }, b: { z: { message: 'Zweite' } } };
/**
 * Parts of the request paths, compared in this order.
 */
const RELOADS = ['bounties-list/', 'client/101/'];

beforeEach(() => {
  jest.useFakeTimers();
  I18n.store({ de });
  I18n.store({ de: pelnova });
  I18n.locale = 'de';
});
afterEach(() => jest.useRealTimers());

interface Case {
  code: string;
  /** Nothing for a lost connection. */
  answer?: { status?: number; body: object };
  alerted?: [string, unknown];
  /** What the congratulation knows the event by. */
  event?: object;
  loads?: string[];
}

/**
 * The wait of 90061 seconds is 86400 + 3600 + 60 + 1, hence "1 Tag und 01:01:01" in the expected
 * text.
 */
const cases: Case[] = [
  { code: '', alerted: ['Fehler', 'Bitte Code eingeben'] },
  {
    code: 'NETZ',
    alerted: ['Keine Antwort', expect.stringContaining('Punktestand')],
    // At once, and again while the backend may be working on it.
    loads: [...RELOADS, ...RELOADS],
  },
  {
    code: 'SCHON',
    answer: { status: 400, body: { success: false, code: 'COUPON_ALREADY_REDEEMED' } },
    alerted: ['Hinweis', 'Der Code wurde schon eingelöst'],
  },
  {
    code: 'WAS',
    answer: { body: { detail: 'Hm.' } },
    alerted: ['Fehler', 'Unerwarteter Fehler'],
  },
  {
    code: 'LIMIT',
    answer: { body: { success: false, code: 'COUPON_THROTTLE_LIMIT_REACHED', wait: 90061 } },
    alerted: ['Limit erreicht', expect.stringContaining('1 Tag und 01:01:01')],
  },
  {
    code: 'PLUS',
    answer: { body: { success: true, coupon_id: 55 } },
    event: { coupon: 55 },
    loads: RELOADS,
  },
  {
    code: 'SHOP',
    answer: { body: { success: true, shop: { value: 12 } } },
    event: {},
    loads: [...RELOADS, 'shop/', 'shop_id=12'],
  },
  {
    code: 'AKTION',
    answer: { body: { success: true, actions: MESSAGES } },
    alerted: ['Info', 'Zweite\n\nErste'],
    loads: RELOADS,
  },
];

test.each(cases)('the code "$code"', async ({ code, answer, alerted, event, loads = [] }) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  // The POST gets the case's answer, and undefined there plays the lost connection. The reloads
  // get an empty body.
  const { dispatch, getState, requests } = createTestStore((request) =>
    request.startsWith('POST') ? answer : { body: {} },
  );
  const queued = () => getModalQueue(getState()).queue.map(({ componentProps }) => componentProps);

  await dispatch(redeemCoupon(code, '7'));
  // Whoever waits can end its busy state before the member sees the outcome.
  if (code) expect(alert).not.toHaveBeenCalled();
  // Long enough for the alerts but short of the congratulation's delay of 1000, so the queue must
  // still be empty here. The next step goes past that delay.
  await jest.advanceTimersByTimeAsync(900);
  expect(queued()).toEqual([]);
  await jest.advanceTimersByTimeAsync(5000);

  // Compares title and text and drops the buttons. As the whole list is compared, a second alert
  // would fail the test too.
  expect(alert.mock.calls.map((call) => call.slice(0, 2))).toEqual(alerted ? [alerted] : []);
  expect(queued()).toMatchObject(event ? [{ locationIdentifier: event }] : []);
  const [sent, ...reloads] = requests;
  // For the empty code `sent` is undefined, so not a single request may have gone out.
  expect(sent).toBe(code ? 'POST /clients/7/redeem/?without_bounties=true' : undefined);
  expect(reloads).toEqual(loads.map((path) => expect.stringContaining(path)));
});
