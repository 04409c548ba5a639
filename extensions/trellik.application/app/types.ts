import type { Settings } from '~/config';

/** One screen of a shortcut: the type that others navigate to and the variant shown for it. */
export interface ScreenEntry {
  canonicalType: string;
  canonicalName: string;
  settings?: Settings | null;
}

/** A node of the app's menu. */
export interface Shortcut {
  id: string;
  canonicalName: string;
  title?: string;
  icon?: string;
  action?: string | null;
  screen?: string;
  screens?: ScreenEntry[];
  settings?: Settings;
  children?: Shortcut[];
  /** Route name of the shortcut's own stack; set by the navigator tree. */
  navigationCanonicalName?: string;
}
