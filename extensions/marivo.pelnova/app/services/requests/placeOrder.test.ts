/*
 * Drives `placeOrder` with a faked sender, a faked look into the backend and a faked clock, to see
 * what happens when answers are lost, slow or overtaken by another press. `press` starts an order
 * and lets ten seconds pass; the tests then move the clock on and check verdicts, late news and
 * how often something was sent. Open orders outlive a test, so each one begins with a new key.
 */
import { type Placed, placeOrder } from './placeOrder';
import type { Reply } from './sendOrder';

/**
 * The async variant also lets promises settle between the timers, which the awaits inside
 * `placeOrder` need to get on.
 */
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const after = <Result>(count: number, result: Result) =>
  new Promise<Result>((resolve) => setTimeout(() => resolve(result), count * 1000));

interface Answer {
  id?: string;
}
const THERE: Answer = { id: '1' };

const lost: Reply<Answer> = { verdict: 'unknown', failure: {} };
const broken: Reply<Answer> = { verdict: 'failed', failure: {} };
const used: Reply<Answer> = { verdict: 'refused', code: 'USED', failure: {} };

const send = jest.fn<Promise<Reply<Answer>>, []>();
const find = jest.fn<Promise<Answer | undefined>, []>();
const onLate = jest.fn();
let key = 0;

/**
 * Gives undefined when the order is still under way after ten seconds. Awaiting it directly would
 * hang, since the faked clock moves only through `seconds`.
 */
async function press(order = {}): Promise<Placed<Answer> | undefined> {
  let placed: Placed<Answer> | undefined;
  placeOrder({ key: `order ${key}`, send, find, onLate, ...order }).then((result) => {
    placed = result;
  });
  await seconds(10);
  return placed;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so a test has to set the answers it
  // relies on.
  jest.clearAllMocks();
  key += 1;
});
afterEach(() => {
  jest.useRealTimers();
  device!.set({ online: true });
});

test('a late success is told once, also when timer and network ask at the same time', async () => {
  send.mockResolvedValue(lost);
  find.mockResolvedValue(undefined);
  await press();
  device!.set({ online: false });
  // Eight seconds keep the look begun by the returning network under way while the timer asks too.
  find.mockImplementation(() => after(8, THERE));
  device!.set({ online: true });
  await seconds(60);
  expect(onLate.mock.calls).toEqual([[THERE]]);
});

test('a press in another layer gets the outcome of the first, which is still under way', async () => {
  send.mockImplementation(() => after(15, { verdict: 'done', answer: THERE }));
  await press();
  // Starts at second 10 and hears at second 15 what the first press gets.
  expect(await press()).toMatchObject({ verdict: 'done', answer: THERE, isTold: true });
  expect(send).toHaveBeenCalledTimes(1);
});

test('a code that was used is told as used, once the first try has been found', async () => {
  send.mockResolvedValue(lost);
  find.mockResolvedValue(undefined);
  await press({ isCountedOnce: true });
  find.mockResolvedValue(THERE);
  await seconds(20);
  expect(onLate).toHaveBeenCalledWith(THERE);
  send.mockResolvedValue(used);
  // The first try is settled, so "used" can't speak of it any more.
  expect(await press({ isCountedOnce: true })).toMatchObject({ isRepeat: false });
});

test('an order without an answer is still looked for when its next try stays on the phone', async () => {
  send.mockResolvedValue(lost);
  find.mockResolvedValue(undefined);
  await press({ isCountedOnce: true });
  // Without `getLast` nobody knows how the list stood, so an order that costs points isn't sent
  // and the first is watched again.
  const list = { name: 'list', load: () => Promise.reject(new Error('down')) };
  const next = await press({ isCountedOnce: true, costsPoints: true, list });
  expect(next).toMatchObject({ verdict: 'failed' });
  find.mockResolvedValue(THERE);
  await seconds(20);
  expect(onLate.mock.calls).toEqual([[THERE]]);
});

test('a look that takes longer than the member waits counts for the next press', async () => {
  send.mockResolvedValue(broken);
  find.mockImplementation(() => after(12, undefined));
  expect(await press()).toMatchObject({ verdict: 'failed' });
  await seconds(5);
  await press();
  expect(send).toHaveBeenCalledTimes(2);

  find.mockImplementation(() => after(12, THERE));
  await seconds(60);
  key += 1;
  await press();
  // The look begun by the first press ends at second 12, while this one waits. It tells the
  // success itself, so `onLate` stays silent.
  expect(await press()).toMatchObject({ verdict: 'done', answer: THERE });
  expect(onLate).not.toHaveBeenCalledWith(THERE);
});

test('a press hears at once what an earlier look finds, however long its own takes', async () => {
  send.mockResolvedValue(lost);
  find.mockResolvedValueOnce(undefined);
  find.mockImplementationOnce(() => after(14, THERE));
  await press();
  await seconds(6);
  find.mockImplementation(() => new Promise(() => {}));
  const told = jest.fn();
  placeOrder({ key: `order ${key}`, send, find, onLate }).then(told);
  await seconds(4);
  expect(told).toHaveBeenCalledWith({ verdict: 'done', answer: THERE });
});

test('a clock that is set back keeps no order open', async () => {
  send.mockResolvedValue(lost);
  find.mockResolvedValue(undefined);
  await press();
  jest.setSystemTime(Date.now() - 86_400_000);
  // The clock went back a whole day, yet the wait stays at 90 seconds.
  expect(await press()).toMatchObject({ verdict: 'unknown', wait: 90_000 });
  await seconds(90);
  await press();
  expect(send).toHaveBeenCalledTimes(2);
});
