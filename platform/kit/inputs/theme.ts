import type { Style } from '../engine/types';

export const inputsTheme = (): Style => ({});
