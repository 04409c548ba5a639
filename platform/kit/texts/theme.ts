import type { Style } from '../engine/types';

export const textsTheme = (): Style => ({});
