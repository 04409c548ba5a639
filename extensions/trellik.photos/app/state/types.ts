/** What rows, cells and the gallery show. */
export interface Photo {
  source: { uri: string };
  title?: string;
  description?: string;
  /** The place in the list for a record without an id. */
  id: string | number;
  timeUpdated?: string;
}
