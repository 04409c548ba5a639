/**
 * Gives false whatever the colour, so browsers get no ripple.
 */
export const getRippleBackground = (_colour: string): false => false;
