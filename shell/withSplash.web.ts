import type { withSplash as phones } from './withSplash';

/** The page has the picture from the first moment on. */
export const withSplash: typeof phones = (App) => App as ReturnType<typeof phones>;
