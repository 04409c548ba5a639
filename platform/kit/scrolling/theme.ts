import type { Style } from '../engine/types';

export const scrollingTheme = (): Style => ({});
