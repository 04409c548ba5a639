import type { ThemeAttributes } from '~/config';
import type { Style } from '~/platform/kit';

export type Theme = ThemeAttributes & { id: string };

/** Style functions by the canonical name of their theme. */
export type ThemeResolvers = Record<string, () => Style>;
