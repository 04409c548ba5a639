import type { Middleware, StoreEnhancer } from 'redux';

const missing = (): never => {
  throw new Error('not built yet');
};

export const enhancers: StoreEnhancer[] = [];
export const middleware: Middleware[] = [];
export const RESTORE = 'persistence/RESTORE';
export const purgeStore: () => Promise<void> = missing;
export const preloadState: () => Promise<void> = missing;
export const flushStore: () => Promise<void> = missing;
export const save: (...path: string[]) => void = () => undefined;
export const restartApp: () => Promise<void> = missing;
