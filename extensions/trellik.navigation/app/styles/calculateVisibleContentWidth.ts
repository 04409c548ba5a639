import { resolveVariable } from '~/platform/kit';

const MINIMUM = 54;

/** How much of the screen stays visible beside the open drawer. */
export function calculateVisibleContentWidth() {
  const { width, height } = resolveVariable('sizes.window');
  if (width <= height) return MINIMUM;
  return Math.max(MINIMUM, width - Math.max(0.4 * width, 300));
}
