import { themedView } from './themedView';

/** A whole page. */
export const Screen = themedView('Screen');
