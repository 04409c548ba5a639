/*
 * Describes the records that the readers produce, the reducer stores and the selectors return.
 * There is no code here that runs, so nothing checks an answer against these shapes. Required
 * fields are mostly ones the readers look at: they fill in a default or give up the record.
 * Optional fields may be missing at run time, and code that uses them needs its own fallback.
 */
import type { AppForm } from '~/extensions/marivo.form-builder/app/state/types';

export interface ShopCustomerRelationship {
  id: string;
  /**
   * Required, as readShopRelationship gives undefined for a relationship without it. Its value is
   * what selectors match a shop id against.
   */
  shop: { value?: number | string; title?: string; logo?: string };
  points?: number;
  checkin_count?: number;
}

export interface PointPoolRelationship {
  id: string;
  point_pool?: { id?: string; type?: 'SC' | 'DW' | 'GC' | 'GN' | 'CL'; name?: string };
  points?: number;
}

/** An entry of the points history; `activity_class` 0 is a credit, 1 a debit, 2 has no amount. */
export interface Activity {
  id: string;
  uuid?: string;
  message?: string;
  created?: string;
  points?: number;
  activity_class?: 0 | 1 | 2;
  /**
   * readActivity puts '' here when the server sends none, so it can be read as text without a
   * check.
   */
  activity_code: string;
  point_pool_type?: string;
  shop?: { title?: string };
  customer_relationship?: { shop?: { title?: string } };
  metadata?: { receipt_id?: string; type?: string; identifier?: string };
}

export interface PointTransfer {
  id: string;
  points?: number;
  transfer_type?: string;
  link?: string;
  status?: 'AVAILABLE' | 'REDEEMED' | 'EXPIRED';
  created?: string;
  expiration_timestamp?: string;
  invalidation_date?: string;
  expiry_date?: string;
}

export interface VariationGroup {
  /**
   * Names the group; a PromoRecord keeps its variations as pairs of key and value.
   */
  key: string;
  name?: string;
  placeholder?: string;
  /** Drawn by the backend, not chosen by the member. */
  random?: boolean;
  options: { value: string; label: string }[];
}

/** A reward or a sweepstake. */
export interface Bounty {
  /**
   * A reward without an id never becomes a Bounty: readBounty returns undefined for it.
   */
  id: string;
  type?: string;
  /**
   * Is '' when the server sends no name, so test for content and not for undefined.
   */
  name: string;
  description?: string;
  image?: string;
  pictures?: { type?: string; image?: string }[];
  category?: string;
  contest?: boolean;
  /**
   * The sweepstake list leaves out the value 8.
   */
  reward_type?: number;
  needed_points?: number;
  cr_points?: number;
  point_pool?: PointPoolRelationship['point_pool'];
  shop?: { id?: string; name?: string; address?: Record<string, string | undefined> };
  valid_from?: string;
  valid_until?: string;
  limited?: boolean;
  amount?: number;
  availability?: number;
  single_use?: boolean;
  redeem_count?: number;
  time_range_redeem_count?: number;
  throttle?: {
    redeem_limit?: number;
    redeem_limit_time_range?: 'day' | 'week' | 'month' | 'year' | 'always';
  };
  required_status?: { name?: string };
  is_redeemable?: boolean;
  is_activateable?: boolean;
  is_activated?: boolean;
  consume_points?: boolean;
  show_confirmation_dialog?: 'always' | 'points_consumed' | 'never';
  shipping?: boolean;
  instant?: boolean;
  require_shop_when_redeemed?: boolean;
  /**
   * Set by readBounty only if the form has a form_definition.
   */
  app_form?: Partial<AppForm>;
  condition_id?: string;
  variations?: { variation_groups?: VariationGroup[] };
  promo_redeem_types?: { type?: 'TEXT' | 'BARCODE' | 'QR_CODE' | 'LINK'; uri?: string }[];
  promo_info_text?: string;
  redeem_success_alert_text?: string;
  bounty_redeem_alert_header?: string;
  bounty_redeem_alert_text?: string;
  bounty_activate_alert_header?: string;
  bounty_activate_alert_text?: string;
  redeem_description?: string;
  show_progress_bar?: boolean;
  point_contest?: boolean;
  highscore_contest?: boolean;
  show_ranking?: boolean;
  /**
   * The member's place in the ranking, shown only together with show_ranking. The detail screen
   * compares it with ranks: place 3 of 10 ranks is within, place 12 is not.
   */
  cr_rank?: number;
  ranks?: number;
  is_participating?: boolean;
  can_participate?: boolean;
  /**
   * The detail screen offers its button only if this and can_participate are both true.
   */
  manual_claim?: boolean;
  /**
   * Can also be true before the start: the sweepstake card then looks at valid_from to tell "soon"
   * from "over".
   */
  is_expired?: boolean;
}

/**
 * The grouped form of the reward list. The sweepstake list reads contest from it and finds no
 * sweepstakes in a bare array of rewards.
 */
export interface BountyList {
  in_shop?: Bounty[];
  contest?: Bounty[];
}

/**
 * Fetched and activated records share this shape and differ in which of the two code fields they
 * carry.
 */
export interface PromoRecord {
  id: string;
  created?: string;
  bounty: Bounty;
  fetched_promo_codes?: { code: string }[];
  activated_promo_codes?: { code: string }[];
  variations?: { key: string; value: string }[];
  expiration_date?: string;
}

export interface FavouriteReward {
  id: string;
  reward?: string;
  /**
   * Missing when the reward couldn't be read, although the favourite itself is kept.
   */
  bounty?: Bounty;
}

/** A shop that the member has chosen: an own record, or one of a redemption's shop list. */
export interface PreferredShop {
  /**
   * The reducer identifies a stored shop by value if there is one, else by id.
   */
  id?: string | number;
  value?: string | number;
  [field: string]: unknown;
}
