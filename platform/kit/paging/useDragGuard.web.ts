/*
 * Remembers where the pointer went down and swallows the click that follows if it ends too far
 * away. Both listeners run in the capture phase, so the click is stopped before it reaches the
 * pages inside.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { useDragGuard as phones } from './useDragGuard';

/**
 * In pixels, measured in a straight line: 6 across and 8 down make 10 and still count as a press.
 */
const TOLERANCE = 10;

export const useDragGuard: typeof phones = () => {
  const view = useRef<View>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!element) return;
    let start = { x: 0, y: 0 };
    const press = ({ clientX: x, clientY: y }: PointerEvent) => {
      start = { x, y };
    };
    const click = (event: MouseEvent) => {
      const distance = Math.hypot(event.clientX - start.x, event.clientY - start.y);
      // A click by the keyboard has no place.
      if (event.detail === 0 || distance <= TOLERANCE) return;
      event.stopPropagation();
      event.preventDefault();
    };
    element.addEventListener('pointerdown', press, true);
    element.addEventListener('click', click, true);
    return () => {
      element.removeEventListener('pointerdown', press, true);
      element.removeEventListener('click', click, true);
    };
  }, []);
  return view;
};
