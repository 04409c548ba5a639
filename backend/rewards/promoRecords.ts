import type { Member } from '~/backend/members/Member';
import { bountyFor } from '~/backend/rewards/bountyFor';
import type { Reward } from '~/backend/rewards/Reward';

/** A promo code that a member got for a reward. */
export interface PromoRecord {
  id: string;
  rewardId: string;
  created: string;
  code: string;
  variations: { key: string; value: string }[];
  expiration_date?: string;
}

export function fetchedBounty(record: PromoRecord, reward: Reward, member: Member) {
  const { id, created, code, variations, expiration_date } = record;
  return {
    id,
    created,
    bounty: bountyFor(reward, member),
    fetched_promo_codes: code ? [{ code }] : [],
    variations,
    expiration_date,
  };
}

/** The app tells activated codes from redeemed ones by the name of their list. */
export function activatedBounty(record: PromoRecord, reward: Reward, member: Member) {
  return {
    id: record.id,
    bounty: bountyFor(reward, member),
    ...(record.code && { activated_promo_codes: [{ code: record.code }] }),
    expiration_date: record.expiration_date,
  };
}
