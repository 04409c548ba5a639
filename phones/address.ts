// @ts-nocheck
/** The stand-in server's address in the built scripts; each run leads it to a server of its own. */
export const BUILT_ADDRESS = 'http://localhost:8787';
