/** The app's configuration as the app-builder platform delivers it: one record and all it refers to. */
export interface ConfigurationDocument {
  data: ConfigurationRecord;
  included: ConfigurationRecord[];
}

/** What a client has set for an extension, a screen, a menu entry or a theme; each reads its own. */
// biome-ignore lint/suspicious/noExplicitAny: only who reads a setting knows what it holds
export type Settings = Record<string, any>;

export interface ConfigurationRecord {
  type: string;
  id: string;
  attributes: Settings;
  relationships?: Record<string, { data: RecordReference | RecordReference[] }>;
}

export interface RecordReference {
  type: string;
  id: string;
}

/** Attributes of `trellik.core.themes`. */
export interface ThemeAttributes {
  /** Key of the theme's style function. */
  canonicalName: string;
  title: string;
  /** Address that the names of `iconsIncluded` are appended to. */
  icons: string;
  iconsIncluded: string[];
  settings?: { variables?: Settings };
}
