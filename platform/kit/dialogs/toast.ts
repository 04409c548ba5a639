/*
 * Holds the one current toast outside React and tells subscribed components when it changes. Where
 * the system shows the toast itself, the store stays untouched.
 */
import { useSyncExternalStore } from 'react';
import { showSystemToast, type ToastDuration } from './showSystemToast';

export interface Toast {
  text: string;
}

const DURATIONS: Record<ToastDuration, number> = { short: 2000, long: 3500 };

let toast: Toast | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function show(next: Toast | undefined) {
  toast = next;
  for (const listener of listeners) listener();
}

/** Shows a short note that goes by itself; a newer one takes its place. */
export function showToast(text: string, duration: ToastDuration = 'short') {
  if (showSystemToast(text, duration)) return;
  // Without this, a toast shown 1500 ms after a short one would vanish after 500 ms, when the
  // older timer fires.
  clearTimeout(timer);
  timer = setTimeout(() => show(undefined), DURATIONS[duration]);
  show({ text });
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useToast = () =>
  useSyncExternalStore(
    subscribe,
    () => toast,
    () => toast,
  );
