import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { translateShortcutTitle } from '~/extensions/trellik.navigation/app/services/shortcuts';
import { isSystemAddress } from '~/platform/device/addresses';
import { openURL as openOutside } from '~/platform/device/links';
import { ext } from '../const';

export interface UrlSource {
  uri: string;
  headers?: Record<string, string>;
  [field: string]: unknown;
}

/**
 * Shows a page above the app, by default with a button to share it. Calls, mails and messages are the
 * system's.
 */
export function openURL(
  url: string | UrlSource,
  title?: string,
  showNavigationToolbar = true,
  requireGeolocationPermission = false,
  webViewProps: Record<string, unknown> = {},
  params: Record<string, unknown> = {},
  { showSharing }: { showSharing?: boolean | null } = {},
) {
  if (isSystemAddress(url)) {
    openOutside(url).catch(() => console.warn('The address could not be opened'));
    return;
  }
  openInModal(ext(showSharing === false ? 'WebViewScreen' : 'WebViewWithShareScreen'), {
    url,
    title,
    showNavigationToolbar,
    requireGeolocationPermission,
    webViewProps,
    ...params,
  });
}

/** A menu item's action: shows its address above the app. */
export const openShortcutURL = (shortcut: Shortcut) =>
  openURL(shortcut.settings?.url ?? '', translateShortcutTitle(shortcut));
