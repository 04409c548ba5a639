import { themedView } from './themedView';

/** Holds other components; its variants lay them out and space them. */
export const View = themedView('View');
