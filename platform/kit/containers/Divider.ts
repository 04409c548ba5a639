import { themedView } from './themedView';

/** Space between two blocks; with a variant a line, or a band with a caption. */
export const Divider = themedView('Divider');
