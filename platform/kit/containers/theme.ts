import type { Style } from '../engine/types';

export const containersTheme = (): Style => ({});
