/** In a browser they belong to the pages' own sites. */
export const forgetPageCookies = () => {};
