import type { Style } from '../engine/types';

export const htmlTheme = (): Style => ({});
