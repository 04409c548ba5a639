import type { InboxEntry } from '~/backend/data/messages';
import type { Activity } from '~/backend/members/Activity';
import type { Receipt } from '~/backend/members/receipts';
import type { Relationship, ShopRelationship, User } from '~/backend/members/records';
import type { PointTransfer } from '~/backend/members/transfers';
import type { PromoRecord } from '~/backend/rewards/promoRecords';
import type { RewardUse } from '~/backend/rewards/Reward';

/** All that the server keeps of one member. */
export interface Member {
  key: string;
  password: string;
  isManager: boolean;
  user: User;
  relationship: Relationship;
  /** Newest first; the balance is their sum. */
  activities: Activity[];
  /** Points and stamps by point pool. */
  pools: Record<string, number>;
  shops: ShopRelationship[];
  rewardUses: Record<string, Partial<RewardUse>>;
  /** Newest first. */
  favourites: { id: string; reward: string }[];
  /** Bookings of last year that end soon. */
  expiring: { uuid: string; daysLeft: number; points: number }[];
  fetchedPromos: PromoRecord[];
  activatedPromos: PromoRecord[];
  /** Coupons that are spent. */
  usedCodes: string[];
  /** Newest first, without the archived ones. */
  messages: InboxEntry[];
  /** Resources that a test reports as changed: "rewards", "messages". */
  changedResources: string[];
  pushToken: string;
  /** Newest first, like all lists of receipts. */
  archivedReceipts: Receipt[];
  digitalReceipts: Receipt[];
  uploadedReceipts: Receipt[];
  /** Oldest first. */
  submissions: FormSubmission[];
  votedPolls: string[];
  ratedEvents: string[];
  hasRatedApp: boolean;
  hasPosted: boolean;
  /** Newest first. */
  transfers: PointTransfer[];
}

/** A form as the member has sent it. */
export interface FormSubmission {
  id: string;
  formId: string;
  created: string;
  data: Record<string, unknown>;
}
