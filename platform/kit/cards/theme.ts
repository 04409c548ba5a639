import type { Style } from '../engine/types';

export const cardsTheme = (): Style => ({});
