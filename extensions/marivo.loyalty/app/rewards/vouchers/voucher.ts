import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { AppSettings } from '~/extensions/marivo.auth/app/state/settings';
import { getStore } from '~/extensions/trellik.state/app/store';
import storage from '~/platform/device/storage';
import type { Bounty, PromoRecord } from '../../state/types';
import type { Order } from '../redemption/order';

/** A running voucher as the device keeps it, under the reward's id. */
interface VoucherRecord {
  /** Seconds since 1970, by the phone's clock as it stood at the last look. */
  voucherStart: string;
  /** When that was. */
  seenAt?: number;
  fetchedBounty: Partial<PromoRecord>;
  /** Name of the shop that was chosen. */
  shop?: string;
  quantity?: number;
  /** Whose points have paid for it: it outlives a logout, after which another member may come. */
  member?: string;
}

export interface ActiveVoucher extends Omit<VoucherRecord, 'voucherStart' | 'seenAt' | 'member'> {
  /** Zero or less when it has run out. */
  remainingSeconds: number;
  ts: number;
}

const getSecondsNow = () => Math.round(Date.now() / 1000);

/** In seconds. Without one a paid voucher would run out at once. */
const USUAL_LENGTH = 5 * 60;

/** How long a voucher can be shown, in seconds. */
export const getVoucherLength = (settings: AppSettings = {}) =>
  Number(settings.bounty_redeem_countdown_minutes ?? 0) * 60 +
    Number(settings.bounty_redeem_countdown_seconds ?? 0) || USUAL_LENGTH;

/** Vouchers of this run: a full device must not cost the member what the points have paid for. */
const started = new Map<string, VoucherRecord>();

type Named = Pick<Bounty, 'id'>;

const getKey = ({ id }: Named) => String(id);

function getMember(): string | undefined {
  const store = getStore();
  return store ? getUser(store.getState())?.id : undefined;
}

async function readRecord(key: string): Promise<VoucherRecord | null> {
  const record = started.get(key) ?? JSON.parse((await storage.getItem(key)) ?? 'null');
  const isForeign = record?.member && record.member !== (getMember() ?? record.member);
  return isForeign ? null : record;
}

/** A clock that has been set back since the last look gives the voucher no more time. */
function noteLook(record: VoucherRecord): VoucherRecord {
  const now = getSecondsNow();
  const start = Number.parseInt(record.voucherStart, 10);
  const setBack = Math.max((record.seenAt ?? start) - now, 0);
  return { ...record, voucherStart: String(start - setBack), seenAt: now };
}

/** The reward's voucher on this device; rejects when there is none. */
export async function getActiveVoucher(reward: Named, length: number): Promise<ActiveVoucher> {
  const found = await readRecord(getKey(reward));
  if (!found) throw new Error('No voucher');
  const record = noteLook(found);
  started.set(getKey(reward), record);
  keepVoucher(reward);
  const { voucherStart, seenAt, member, ...rest } = record;
  const ts = Number.parseInt(voucherStart, 10);
  return { ...rest, ts, remainingSeconds: length - (getSecondsNow() - ts) };
}

/** Stores the voucher for the next run of the app; gives whether that has worked. */
export async function keepVoucher(reward: Named): Promise<boolean> {
  try {
    await storage.setItem(getKey(reward), JSON.stringify(started.get(getKey(reward))));
    return true;
  } catch {
    return false;
  }
}

export async function startVoucher(
  { reward, quantity, shop }: Order,
  fetchedBounty: Partial<PromoRecord> = {},
) {
  const record: VoucherRecord = {
    voucherStart: String(getSecondsNow()),
    fetchedBounty,
    shop: shop?.name,
    quantity,
    member: getMember(),
  };
  started.set(getKey(reward), record);
  if (!(await keepVoucher(reward))) {
    console.warn('The voucher could not be stored and ends with the app');
  }
}

export function removeVoucher(reward: Bounty) {
  started.delete(getKey(reward));
  storage.removeItem(getKey(reward)).catch(() => undefined);
}
