import { createContext, useContext, useState } from 'react';

type Listeners = Set<() => void>;

/** Called at each movement of the vertical scroller around. */
export const ScrollListeners = createContext<Listeners | undefined>(undefined);

/** Those of a scroller, for its content. What stands in a sideways one still moves with the outer one. */
export function useScrollListeners(vertical: boolean): Listeners | undefined {
  const outer = useContext(ScrollListeners);
  const [own] = useState<Listeners>(() => new Set());
  return vertical ? own : outer;
}
