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

/** Attributes of `trellik.core.shortcuts`: a node of the menu. */
export interface ShortcutAttributes {
  canonicalName: string;
  title: string;
  /** Empty, an address, or "theme://" and a file name of the active theme. */
  icon: string;
  /** An app action that runs in place of opening the first screen. */
  action: string | null;
  screen: string;
  screens: ShortcutScreen[];
  settings: Record<string, any>;
}

/** The variant that a shortcut shows for a screen type. */
export interface ShortcutScreen {
  canonicalType: string;
  canonicalName: string;
  settings: Record<string, any>;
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
