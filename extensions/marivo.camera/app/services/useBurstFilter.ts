import { useRef } from 'react';

const BURST_MS = 1000;

/** Passes on the first call of a burst: one after which no other came for a second. */
export function useBurstFilter<Args extends unknown[]>(handler: (...args: Args) => void) {
  const lastCall = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Args) => {
    const now = Date.now();
    const isFirst = now - lastCall.current >= BURST_MS;
    lastCall.current = now;
    if (isFirst) handler(...args);
  };
}
