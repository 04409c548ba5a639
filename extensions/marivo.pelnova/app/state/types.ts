import type { DeepLinkPayload } from '../services/links/getDeepLinkAction';

export interface NetInfoStatus {
  isConnected?: boolean | null;
  isInternetReachable?: boolean | null;
  /** The app's verdict: connected, not known to be unreachable, and started in time. */
  isInternetAvailable: boolean;
  appStartTimedOut?: boolean | null;
}

/** A modal that waits for its turn above every screen. */
export interface ModalQueueEntry {
  id: string;
  componentName?: string;
  componentProps?: Record<string, unknown>;
  modalProps?: Record<string, unknown>;
}

export interface ModalQueue {
  isActive: boolean;
  queue: ModalQueueEntry[];
}

/** What the tab bar knows of one menu item, by shortcut id. */
export interface NavigationItem {
  hasBadge: boolean;
  parentShortcutId?: string;
  childrens?: string[];
  /** When the member last looked, as ISO 8601 text. */
  timestamp?: string;
  title?: string;
}

export type NavigationItems = Record<string, NavigationItem>;

export interface BannerSlide {
  order?: number;
  image: string;
  action?: DeepLinkPayload;
}

export interface Banner {
  id: string;
  key?: string;
  slides?: BannerSlide[];
  dimensions?: { width?: number; height?: number };
  metadata?: { autoplay?: boolean; autoplay_timeout?: number | string };
}
