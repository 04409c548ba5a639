/** Numbers and flags count as empty, since the backend serves a member's attributes as text. */
export const isEmptyValue = (value: unknown) =>
  typeof value === 'string'
    ? value === ''
    : typeof value !== 'object' || value === null || Object.keys(value).length === 0;
