/*
 * Opens the target of a banner's slide by handing an action to the resolver, with the origin
 * 'settings'. A list of shortcuts makes up the action directly; everything else is translated by
 * getDeepLinkAction.
 */
import { isNonEmptyArray } from '../format/text';
import { type DeepLinkPayload, getDeepLinkAction } from './getDeepLinkAction';
import { resolveDeepLinkNavigation } from './resolveDeepLinkNavigation';
import { addLinkToken } from './webViewUrls';

/** Opens what a banner's slide leads to: its shortcut, else its screen or page. */
export function openBannerTarget(action?: DeepLinkPayload | null) {
  if (typeof action !== 'object' || action === null || Object.keys(action).length === 0) return;
  const url = action.url && addLinkToken(action.url, 'pn_token');
  // Ids given as JSON text do not pass here; getDeepLinkAction parses them below.
  if (isNonEmptyArray(action.shortcut_ids)) {
    const target = {
      shortcutIds: action.shortcut_ids as string[],
      props: { ...(action.props as object), url },
      childName: action.child_name ?? '',
      childShortcutIds: (action.child_shortcut_ids as string[]) ?? [],
      childProps: (action.child_props as Record<string, unknown>) ?? {},
      screen: action.screen ?? '',
    };
    resolveDeepLinkNavigation(target, 'settings');
    return;
  }
  // An explicit type wins over the address, which alone means a web page.
  const openType = action.open_type || (url ? 'web_view' : undefined);
  resolveDeepLinkNavigation(getDeepLinkAction({ ...action, url, open_type: openType }), 'settings');
}
