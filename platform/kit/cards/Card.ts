import { themedView } from '../containers/themedView';

/** A framed box for one thing in a grid or a list. */
export const Card = themedView('Card');
