import { ext as application } from '~/extensions/trellik.application/app/const';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import {
  getExtensionServiceUrl,
  getShortcut,
} from '~/extensions/trellik.application/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find, next } from '~/platform/resource-store';

const PAGE_LIMIT = 20;
/** An empty content type keeps the store from naming its own. */
const headers = { Accept: 'application/vnd.api+json', 'Content-Type': '' };

/** Outside feeds are read by a service of the platform. */
export function buildFeedUrl(state: unknown, schema: string): string {
  const proxy = getExtensionServiceUrl(state, application(), 'proxy');
  return `${proxy}/v1/apps/${getAppId()}/proxy/resources/${schema}{?query*}`;
}

/** Loads the feed whose address the menu entry names. */
export const loadFeed =
  (schema: string, tag: string, shortcutId: string, { pageLimit = 0 } = {}) =>
  (dispatch: AppDispatch, getState: () => object) => {
    const state = getState();
    const description = { schema, request: { endpoint: buildFeedUrl(state, schema), headers } };
    const query = {
      'filter[url]': getShortcut(state, shortcutId)?.settings?.feedUrl,
      'page[limit]': pageLimit || PAGE_LIMIT,
    };
    return dispatch(find(description, tag, { query }));
  };

/** Puts the next page behind the items that are there. */
export const loadNextFeedPage =
  (feed: object, options: object = {}, extraHeaders: Record<string, string> = {}) =>
  (dispatch: AppDispatch): void => {
    const request = { headers: { ...headers, ...extraHeaders } };
    // A failure shows in the feed.
    Promise.resolve(dispatch(next(feed, true, { ...options, request }))).catch(() => undefined);
  };
