/** The app's configuration as the app-builder platform delivers it: one record and all it refers to. */
export interface ConfigurationDocument {
  data: ConfigurationRecord;
  included: ConfigurationRecord[];
}

export interface ConfigurationRecord<Attributes = Record<string, any>> {
  type: string;
  id: string;
  attributes: Attributes;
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
  settings?: { variables?: Record<string, any> };
}
