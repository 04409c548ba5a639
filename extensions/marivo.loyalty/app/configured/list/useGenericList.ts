import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { SortManager } from '~/extensions/marivo.core-ui/app/services/SortManager';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { getListState, next } from '~/platform/resource-store';
import { assembleFilterKey } from '../../state/filterKeys';
import { getData, getFetchProvider, getIsError, getIsLoading } from './dataSources';
import { FilterManager } from './FilterManager';

interface Options {
  configurationKey: string;
  dataType: string;
  pageSize: number;
  /** Whether its tab is selected, where it stands in one. */
  isVisible: boolean;
  /** The filter panel tells at the start what to load. */
  waitsForFilter: boolean;
}

const getQuery = (key: string) => ({
  filter: FilterManager.getFilter(key),
  ordering: SortManager.get(key),
});

/** The rows of a configured list under its filter and order, and the ways to load them. */
export function useGenericList({
  configurationKey,
  dataType,
  pageSize,
  isVisible,
  waitsForFilter,
}: Options) {
  const dispatch = useAppDispatch();
  const [query, setQuery] = useState(() => getQuery(configurationKey));
  const [isLoadingNext, setLoadingNext] = useState(false);
  const isWaiting = useRef(waitsForFilter);

  const collectionKey = assembleFilterKey(query.filter, query.ordering);
  const rows = useSelector((state: unknown) => getData(dataType, state, collectionKey));
  const isLoading = useSelector((state: unknown) => getIsLoading(dataType, state, rows));
  const hasFailed = useSelector((state: unknown) => getIsError(dataType, state, rows));
  const fetch = getFetchProvider(dataType);

  const load = () => {
    const current = getQuery(configurationKey);
    setQuery(current);
    if (fetch) dispatch(fetch({ limit: pageSize, ...current }));
  };

  useLoadWhenDue(
    (state) => getData(dataType, state, collectionKey),
    () => fetch!({ limit: pageSize, ...query }),
    isVisible && fetch !== undefined && !isWaiting.current,
  );

  const loadNext = async () => {
    setLoadingNext(true);
    await dispatch(next(rows)).catch(() => undefined);
    setLoadingNext(false);
  };

  return {
    rows,
    isLoading,
    isLoadingNext,
    hasFailed,
    /** Whether there can still come something that never came. */
    isPending: Boolean(fetch) && getListState(rows) === 'loading',
    load,
    loadNext,
    /** For a new filter or order: first the sheet closes. */
    loadLater() {
      afterInteractions(() => {
        isWaiting.current = false;
        load();
      });
    },
  };
}
