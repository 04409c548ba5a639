import { NO_FILTER_KEY } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { getCollection, getOne } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { AppPage } from './types';

type State = unknown;

const sliceOf = sliceReader<typeof reducer>(ext());

const NO_PAGE: Partial<AppPage> = Object.freeze({});

/** The pages of a group; without one, those that belong to none. */
export const getPages = (state: State, groupKey = '') =>
  getCollection<AppPage>(sliceOf(state).filteredPages[groupKey || NO_FILTER_KEY], state);

/** A page of a group, or an empty record. */
export const getPage = (state: State, pageId: string, groupKey = ''): Partial<AppPage> =>
  getPages(state, groupKey).find(({ id }) => id === pageId) ?? NO_PAGE;

/** The member's own version of a page. */
export const getAppPageById = (state: State, pageId: string) =>
  getOne<AppPage>(sliceOf(state).specificPages[pageId], state);
