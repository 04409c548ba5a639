import type { Style } from '../engine/types';

export const dialogsTheme = (): Style => ({});
