import type { Style } from '../engine/types';

export const picturesTheme = (): Style => ({});
