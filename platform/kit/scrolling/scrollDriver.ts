import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useRef } from 'react';
import { Animated } from 'react-native';

/** How far the screen in front is scrolled, in points. Headers draw their colours from it. */
const driver = new Animated.Value(0);

export const useScrollDriver = (): Animated.Value => driver;

/** Only the outermost vertical scroller of a screen moves the driver: false inside one, and in layers. */
export const FeedsDriver = createContext(true);

/** The same question for what a scroller holds: sideways ones don't count. */
export const useFeedsDriverInside = (vertical: boolean): boolean =>
  useContext(FeedsDriver) && !vertical;

interface Scroller {
  offset: number;
  scrolledAt: number;
}

/** The scroller whose offset the driver shows. */
let shown: Scroller | undefined;

function show(scroller: Scroller) {
  shown = scroller;
  driver.setValue(scroller.offset);
}

/** Connects a scroller to the driver while its screen has the focus. Gives the function that takes its offset. */
export function useDriverFeed(vertical: boolean): (offset: number) => void {
  const feeds = useContext(FeedsDriver) && vertical;
  const navigation = useContext(NavigationContext);
  const scroller = useRef<Scroller>({ offset: 0, scrolledAt: 0 }).current;

  useEffect(() => {
    if (!feeds) return;
    // Of several scrollers on a screen the one that was moved last counts.
    const start = () => {
      if (!shown || shown.scrolledAt <= scroller.scrolledAt) show(scroller);
    };
    const stop = () => {
      if (shown !== scroller) return;
      shown = undefined;
      driver.setValue(0);
    };
    if (!navigation || navigation.isFocused()) start();
    const removeFocus = navigation?.addListener('focus', start);
    const removeBlur = navigation?.addListener('blur', stop);
    return () => {
      removeFocus?.();
      removeBlur?.();
      stop();
    };
  }, [feeds, navigation, scroller]);

  return (offset) => {
    scroller.offset = offset;
    scroller.scrolledAt = performance.now();
    if (feeds && (!navigation || navigation.isFocused())) show(scroller);
  };
}
