import {
  addTokenPlaceholderOnWhiteListMatch,
  navigateToWebviewScreen,
  WEBVIEW_TOKEN_PASS_QUERY_PLACEHOLDER,
} from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';

/**
 * Opens the link of a scanned code. The member's login goes along only to a host that the pattern
 * names: whoever made the code must not get it by writing the placeholder into it.
 */
export function openScannedLink(link: string, pattern: unknown, webViewProps: object = {}) {
  const url = link.replaceAll(WEBVIEW_TOKEN_PASS_QUERY_PLACEHOLDER, encodeURIComponent);
  navigateToWebviewScreen({
    url: addTokenPlaceholderOnWhiteListMatch(url, pattern),
    ...webViewProps,
  });
}
