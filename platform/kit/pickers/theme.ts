import type { Style } from '../engine/types';

export const pickersTheme = (): Style => ({});
