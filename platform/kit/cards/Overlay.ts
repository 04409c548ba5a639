import { themedView } from '../containers/themedView';

/** A dark layer over a picture; in a tile, the small label of a price. */
export const Overlay = themedView('Overlay');
