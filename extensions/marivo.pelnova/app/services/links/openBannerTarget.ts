import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { isNonEmptyArray } from '../format/text';
import { getApp } from '../getApp';
import { type DeepLinkPayload, getDeepLinkAction } from './getDeepLinkAction';
import { resolveDeepLinkNavigation } from './resolveDeepLinkNavigation';
import { addTokenPlaceholderOnWhiteListMatch } from './webViewUrls';

function addLinkToken(url?: string) {
  const loyalty = getPelnaSettings(getApp().getStore()?.getState(), 'loyalty');
  return url && loyalty?.link_token_enabled === true
    ? addTokenPlaceholderOnWhiteListMatch(
        url,
        loyalty.link_token_whitelist,
        loyalty.link_token_name ?? 'pn_token',
      )
    : url;
}

/** Opens what a banner's slide leads to: its shortcut, else its screen or page. */
export function openBannerTarget(action?: DeepLinkPayload | null) {
  if (typeof action !== 'object' || action === null || Object.keys(action).length === 0) return;
  const url = addLinkToken(action.url);
  if (isNonEmptyArray(action.shortcut_ids)) {
    const target = {
      shortcutIds: action.shortcut_ids as string[],
      props: { ...(action.props as object), url },
      childName: action.child_name ?? '',
      childShortcutIds: (action.child_shortcut_ids as string[]) ?? [],
      childProps: (action.child_props as object) ?? {},
      screen: action.screen ?? '',
    };
    resolveDeepLinkNavigation(target, 'settings');
    return;
  }
  const openType = action.open_type || (url ? 'web_view' : undefined);
  resolveDeepLinkNavigation(getDeepLinkAction({ ...action, url, open_type: openType }), 'settings');
}
