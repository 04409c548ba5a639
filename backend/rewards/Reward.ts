/** A reward or sweepstake as the club defines it, the same for every member. */
export interface Reward {
  id: string;
  name: string;
  /** HTML */
  description: string;
  image: string;
  pictures: { type: string; image: string }[];
  category: string;
  contest: boolean;
  /** 3 promo code, 5 instant, 7 activated on the account, 8 hidden sweepstake, else in the shop. */
  reward_type: number;
  needed_points: number;
  point_pool?: PointPool;
  shop?: { id: string; name: string; address: { street: string; city_code: string; city: string } };
  valid_from?: string;
  valid_until?: string;
  limited?: boolean;
  amount?: number;
  availability?: number;
  single_use?: boolean;
  throttle?: {
    redeem_limit: number;
    redeem_limit_time_range: 'day' | 'week' | 'month' | 'year' | 'always';
  };
  required_status?: { name: string };
  consume_points: boolean;
  show_confirmation_dialog?: 'always' | 'points_consumed' | 'never';
  shipping?: boolean;
  instant?: boolean;
  require_shop_when_redeemed?: boolean;
  app_form?: object;
  condition_id?: string;
  variations?: { variation_groups: VariationGroup[] };
  promo_redeem_types?: { type: 'TEXT' | 'BARCODE' | 'QR_CODE' | 'LINK'; uri?: string }[];
  promo_info_text?: string;
  redeem_description?: string;
  redeem_success_alert_text?: string;
  bounty_redeem_alert_header?: string;
  bounty_redeem_alert_text?: string;
  bounty_activate_alert_header?: string;
  bounty_activate_alert_text?: string;
  show_progress_bar?: boolean;
  point_contest?: boolean;
  highscore_contest?: boolean;
  show_ranking?: boolean;
  ranks?: number;
  manual_claim?: boolean;
  is_expired?: boolean;
  rules?: Rules;
}

export interface PointPool {
  id: string;
  type: 'SC' | 'DW' | 'GC' | 'GN' | 'CL';
  name: string;
}

interface VariationGroup {
  key: string;
  name: string;
  placeholder?: string;
  random?: boolean;
  options: { value: string; label: string }[];
}

/** What the server checks and the app isn't told. */
interface Rules {
  /** Must be activated first. */
  activation?: boolean;
  /** Refuses with this code once the member has redeemed it this often. */
  refusal?: { code: string; after: number };
}

/** What one member has done with a reward. */
export interface RewardUse {
  redeem_count: number;
  time_range_redeem_count: number;
  is_activated: boolean;
  is_participating: boolean;
  cr_rank?: number;
}

/** A reward as one member sees it. */
export interface Bounty extends Omit<Reward, 'rules'>, RewardUse {
  cr_points: number;
  is_redeemable: boolean;
  is_activateable: boolean;
  can_participate: boolean;
}
