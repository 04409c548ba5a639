/**
 * Makes an extension's `ext`: without a resource its name, else the name of something that belongs
 * to it.
 */
export const createExt = (name: string) => (resource?: string) =>
  resource ? `${name}.${resource}` : name;
