/** In a browser their cookies belong to the pages' own sites. */
export const forgetWebPages = () => {};
