/*
 * Describes the troubles an order can meet, as data for playOrder. Each weather controls how
 * writes are answered and, if needed, how loads are answered, when the member presses again and
 * when the phone is offline; `told` and `carriedOut` state the expected result. `weathers` holds
 * the general cases, listWeathers those for orders that can be repeated, and two more are exported
 * singly. All times count in seconds from the first press.
 */
import type { Row } from './playOrder';

/** What becomes of an order on its way, and what the member then reads. */
export interface Weather {
  name: string;
  /** Carries the order out, or not, and answers it, or not. The first is number 1. */
  answer(carryOut: () => Promise<Response>, order: number): Promise<Response>;
  /** Answers what the app loads, so many seconds after the first press. */
  load?(ask: () => Promise<Response>, seconds: number): Promise<Response>;
  /** Seconds after the first press: the next ones, and the time without a network. */
  again?: number[];
  offline?: [from: number, to: number];
  told(row: Row): string[];
  /**
   * How often the server may book the order, over all presses together.
   */
  carriedOut: 0 | 1;
}

const UNKNOWN = 'Wir wissen noch nicht, ob das angekommen ist.';

/**
 * Uses setTimeout, which playOrder simulates, so the wait passes with its clock and not in real
 * time.
 */
const after = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));

/**
 * The order is booked before the connection fails, so the app sees an error although the server
 * has done its work.
 */
const lose = async (carryOut: () => Promise<unknown>) => {
  await carryOut();
  await after(1);
  throw new TypeError('Network request failed');
};

/**
 * Never calls carryOut, so nothing is booked.
 */
const breakDown = async () => new Response('{"detail":"Server error"}', { status: 500 });

/**
 * The message that follows once an unknown order proves booked. Hidden and quiet orders have none.
 */
const getLate = ({ done, late = done, isHidden, isQuiet }: Row) =>
  isHidden || isQuiet ? [] : [late];

/** A server in between gives up, and the backend carries the order out all the same. */
export const gatewayTimeout: Weather = {
  name: 'behind a server that gives up',
  // The order is booked, yet the answer is a 504 with HTML where the app would otherwise get JSON.
  async answer(carryOut) {
    await carryOut();
    return new Response('<h1>Gateway timeout</h1>', { status: 504 });
  },
  told: () => [UNKNOWN],
  carriedOut: 1,
};

/** Elsewhere a code says why the backend refuses. */
export const withCode: Weather = {
  name: 'whose answer has a code of its own',
  async answer(carryOut) {
    const response = await carryOut();
    const body = { ...(await response.json()), code: 'K-7' };
    return new Response(JSON.stringify(body), { status: response.status });
  },
  told: ({ done }) => [done],
  carriedOut: 1,
};

export const weathers: Weather[] = [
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
    again: [5],
    // The first order leaves at 0, the network goes at 0.5 and the answer is lost at 1. The press
    // at 5 is still offline, and the late success can show after the network returns at 10.
    told(row) {
      const { failed, notSent = failed, isCountedOnce } = row;
      return [UNKNOWN, isCountedOnce ? notSent : UNKNOWN, ...getLate(row)];
    },
    carriedOut: 1,
  },
  {
    name: 'over which the backend breaks down',
    answer: breakDown,
    again: [5],
    told: ({ failed }) => [failed, failed],
    carriedOut: 0,
  },
  {
    name: 'without a network',
    answer: lose,
    offline: [0, 10],
    // The phone goes offline at 0, and playOrder sets that timer before the one for the press, so
    // the order meets no network and `lose` books nothing.
    told: ({ failed, notSent = failed }) => [notSent],
    carriedOut: 0,
  },
  {
    name: 'that takes longer than the app waits',
    answer: async (carryOut) => {
      await after(45);
      return carryOut();
    },
    again: [35],
    // The answer to the first press comes at 45, after the second press at 35. An upload still
    // waits for it; the others have read by then that the outcome is unknown.
    told(row) {
      // The second press comes while the first still waits.
      if (row.isUpload) return [row.done, row.done];
      const isSentAgain = row.isCountedOnce && !row.isHidden;
      return isSentAgain ? [UNKNOWN, row.done] : [UNKNOWN, UNKNOWN, ...getLate(row)];
    },
    carriedOut: 1,
  },
];

/**
 * The first order succeeds at 2 while loads fail between 1 and 20. The second, at 30, breaks down
 * and must be told as failed, not mistaken for the first one's success.
 */
const twoTroubles: Weather = {
  name: 'over which the backend breaks down, after one that the list did not show',
  answer: (carryOut, order) => (order === 1 ? after(2).then(carryOut) : breakDown()),
  load: (ask, seconds) => (seconds > 1 && seconds < 20 ? breakDown() : ask()),
  again: [30],
  told: ({ done, failed }) => [done, failed],
  carriedOut: 1,
};

/** The screen has been open for a second when the member presses. */
const OPENED = -1;

/**
 * Loads before the screen opens succeed: playOrder's start is still infinite then, which makes
 * their time minus infinity. The screen's own load comes at exactly -1, which is not below OPENED,
 * and fails.
 */
const unlisted = {
  name: 'while its list does not load',
  answer: (carryOut: () => Promise<Response>) => carryOut(),
  load: (ask: () => Promise<Response>, seconds: number) => (seconds < OPENED ? ask() : breakDown()),
};

/**
 * A load begun on opening at -1 arrives at 13, so a press at 0 comes before the list and one at 20
 * after it.
 */
const slow = {
  name: 'while its list loads slowly',
  answer: (carryOut: () => Promise<Response>) => carryOut(),
  load: (ask: () => Promise<Response>, seconds: number) =>
    seconds < OPENED ? ask() : after(14).then(ask),
};

/**
 * The load from -1 arrives at 5: the presses at 0 and 2 come before it, the one at 6 after it.
 * Together they may book once and tell once.
 */
const inTwoLayers: Weather = {
  name: 'in two layers while its list loads',
  answer: (carryOut) => after(2).then(carryOut),
  load: (ask, seconds) => (seconds < OPENED ? ask() : after(6).then(ask)),
  again: [2, 6],
  told: ({ done }) => [done],
  carriedOut: 1,
};

/**
 * Drops the counts from the raw text, so `"redeem_count":2,"name":"x"` becomes `"name":"x"`.
 */
const withoutCounts = async (ask: () => Promise<Response>) => {
  const text = await (await ask()).text();
  return new Response(text.replace(/"(time_range_)?redeem_count":\d+,?/g, ''));
};

/** For what can be ordered again: trouble with the list that shows it. */
export const listWeathers: Record<NonNullable<Row['repeats']>, Weather[]> = {
  free: [twoTroubles, { ...unlisted, told: ({ done }) => [done], carriedOut: 1 }],
  listed: [
    twoTroubles,
    { ...unlisted, told: ({ failed }) => [failed], carriedOut: 0 },
    { ...slow, again: [20], told: ({ done, failed }) => [failed, done], carriedOut: 1 },
    inTwoLayers,
  ],
  paid: [
    twoTroubles,
    { ...unlisted, told: ({ done }) => [done], carriedOut: 1 },
    { ...slow, told: ({ done }) => [done], carriedOut: 1 },
    inTwoLayers,
    {
      name: 'while its list does not load, and then one that never arrives',
      answer: async (carryOut, order) => {
        if (order === 1) return carryOut();
        throw new TypeError('Network request failed');
      },
      // Loads fail from the opening until 40, so the list cannot help when the second order is
      // lost at 20.
      load: (ask, seconds) => (seconds < OPENED || seconds > 40 ? ask() : breakDown()),
      again: [20],
      told: ({ done }) => [done, UNKNOWN],
      carriedOut: 1,
    },
    {
      name: 'whose answer is lost, of a backend that counts nothing',
      answer: lose,
      load: withoutCounts,
      again: [30],
      told: () => [UNKNOWN, UNKNOWN],
      carriedOut: 1,
    },
    {
      name: 'over which a backend breaks down that counts nothing, and falls silent once it is booked',
      // Unlike breakDown alone, this books the order first and then reports a server error.
      answer: (carryOut) => carryOut().then(breakDown),
      // From the first press on, loads stay pending for good, neither answered nor failed.
      load: (ask, seconds) => (seconds < 0 ? withoutCounts(ask) : new Promise(() => undefined)),
      again: [30],
      told: () => [UNKNOWN, UNKNOWN],
      carriedOut: 1,
    },
  ],
};
