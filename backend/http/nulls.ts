import { isRecord } from '~/backend/isRecord';

/** What no record does without. */
const NEEDED = [
  'accepted_tos_version',
  'id',
  'type',
  'key',
  'success',
  'client',
  'access_token',
  'pelnova_auth_token',
];

/** How much of an answer is null: every field of its records, or every value at any depth. */
export type Nulls = 'fields' | 'values';

function empty(value: unknown, nulls: Nulls, depth = 0): unknown {
  if (Array.isArray(value)) return value.map((item) => empty(item, nulls, depth));
  if (!isRecord(value) || (nulls === 'fields' && depth > 0)) return null;
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => [
      key,
      NEEDED.includes(key) ? field : empty(field, nulls, depth + 1),
    ]),
  );
}

/** The answer with null for whatever a backend may leave empty. Its form stays. */
export function withNulls(answer: unknown, nulls: Nulls): unknown {
  if (!isRecord(answer) || !('data' in answer)) return empty(answer, nulls);
  const emptyRecords = (part: unknown): unknown => {
    if (Array.isArray(part)) return part.map(emptyRecords);
    return isRecord(part) ? { ...part, attributes: empty(part.attributes, nulls) } : part;
  };
  const { data, included } = answer;
  return {
    ...answer,
    data: emptyRecords(data),
    ...(included ? { included: emptyRecords(included) } : {}),
  };
}
