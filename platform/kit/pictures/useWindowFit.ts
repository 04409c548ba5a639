import { useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { type Style, WINDOW_WIDTH } from '../engine/kit';

function subscribe(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}
const getWidth = () => Dimensions.get('window').width;
const subscribeToNothing = () => () => undefined;

/**
 * The area of a picture as wide as the window. The theme has counted with the window at the start;
 * unfolding, turning and pop-up windows change it.
 */
export function useWindowFit(area: Style): Style {
  const isWhole = area.width === WINDOW_WIDTH;
  const width = useSyncExternalStore(isWhole ? subscribe : subscribeToNothing, getWidth);
  if (!isWhole || width === WINDOW_WIDTH) return area;
  const { height } = area;
  return {
    ...area,
    width,
    height: typeof height === 'number' ? (height * width) / WINDOW_WIDTH : height,
  };
}
