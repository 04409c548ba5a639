import { type EffectCallback, useEffect } from 'react';

/**
 * Runs `effect` once, when the screen or part opens, with what is known then; what it returns runs
 * when that closes.
 */
export function useOnOpen(effect: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: what changes later is no new opening
  useEffect(effect, []);
}
