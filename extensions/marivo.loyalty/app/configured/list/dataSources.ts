import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { isBusy, isError } from '~/platform/resource-store';
import {
  fetchFilteredBounties,
  fetchFilteredContests,
  fetchPurchasesFromActivityFeed,
} from '../../state/actions';
import {
  getFilteredActivityFeed,
  getFilteredBounties,
  getFilteredContests,
} from '../../state/selectors';

export type ListQuery = {
  /** Rows of a page. */
  limit: number;
  /** JSON text, as filter panels give it. */
  filter: string;
  ordering: string;
};

/** Where a configured list takes its rows from. */
export interface GenericDataSource {
  /** The rows under the key of a filter and an order, with their load status. */
  get: (state: unknown, collectionKey: string) => unknown[];
  /** Gives the action that loads the first page; a source without it can't load. */
  fetch?: (query: ListQuery) => AppAction;
  /** Takes the place of the rows' own status. */
  isLoading?: (state: unknown) => boolean;
  isError?: (state: unknown) => boolean;
}

const NO_ROWS: unknown[] = [];
const FALLBACK: GenericDataSource = { get: () => NO_ROWS };

const sources = new Map<string, GenericDataSource>([
  ['REWARDS', { get: getFilteredBounties, fetch: fetchFilteredBounties }],
  ['SWEEPSTAKES', { get: getFilteredContests, fetch: fetchFilteredContests }],
  ['FILTERED_ACTIVITIES', { get: getFilteredActivityFeed, fetch: fetchPurchasesFromActivityFeed }],
]);

/** Lets configured lists show these rows under this name. */
export function registerDataSource(name: string, source: GenericDataSource) {
  sources.set(name, source);
}

const getSource = (name: string) => sources.get(name) ?? FALLBACK;

export const getData = (name: string, state: unknown, collectionKey: string) =>
  getSource(name).get(state, collectionKey);

export const getFetchProvider = (name: string) => getSource(name).fetch;

export const getIsLoading = (name: string, state: unknown, rows: unknown[]) =>
  getSource(name).isLoading?.(state) ?? isBusy(rows);

export const getIsError = (name: string, state: unknown, rows: unknown[]) =>
  getSource(name).isError?.(state) ?? isError(rows);
