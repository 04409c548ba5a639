import type { Style } from '../engine/types';

export const mediaTheme = (): Style => ({});
