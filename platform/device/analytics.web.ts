/*
 * Writes analytics calls to the simulated device's record; events before the first `build` are
 * dropped, and further builds change nothing.
 */
import { record } from '../device/simulated-device';
import type { AnalyticsOptions } from './analytics';

let isRunning = false;

export function build(options: AnalyticsOptions) {
  if (isRunning) return;
  isRunning = true;
  record('analytics', 'build', options);
}

export function logEvent(name: string, parameters: Record<string, unknown> = {}) {
  // A shallow copy keeps later changes to the caller's object out of the record.
  if (isRunning) record('analytics', 'logEvent', name, { ...parameters });
}
