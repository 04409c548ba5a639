/*
 * Gives the layouts' placeholder picture a name to import it by.
 */
import noImagePlaceholder from './no-image-placeholder.png';

export const assets = { noImagePlaceholder };
