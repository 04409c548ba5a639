/**
 * Gives a path relative to the page, whatever system is being simulated.
 */
export const getBundledFile = (name: string) => `./${name}`;
