import type { Style } from '../engine/types';

export const mapsTheme = (): Style => ({});
