import { historyDate } from '~/backend/data/dates';

/** An entry of the points history. */
export interface Activity {
  id: string;
  uuid: string;
  message: string;
  /** "DD.MM.YYYY HH:mm:ss" */
  created: string;
  /** Without a sign. */
  points: number;
  /** 0 credit, 1 debit, 2 without an amount. */
  activity_class: 0 | 1 | 2;
  activity_code: string;
  point_pool_type?: string;
  /** Where it happened. */
  shop?: ShopReference;
  /** The shop whose own points it moves; empty for the general account. */
  customer_relationship: { shop?: ShopReference };
  metadata: { receipt_id?: string; type?: string; identifier?: string };
}

export interface ShopReference {
  title: string;
  value: number;
}

export interface Booking extends Partial<Omit<Activity, 'created' | 'points' | 'activity_class'>> {
  message: string;
  activity_code: string;
  /** Signed; 0 shows no amount. */
  points: number;
  /** ISO 8601; now when missing. */
  date?: string;
}

let lastId = 0;

export function createActivity({ points, date, ...rest }: Booking): Activity {
  lastId += 1;
  const id = String(lastId);
  return {
    id,
    uuid: `activity-${id}`,
    created: historyDate(date ?? new Date().toISOString()),
    points: Math.abs(points),
    activity_class: points > 0 ? 0 : points < 0 ? 1 : 2,
    customer_relationship: {},
    metadata: {},
    ...rest,
  };
}
