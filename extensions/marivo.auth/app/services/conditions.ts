/** "user.gender" or "custom_user_field.newsletter", and the values that let it hold. */
export interface Condition {
  key?: string;
  allowed_values?: unknown[];
}

/** Gives what the member has entered; the empty text when there is nothing. */
export interface MemberValues {
  user(name: string): unknown;
  customUserField(key: string): unknown;
}

function readValue(key: string, values: MemberValues) {
  const path = key.split('.');
  const name = path.at(-1)!;
  if (path[0] === 'user') return values.user(name);
  return path[0] === 'custom_user_field' ? values.customUserField(name) : '';
}

const isMet = ({ key, allowed_values: allowed }: Condition, values: MemberValues) =>
  typeof key === 'string' &&
  key !== '' &&
  Array.isArray(allowed) &&
  allowed.includes(readValue(key, values));

/** One condition that holds is enough; without any, nothing holds. */
export const isAnyConditionMet = (conditions: unknown, values: MemberValues) =>
  Array.isArray(conditions) && conditions.some((condition) => isMet(condition, values));
