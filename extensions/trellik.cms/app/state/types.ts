/** A folder of content records of one schema. */
export interface Category {
  id: string;
  name?: string;
}

export interface Picture {
  url?: string;
}

/** Where something is; the coordinates may come as texts. */
export interface Place {
  latitude?: number | string;
  longitude?: number | string;
  formattedAddress?: string;
}
