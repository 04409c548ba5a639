import type { Style } from '~/platform/kit';

export const createStyles = (): Style => ({});
