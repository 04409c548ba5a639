import type { Style } from '~/platform/kit';
import type { Bounty } from '../../state/types';

/** What the four layouts of a reward's or sweepstake's row draw from. */
export interface RewardRowProps {
  bounty: Bounty;
  isLoggedIn: boolean;
  showBountyShopInList: boolean;
  /** "bottom" moves the link of a redeemable reward under its title. */
  redeemButtonPosition?: string;
  style: Style;
}
