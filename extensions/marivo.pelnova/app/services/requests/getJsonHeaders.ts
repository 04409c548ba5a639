const JSON_TYPE = 'application/json';

/** Headers of a call that sends and gets JSON in the name of the token's owner. */
export const getJsonHeaders = (token?: string | null) => ({
  Accept: JSON_TYPE,
  'Content-Type': JSON_TYPE,
  Authorization: `Token ${token ?? ''}`,
});
