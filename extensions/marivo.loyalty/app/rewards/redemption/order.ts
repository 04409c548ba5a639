import type { Bounty } from '../../state/types';

/** What a member redeems, and how they get it. */
export interface Order {
  reward: Bounty;
  way: 'inShop' | 'direct' | 'byPost';
  quantity?: number;
  variations?: { key: string; value: string }[];
  shop?: { id: string | number; name?: string };
  address?: { street: string; city: string; city_code: string };
}

/** The order as the backend takes it. */
export const getOrderFields = ({ reward, quantity, variations = [], shop, address }: Order) => ({
  bounty_id: reward.id,
  ...(quantity !== undefined && { quantity }),
  ...(shop && { shop: shop.id }),
  ...(variations.length > 0 && { variations }),
  ...address,
});
