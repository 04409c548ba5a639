import type { Style } from '../engine/types';

export const pagingTheme = (): Style => ({});
