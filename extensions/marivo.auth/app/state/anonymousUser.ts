/** What a member without an account has entered: laid over the user record, never sent. */
let storage: Record<string, unknown> = {};

export function setCustomUserStorage(fields: Record<string, unknown>) {
  storage = { ...storage, ...fields };
}

export const getCustomUserStorage = () => storage;
