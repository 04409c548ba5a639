/*
 * Reports the browser's wish for less motion once during the call, then after each change; without
 * matchMedia the listener hears nothing.
 */
import type { watchCalm as phones } from './calm';

/** Pages can't know of screen readers. */
export const watchCalm: typeof phones = (listener) => {
  if (typeof matchMedia === 'undefined') return () => {};
  const query = matchMedia('(prefers-reduced-motion: reduce)');
  const update = () => listener(query.matches);
  update();
  query.addEventListener('change', update);
  return () => query.removeEventListener('change', update);
};
