/*
 * Tests the voucher functions with a clock that is moved by hand. start loads a fresh copy of the
 * module with an empty memory while the stored content stays, which plays through a restart of the
 * app. mockMember says who is logged in. The cases cover a clock set back, a storage that refuses
 * writes and several members on one phone.
 */
import storage from '~/platform/device/storage';
import type { Bounty } from '../../state/types';

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only when
 * their names begin with "mock". Undefined means that no profile is loaded.
 */
let mockMember: string | undefined;
jest.mock('~/extensions/trellik.state/app/store', () => ({
  getStore: () => ({ getState: () => ({}) }),
}));
jest.mock('~/extensions/marivo.auth/app/state/selectors', () => ({
  getUser: () => mockMember && { id: mockMember },
}));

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
  // These three stay real so that awaited storage calls can settle while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Moves the clock without firing timers.
 */
const pass = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

test('a clock that is set back gives a voucher no more time, also after a restart', async () => {
  const { getActiveVoucher, startVoucher } = start();
  const look = async (read = getActiveVoucher) => (await read(reward, LENGTH)).remainingSeconds;
  await startVoucher({ reward, way: 'inShop' });
  pass(60);
  expect(await look()).toBe(240);
  // The start moves back by the same two days, so 60 seconds stay used and 300 - 60 leaves 240.
  jest.setSystemTime(Date.now() - TWO_DAYS);
  expect(await look()).toBe(240);
  pass(30);
  expect(await look()).toBe(210);
  // The last look was stored with the voucher, so the new copy notices this step back as well.
  jest.setSystemTime(Date.now() - TWO_DAYS);
  const next = start();
  expect(await look(next.getActiveVoucher)).toBe(210);
  // 210 - 220 gives -10: the time left isn't cut off at zero.
  pass(220);
  expect(await look(next.getActiveVoucher)).toBe(-10);
});

test('a voucher that a full storage has not taken can be stored later', async () => {
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  const full = new Error('full');
  // The first refusal meets the write in startVoucher, the second the first keepVoucher; the third
  // write goes through.
  jest.mocked(storage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  const { keepVoucher, startVoucher } = start();
  await startVoucher({ reward, way: 'inShop' });
  expect(await keepVoucher(reward)).toBe(false);
  expect(await keepVoucher(reward)).toBe(true);
  expect((await start().getActiveVoucher(reward, LENGTH)).remainingSeconds).toBe(LENGTH);
});

test('each member of a phone has their own voucher of a reward', async () => {
  // A single record rather than a list, which load has to wrap.
  const earlier = { voucherStart: String(Date.now() / 1000), quantity: 1, member: 'anna' };
  await storage.setItem(reward.id, JSON.stringify(earlier));
  const look = async (member?: string) => {
    mockMember = member;
    return (await start().getActiveVoucher(reward, LENGTH)).quantity;
  };
  await expect(look('petra')).rejects.toThrow('No voucher');
  const { getActiveVoucher, removeVoucher, startVoucher } = start();
  // The new voucher goes before anna's in the list, so a look without a member finds this one.
  await startVoucher({ reward, way: 'inShop', quantity: 2 });
  expect(await look('anna')).toBe(1);
  expect(await look('petra')).toBe(2);
  // Their profile has not loaded yet.
  expect(await look()).toBe(2);

  mockMember = 'petra';
  removeVoucher(reward);
  await expect(getActiveVoucher(reward, LENGTH)).rejects.toThrow('No voucher');
  expect(await look('anna')).toBe(1);
});
