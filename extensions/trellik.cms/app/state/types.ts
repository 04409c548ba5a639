/** A folder of content records of one schema. */
export interface Category {
  id: string;
  name: string;
}

export interface Picture {
  url?: string | null;
}

/** Where something is; the coordinates may come as texts. */
export interface Place {
  latitude?: number | string | null;
  longitude?: number | string | null;
  formattedAddress?: string | null;
}
