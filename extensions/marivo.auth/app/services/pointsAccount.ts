import type { AppDispatch, Load } from '~/extensions/trellik.state/app/AppDispatch';

export interface UserStatusItem {
  id: number;
  name?: string;
  icon?: string;
  definition_app?: { trellik_user_group_id?: string; show_in_accout_details?: boolean };
}

/** The member's points account. */
export interface CustomerRelationship {
  points?: number;
  status?: UserStatusItem[];
  invite_code?: string;
  can_redeem_invite_code?: boolean;
}

interface PointsAccount {
  fetchCustomerRelationship(usePrefetch?: boolean): Load;
  fetchShopCustomerRelationships(): Load;
  expirePointsData(): (dispatch: AppDispatch) => void;
  /** After whatever may have changed the points. */
  performReload(): (dispatch: AppDispatch) => Promise<unknown>;
  getCustomerRelationship(state: unknown): CustomerRelationship | undefined;
  getShopCustomerRelationships(state: unknown): object[];
  getUserStatus(state: unknown): UserStatusItem[];
}

/**
 * The points account as login, menu and filters need it. `marivo.loyalty` keeps it and uses all of
 * them, so they can't import it: it registers the account when it loads.
 */
export const pointsAccount = {} as PointsAccount;

export const setPointsAccount = (account: PointsAccount) => {
  Object.assign(pointsAccount, account);
};
