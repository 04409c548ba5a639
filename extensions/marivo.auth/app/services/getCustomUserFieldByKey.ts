/**
 * Picks the first field with the given key, undefined without a match.
 */
export const getCustomUserFieldByKey = <Field extends { key: string }>(
  fields: Field[],
  key: string,
) => fields.find((field) => field.key === key);
