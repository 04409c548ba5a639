/*
 * Slides a sheet by `translateY`, where 0 is fully open and a larger offset lies further down.
 * Over a list it comes in on mount, dims what is behind and ends with `onClose`. Elsewhere it
 * moves between its header and full height, for which the caller has to attach `onLayout`, as the
 * collapsed offset comes from the measured height.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Dimensions, type LayoutChangeEvent } from 'react-native';
import { useBackButton, usesNativeDriver } from '~/platform/kit';

const DURATION = 300;
const OUT_OF_SIGHT = 800;
const HEADER_HEIGHT = 108;
const DIMMED = 0.3;

/** What a sheet leaves free above itself. */
const ROOM_ABOVE = 200;

interface Options {
  /** Opens over a list and dims it; else only its header shows until it is pressed. */
  showInList: boolean;
  onClose?: () => void;
}

/** Moves the sheet of one place. */
export function usePlaceSheet({ showInList, onClose }: Options) {
  const [maxHeight] = useState(() => Dimensions.get('window').height - ROOM_ABOVE);
  const [translateY] = useState(() => new Animated.Value(OUT_OF_SIGHT));
  const [overlayOpacity] = useState(() => new Animated.Value(0));
  const [isOpen, setOpen] = useState(showInList);
  const collapsedAt = useRef(0);

  const move = useCallback(
    (offset: number, opacity = 0) => {
      const timing = { duration: DURATION, useNativeDriver: usesNativeDriver };
      Animated.parallel([
        Animated.timing(translateY, { ...timing, toValue: offset }),
        Animated.timing(overlayOpacity, { ...timing, toValue: opacity }),
      ]).start();
    },
    [translateY, overlayOpacity],
  );

  useEffect(() => {
    if (showInList) move(0, DIMMED);
  }, [showInList, move]);

  const toggle = () => {
    if (!showInList) {
      move(isOpen ? collapsedAt.current : 0);
    } else if (isOpen) {
      // In a window 800 high `maxHeight` is 600, so the sheet moves down by 605 while the dimming
      // fades. `onClose` waits for the same 300 ms, or the sheet could vanish in mid-slide.
      move(maxHeight + 5);
      setTimeout(() => onClose?.(), DURATION);
    }
    setOpen(!isOpen);
  };
  useBackButton(showInList && isOpen, toggle);

  return {
    maxHeight,
    translateY,
    overlayOpacity,
    isOpen,
    toggle,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      if (showInList) return;
      // A sheet 500 high gets the offset 392, which leaves 108 of it in view. An open sheet stays
      // where it is and uses the new offset at the next toggle.
      collapsedAt.current = nativeEvent.layout.height - HEADER_HEIGHT;
      if (!isOpen) move(collapsedAt.current);
    },
  };
}
