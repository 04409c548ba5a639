import { type ComponentType, useRef } from 'react';

/**
 * Picks the animated primitive only for styles that hold an animated value: it costs twice as
 * much. Once picked it stays, so that the end of an animation does not mount the children anew.
 */
export function useDrawnRoot<Props>(
  Plain: ComponentType<Props>,
  Animated: ComponentType<Props>,
  isAnimated: boolean,
): ComponentType<Props> {
  const wasAnimated = useRef(isAnimated);
  if (isAnimated) wasAnimated.current = true;
  return wasAnimated.current ? Animated : Plain;
}
