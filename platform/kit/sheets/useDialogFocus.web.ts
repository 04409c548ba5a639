/*
 * Keeps the keyboard inside an open layer by making everything around it inert, up to the body.
 * Opening moves the focus to the dialog inside; closing or unmounting undoes it all and gives the
 * focus back.
 */
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { useDialogFocus as phones } from './useDialogFocus';

/** All that lies beside the element, at any depth, and isn't out of reach already. */
function* getSurroundings(element: Element): Generator<HTMLElement> {
  for (let inner = element; inner.parentElement; inner = inner.parentElement) {
    for (const other of inner.parentElement.children) {
      // What is inert already belongs to someone else, such as a hidden tab page, and must stay so
      // after closing.
      if (other !== inner && other instanceof HTMLElement && !other.inert) yield other;
    }
    if (inner.parentElement === document.body) return;
  }
}

export const useDialogFocus: typeof phones = (isOpen, close) => {
  const view = useRef<View>(null);
  // Holds the newest function, so that another one doesn't run the effect again and move the
  // focus.
  const onEscape = useRef(close);
  onEscape.current = close;
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    // Read before anything turns inert, since that takes the focus away.
    const before = document.activeElement as HTMLElement | null;
    const surroundings = [...getSurroundings(element)];
    for (const other of surroundings) other.inert = true;
    element.querySelector<HTMLElement>('[role="dialog"]')?.focus({ preventScroll: true });
    const press = (event: KeyboardEvent) => event.key === 'Escape' && onEscape.current();
    document.addEventListener('keydown', press);
    return () => {
      document.removeEventListener('keydown', press);
      // Before the focus returns: an inert element can't take it.
      for (const other of surroundings) other.inert = false;
      before?.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return view;
};
