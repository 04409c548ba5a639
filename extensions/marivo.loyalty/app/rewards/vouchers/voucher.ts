import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { AppSettings } from '~/extensions/marivo.auth/app/state/settings';
import { getStore } from '~/extensions/trellik.state/app/store';
import storage from '~/platform/device/storage';
import type { Bounty, PromoRecord } from '../../state/types';
import type { Order } from '../redemption/order';

/** A running voucher as the device keeps it, under the reward's id: one for each member. */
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

/** Of this run, by reward: a full device must not cost the members what they have paid for. */
const known = new Map<string, VoucherRecord[]>();

type Named = Pick<Bounty, 'id'>;

const getKey = ({ id }: Named) => String(id);

function getMember(): string | undefined {
  const store = getStore();
  return store ? getUser(store.getState())?.id : undefined;
}

const getRecords = (key: string) => known.get(key) ?? [];

async function load(key: string) {
  if (known.has(key)) return;
  const stored = JSON.parse((await storage.getItem(key)) ?? '[]');
  // One may have been started meanwhile. Earlier versions stored a single record.
  if (!known.has(key)) known.set(key, [stored].flat());
}

/** The member's own. Before their profile has loaded, the newest: it may be theirs. */
function findOwn(key: string) {
  const member = getMember();
  return getRecords(key).find((record) => !member || !record.member || record.member === member);
}

/** A clock that has been set back since the last look gives the voucher no more time. */
function noteLook(record: VoucherRecord): VoucherRecord {
  const now = getSecondsNow();
  const start = Number.parseInt(record.voucherStart, 10);
  const setBack = Math.max((record.seenAt ?? start) - now, 0);
  return { ...record, voucherStart: String(start - setBack), seenAt: now };
}

/** The member's voucher of the reward on this device; rejects when there is none. */
export async function getActiveVoucher(reward: Named, length: number): Promise<ActiveVoucher> {
  const key = getKey(reward);
  await load(key);
  const found = findOwn(key);
  if (!found) throw new Error('No voucher');
  const noted = noteLook(found);
  known.set(
    key,
    getRecords(key).map((record) => (record === found ? noted : record)),
  );
  keepVoucher(reward);
  const { voucherStart, seenAt, member, ...rest } = noted;
  const ts = Number.parseInt(voucherStart, 10);
  return { ...rest, ts, remainingSeconds: length - (getSecondsNow() - ts) };
}

/** Stores the voucher for the next run of the app; gives whether that has worked. */
export async function keepVoucher(reward: Named): Promise<boolean> {
  const key = getKey(reward);
  const records = getRecords(key);
  try {
    await (records.length > 0
      ? storage.setItem(key, JSON.stringify(records))
      : storage.removeItem(key));
    return true;
  } catch {
    return false;
  }
}

export async function startVoucher(
  { reward, quantity, shop }: Order,
  fetchedBounty: Partial<PromoRecord> = {},
) {
  const key = getKey(reward);
  const record: VoucherRecord = {
    voucherStart: String(getSecondsNow()),
    fetchedBounty,
    shop: shop?.name,
    quantity,
    member: getMember(),
  };
  await load(key).catch(() => undefined);
  const others = getRecords(key).filter(({ member }) => member !== record.member);
  known.set(key, [record, ...others]);
  if (!(await keepVoucher(reward))) {
    console.warn('The voucher could not be stored and ends with the app');
  }
}

export function removeVoucher(reward: Named) {
  const key = getKey(reward);
  const own = findOwn(key);
  known.set(
    key,
    getRecords(key).filter((record) => record !== own),
  );
  keepVoucher(reward);
}
