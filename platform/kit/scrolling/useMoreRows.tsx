import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Spinner } from '../containers';
import { kitDefaults } from '../engine/kit';

export interface MoreRowsProps {
  /** Called when the end is reached, once for each length of the list, and for a failed page again. */
  onLoadMore?: () => void;
  /** Whether anything of the list is on its way. */
  loading?: boolean;
  /** Whether the last load failed; rows that are there stay, and the list says so. */
  hasFailed?: boolean;
  /**
   * What the rows answer: a search, a category, an order. With another one the list begins at its
   * top; rows that are loaded again stay where they are.
   */
  question?: string;
}

interface Options extends MoreRowsProps {
  count: number;
  /** Loads the list anew. */
  onRefresh?: () => void;
}

/** What has become of the last request for further rows. */
type Page = 'none' | 'asked' | 'loading' | 'failed';

/** Where nothing begins to load by then, there are no further rows. */
const TIME_TO_BEGIN = 300;

/** Asks for further rows when the end is reached, and says under them what becomes of it. */
export function useMoreRows(options: Options) {
  const { count, loading = false, hasFailed = false, question, onLoadMore, onRefresh } = options;
  const [page, setPage] = useState<Page>('none');
  const askedAt = useRef(0);
  const endWaits = useRef(false);

  // Fewer rows, or rows that load without having been asked for here, are another list.
  const lastCount = useRef(count);
  useEffect(() => {
    if (count < lastCount.current || (loading && page === 'none')) askedAt.current = 0;
    lastCount.current = count;
  }, [count, loading, page]);

  const startOver = useCallback(() => {
    askedAt.current = 0;
    setPage('none');
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what loads for another question is no further page
  useEffect(startOver, [question]);

  const ask = () => {
    askedAt.current = count;
    setPage('asked');
    onLoadMore?.();
  };
  const onEndReached = () => {
    if (!onLoadMore || count === 0 || askedAt.current === count) return;
    // The list reports its end once; it is remembered until whatever loads now has arrived.
    endWaits.current = loading;
    if (!loading) ask();
  };

  const reportEnd = useRef(onEndReached);
  reportEnd.current = onEndReached;
  useEffect(() => {
    if (!loading && endWaits.current) reportEnd.current();
  }, [loading]);

  useEffect(() => {
    if (loading)
      setPage((last) => (last === 'asked' ? 'loading' : last === 'failed' ? 'none' : last));
    else setPage((last) => (last === 'loading' ? (hasFailed ? 'failed' : 'none') : last));
  }, [loading, hasFailed]);
  useEffect(() => {
    if (page !== 'asked') return;
    const timer = setTimeout(
      () => setPage((last) => (last === 'asked' ? 'none' : last)),
      TIME_TO_BEGIN,
    );
    return () => clearTimeout(timer);
  }, [page]);

  const isLoadingMore = loading && (page === 'asked' || page === 'loading');
  const renderFailure = (retry: () => void): ReactNode => kitDefaults.renderLoadFailure?.(retry);
  const isOutdated = hasFailed && !loading && page !== 'failed' && page !== 'loading' && count > 0;
  return {
    onEndReached,
    isLoadingMore,
    /** Stands before rows that could not be loaded anew. */
    notice: isOutdated && onRefresh ? renderFailure(onRefresh) : undefined,
    /** Stands after the rows. */
    ending: isLoadingMore ? (
      <Spinner styleName="md-gutter-vertical" />
    ) : page === 'failed' && count > 0 ? (
      renderFailure(ask)
    ) : undefined,
    /** A list that starts over may ask for the same rows again. */
    startOver,
  };
}
