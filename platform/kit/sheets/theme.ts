import type { Style } from '../engine/types';

export const sheetsTheme = (): Style => ({});
