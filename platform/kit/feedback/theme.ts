import type { Style } from '../engine/types';

export const feedbackTheme = (): Style => ({});
