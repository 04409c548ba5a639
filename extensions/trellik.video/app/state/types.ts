export interface Video {
  id: string;
  name?: string;
  description?: string;
  video?: { url?: string; thumbnailurl?: string };
  /** Shown as it is. */
  duration?: string;
  timeCreated?: string;
}
