import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { useDragGuard as phones } from './useDragGuard';

const TOLERANCE = 10;

export const useDragGuard: typeof phones = () => {
  const view = useRef<View>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!element) return;
    let startX = 0;
    const start = (event: PointerEvent) => {
      startX = event.clientX;
    };
    const click = (event: MouseEvent) => {
      // A click by the keyboard has no place.
      if (event.detail === 0 || Math.abs(event.clientX - startX) <= TOLERANCE) return;
      event.stopPropagation();
      event.preventDefault();
    };
    element.addEventListener('pointerdown', start, true);
    element.addEventListener('click', click, true);
    return () => {
      element.removeEventListener('pointerdown', start, true);
      element.removeEventListener('click', click, true);
    };
  }, []);
  return view;
};
