import storage from '~/platform/device/storage';
import { ext } from '../../const';
import type { Order } from './order';
import type { OnFinish, Redeemed } from './showRedemption';

/** A redemption whose outcome nobody has seen yet: one for each member and reward. */
export interface OpenRedemption {
  order: Order;
  /** How often the member had redeemed the reward before; null when nobody knows. */
  count: number | null;
  /** Milliseconds since 1970. */
  sentAt: number;
  /** Whose points it may have cost. */
  member?: string;
  /** The backend's answer, when it came while nobody could be told. */
  redeemed?: Redeemed;
  /** Of the screen that has sent it; gone with this run of the app. */
  onFinish?: OnFinish;
}

type Named = Pick<OpenRedemption, 'order' | 'member'>;

const KEY = ext('openRedemptions');

/** Of this run: a full device must not hide that the points may be gone. */
let known: OpenRedemption[] | undefined;

/** Another release may have stored it in another shape, and each order looks through all of them. */
const isReadable = (open?: Partial<OpenRedemption>) =>
  open?.order?.reward?.id !== undefined &&
  Number.isFinite(open.sentAt) &&
  (open.count === null || Number.isFinite(open.count));

async function read(): Promise<OpenRedemption[]> {
  try {
    const stored = JSON.parse((await storage.getItem(KEY)) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isReadable) : [];
  } catch {
    return [];
  }
}

export async function getOpenRedemptions(member?: string) {
  known ??= await read();
  return known.filter((open) => open.member === member);
}

const isSame = (one: Named) => (other: Named) =>
  one.member === other.member && one.order.reward.id === other.order.reward.id;

/** What is known of a redemption that was sent earlier, for the same member and reward. */
export const findOpenRedemption = (redemption: Named) => known?.find(isSame(redemption));

async function replace(redemption: Named, ...added: OpenRedemption[]) {
  await getOpenRedemptions();
  const others = (known ?? []).filter((open) => !isSame(redemption)(open));
  known = [...others, ...added];
  try {
    await storage.setItem(KEY, JSON.stringify(known));
  } catch {
    console.warn('An open redemption could not be stored and is forgotten with the app');
  }
}

/** Kept on the device, since the app may end before the answer comes. */
export const rememberRedemption = (open: OpenRedemption) => replace(open, open);
export const forgetRedemption = (redemption: Named) => replace(redemption);
