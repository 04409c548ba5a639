import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find } from '~/platform/resource-store';
import { PAGE_DATA_SCHEMA, PAGE_SCHEMA } from '../const';

/** The pages of a group, or those without one. */
export const fetchAppPages =
  (groupId = '') =>
  (dispatch: AppDispatch): Promise<unknown> => {
    const query = { type: PAGE_DATA_SCHEMA, group_id: groupId };
    return dispatch(find(PAGE_DATA_SCHEMA, '', groupId ? { query } : undefined));
  };

/** The member's own version of a page. */
export const fetchAppPage =
  (pageId: string) =>
  (dispatch: AppDispatch): Promise<unknown> =>
    dispatch(find(PAGE_SCHEMA, '', { pageId, query: { type: PAGE_SCHEMA } }));
