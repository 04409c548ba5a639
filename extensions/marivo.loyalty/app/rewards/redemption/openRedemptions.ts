import storage from '~/platform/device/storage';
import { ext } from '../../const';
import type { Order } from './order';
import type { OnFinish } from './showRedemption';

/** A redemption that the backend hasn't answered yet. */
export interface OpenRedemption {
  order: Order;
  /** How often the member had redeemed the reward before. */
  count: number;
  /** Milliseconds since 1970. */
  sentAt: number;
  /** Whose points it may have cost. */
  member?: string;
  /** Of the screen that has sent it; gone with this run of the app. */
  onFinish?: OnFinish;
}

const KEY = ext('openRedemptions');

/** Of this run: a full device must not hide that the points may be gone. */
let known: OpenRedemption[] | undefined;

async function read(): Promise<OpenRedemption[]> {
  try {
    const stored = JSON.parse((await storage.getItem(KEY)) ?? '[]');
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}

export async function getOpenRedemptions(member?: string) {
  known ??= await read();
  return known.filter((open) => open.member === member);
}

export const findOpenRedemption = (rewardId: string) =>
  known?.find(({ order }) => order.reward.id === rewardId);

async function replace(rewardId: string, ...added: OpenRedemption[]) {
  await getOpenRedemptions();
  known = [...(known ?? []).filter(({ order }) => order.reward.id !== rewardId), ...added];
  try {
    await storage.setItem(KEY, JSON.stringify(known));
  } catch {
    console.warn('An open redemption could not be stored and is forgotten with the app');
  }
}

/** Kept on the device, since the app may end before the answer comes. */
export const rememberRedemption = (open: OpenRedemption) => replace(open.order.reward.id, open);
export const forgetRedemption = (rewardId: string) => replace(rewardId);
