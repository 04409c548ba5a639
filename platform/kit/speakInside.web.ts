import type { speakInside as phones } from './speakInside';

/** Browsers name the press area itself. */
export const speakInside: typeof phones = () => ({});
