import {
  type ReactNode,
  type RefObject,
  startTransition,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Dimensions, View } from 'react-native';
import { ScrollListeners } from './scrollListeners';

const ROWS_AT_ONCE = 60;
/** Rows are drawn before the member gets there: so many screens ahead. */
const SCREENS_AHEAD = 3;

const getTop = (view: RefObject<View | null>) =>
  new Promise<number | undefined>((resolve) => {
    // A screen behind others has no size.
    const take = (_x: number, y: number, width: number) => resolve(width > 0 ? y : undefined);
    if (view.current) view.current.measureInWindow(take);
    else resolve(undefined);
  });

interface Reach {
  count: number;
  /** Stands before the rows. */
  start?: ReactNode;
  /** Keeps the room of the rows that aren't drawn; missing when all are. */
  rest?: ReactNode;
}

/** How many rows a very long list draws that something else scrolls: more whenever the member comes near. */
export function useRowsInReach(length: number): Reach {
  const listeners = useContext(ScrollListeners);
  const [count, setCount] = useState(ROWS_AT_ONCE);
  const [rowHeight, setRowHeight] = useState(0);
  const start = useRef<View>(null);
  const rest = useRef<View>(null);
  const isWhole = !listeners || count >= length;

  useEffect(() => {
    if (isWhole) return;
    const look = async () => {
      const [top, end] = await Promise.all([getTop(start), getTop(rest)]);
      if (top === undefined || end === undefined) return;
      setRowHeight(Math.round((end - top) / count));
      const isNear = end < SCREENS_AHEAD * Dimensions.get('window').height;
      // Leaves room for presses in between.
      if (isNear) startTransition(() => setCount(count + ROWS_AT_ONCE));
    };
    look();
    listeners.add(look);
    return () => {
      listeners.delete(look);
    };
  }, [isWhole, listeners, count]);

  if (isWhole) return { count: length };
  return {
    count,
    start: <View ref={start} />,
    rest: <View ref={rest} style={{ height: (length - count) * rowHeight }} />,
  };
}
