import storage from '~/platform/device/storage';
import type { Bounty } from '../../state/types';

const reward = { id: '1001', name: 'Kipferl' } as Bounty;
const LENGTH = 300;
const TWO_DAYS = 2 * 86_400_000;

/** A new run of the app on the same phone. */
function start(): typeof import('./voucher') {
  let voucher: unknown;
  jest.isolateModules(() => {
    voucher = require('./voucher');
  });
  return voucher as typeof import('./voucher');
}

beforeEach(async () => {
  await storage.clear();
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const pass = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

test('a clock that is set back gives a voucher no more time, also after a restart', async () => {
  const { getActiveVoucher, startVoucher } = start();
  const look = async (read = getActiveVoucher) => (await read(reward, LENGTH)).remainingSeconds;
  await startVoucher({ reward, way: 'inShop' });
  pass(60);
  expect(await look()).toBe(240);
  jest.setSystemTime(Date.now() - TWO_DAYS);
  expect(await look()).toBe(240);
  pass(30);
  expect(await look()).toBe(210);
  jest.setSystemTime(Date.now() - TWO_DAYS);
  const next = start();
  expect(await look(next.getActiveVoucher)).toBe(210);
  pass(220);
  expect(await look(next.getActiveVoucher)).toBe(-10);
});

test('a voucher that a full storage has not taken can be stored later', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  const full = new Error('full');
  jest.mocked(storage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  const { keepVoucher, startVoucher } = start();
  await startVoucher({ reward, way: 'inShop' });
  expect(await keepVoucher(reward)).toBe(false);
  expect(await keepVoucher(reward)).toBe(true);
  expect((await start().getActiveVoucher(reward, LENGTH)).remainingSeconds).toBe(LENGTH);
});
