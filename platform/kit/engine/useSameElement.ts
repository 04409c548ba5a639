import { isValidElement, type ReactNode, useRef } from 'react';

/** Whether both draw the same: equal elements, down to the same values and functions. */
function drawsSame(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((part, index) => drawsSame(part, b[index]));
  }
  if (!isValidElement<object>(a) || !isValidElement<object>(b)) return false;
  if (a.type !== b.type || a.key !== b.key) return false;
  const props = new Map(Object.entries(a.props));
  const others = Object.entries(b.props);
  return (
    others.length === props.size &&
    others.every(([name, value]) => props.has(name) && drawsSame(props.get(name), value))
  );
}

/**
 * For content that is asked for again whenever something around it changes: while it would look the
 * same it stays the same element, and React draws nothing inside it again.
 */
export function useSameElement<Element extends ReactNode>(element: Element): Element {
  const shown = useRef(element);
  if (!drawsSame(shown.current, element)) shown.current = element;
  return shown.current;
}
