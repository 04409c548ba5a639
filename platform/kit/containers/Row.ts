import { inRow } from '../engine/kit';
import { themedView } from './themedView';

/** One line of a list: a picture or icon, a "vertical" view that takes the free width, an end item. */
export const Row = themedView('Row', inRow);
