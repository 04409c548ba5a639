import { useEffect, useRef, useState } from 'react';

interface Options {
  /** How many rows there are. */
  length: number;
  loading: boolean;
  onLoadMore?: () => void;
}

/** Asks for further rows when the end is reached, and knows whether it is them that load. */
export function useMoreRows({ length, loading, onLoadMore }: Options) {
  const [isAsking, setIsAsking] = useState(false);
  const askedAt = useRef(0);
  const endWaits = useRef(false);

  const onEndReached = () => {
    if (!onLoadMore || length === 0 || askedAt.current === length) return;
    // The list reports its end once; it is remembered until whatever loads now has arrived.
    endWaits.current = loading;
    if (loading) return;
    askedAt.current = length;
    setIsAsking(true);
    onLoadMore();
  };

  const reportEnd = useRef(onEndReached);
  reportEnd.current = onEndReached;
  useEffect(() => {
    if (!loading && endWaits.current) reportEnd.current();
  }, [loading]);

  // Where nothing begins to load there are no further rows, and the next loading is a refresh.
  useEffect(() => {
    if (!isAsking || loading) return;
    const timer = setTimeout(() => setIsAsking(false), 300);
    return () => clearTimeout(timer);
  }, [isAsking, loading]);

  return {
    onEndReached,
    isLoadingMore: isAsking && loading,
    /** A list that starts over may ask for the same rows again. */
    startOver: () => {
      askedAt.current = 0;
      setIsAsking(false);
    },
  };
}
