import type { UnknownAction } from 'redux';
import { LOGOUT } from '~/extensions/marivo.auth/app/state/actionTypes';
import { ext } from '../../const';
import type { Bounty, PromoRecord } from '../../state/types';

/** A reward that the member has paid for, to be shown wherever they are now. */
export interface PaidReward {
  reward: Bounty;
  /** Its promo codes; without them the voucher on this device is shown. */
  codes?: PromoRecord;
  /** Called when the member has closed it. */
  onClose?: () => void;
}

const SHOW = ext('SHOW_PAID_REWARD');
const CLOSE = ext('CLOSE_PAID_REWARD');

export const showPaidReward = (paid: PaidReward) => ({ type: SHOW, paid });
export const closePaidReward = () => ({ type: CLOSE });

/** What waits to be seen, the first on show. */
export function paidRewards(state: PaidReward[] = [], action: UnknownAction): PaidReward[] {
  switch (action.type) {
    case SHOW:
      return [...state, action.paid as PaidReward];
    case CLOSE:
      return state.slice(1);
    case LOGOUT:
      return [];
    default:
      return state;
  }
}
