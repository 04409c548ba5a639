import { LENGTH_OF_A_DOUBLE_PRESS } from '~/platform/device/double-press';

/**
 * For steps that follow each other in one place, where a double press would pass over one that
 * nobody has seen: `isNew` tells that the step has only just come, and `mark` that another comes.
 */
export function createStepGuard() {
  let changed = Number.NEGATIVE_INFINITY;
  return {
    mark() {
      changed = performance.now();
    },
    isNew: () => performance.now() - changed < LENGTH_OF_A_DOUBLE_PRESS,
  };
}
