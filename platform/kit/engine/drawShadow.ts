import type { Style } from './types';

/** Phones draw `elevation` and the shadow properties themselves. */
export const drawShadow = (style: Style): Style => style;
