import type { Address } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';

export interface Category {
  id: string;
  name?: string;
}

export type Weekday = 'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun';

export interface OpeningHours {
  /** A day may have several entries; an hour may be empty. */
  open?: { day?: Weekday; from_hour?: string; to_hour?: string }[];
  text?: string;
}

type Degrees = number | string;

/** Where something is; one of the two forms may be missing. */
export interface Located {
  address?: Address & { location?: { coordinates?: [Degrees, Degrees] } };
  coord?: { lat?: Degrees; lng?: Degrees };
}

/** A shop, café or partner. */
export interface Place extends Located {
  id: string;
  name?: string;
  logo?: string;
  image?: string;
  /** HTML */
  description?: string;
  /** Kilometres; only when the list was ordered from a position. */
  distance?: number;
  /** Takes part in the loyalty programme. */
  loyalty_enabled?: boolean;
  /** The member's points at this shop. */
  shop_cr_points?: number;
  /** Rewards to redeem there. */
  reward_count?: number;
  opening_hours?: OpeningHours;
  homepage?: string;
  email?: string;
  phone_number?: string;
  rsvpLink?: string;
}

/** A place on the map, or with a `count` the places that stand close to it. */
export interface OverviewPlace extends Located {
  id?: string;
  count?: number;
}

/** The member's last known position; without fields until there was one. */
export interface StoredPosition {
  longitude?: number;
  latitude?: number;
}
