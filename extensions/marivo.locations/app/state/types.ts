import type { Address } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';

export interface Category {
  id: string;
  name: string;
}

export type Weekday = 'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun';

export interface OpeningHours {
  /** A day may have several entries; an hour may be empty. */
  open?: { day: Weekday; from_hour?: string | null; to_hour?: string | null }[] | null;
  text?: string | null;
}

type Degrees = number | string | null;

/** Where something is; one of the two forms may be missing. */
export interface Located {
  address?: (Address & { location?: { coordinates?: [Degrees, Degrees] | null } | null }) | null;
  coord?: { lat?: Degrees; lng?: Degrees } | null;
}

/** A shop, café or partner. */
export interface Place extends Located {
  id: string;
  name?: string;
  logo?: string | null;
  image?: string | null;
  /** HTML */
  description?: string | null;
  /** Kilometres; only when the list was ordered from a position. */
  distance?: number | null;
  /** Takes part in the loyalty programme. */
  loyalty_enabled?: boolean;
  /** The member's points at this shop. */
  shop_cr_points?: number | null;
  /** Rewards to redeem there. */
  reward_count?: number | null;
  opening_hours?: OpeningHours | null;
  homepage?: string | null;
  email?: string | null;
  phone_number?: string | null;
  rsvpLink?: string | null;
}

/** A place on the map, or with a `count` the places that stand close to it. */
export interface OverviewPlace extends Located {
  id?: string;
  count?: number | null;
}

/** The member's last known position; without fields until there was one. */
export interface StoredPosition {
  longitude?: number;
  latitude?: number;
}
