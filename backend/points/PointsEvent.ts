import type { PointPool } from '~/backend/rewards/Reward';

/** The answer to everything that brings points. */
export interface PointsEvent {
  success: boolean;
  code?: string;
  /** Seconds until the next try. */
  wait?: number;
  loyalty_points: number;
  shop_points: number;
  point_pool_points: number;
  point_pool?: Pick<PointPool, 'type' | 'name'>;
  achievements: unknown[];
  /** Messages by group and key; one of them replaces the congratulation. */
  actions?: Record<string, Record<string, { message: string }>>;
  shop?: { title: string; value: number };
  coupon_id?: string;
  rksv_bon_id?: string;
}

export function pointsEvent(event: Partial<PointsEvent>): PointsEvent {
  return {
    success: true,
    loyalty_points: 0,
    shop_points: 0,
    point_pool_points: 0,
    achievements: [],
    ...event,
  };
}

export interface RefusedEvent {
  success: false;
  code: string;
  wait?: number;
}
