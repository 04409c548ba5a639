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

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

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
  const emptyRecord = (record: any) => ({
    ...record,
    attributes: empty(record.attributes, nulls),
  });
  const { data, included } = answer as { data: any; included?: any[] };
  return {
    ...answer,
    data: Array.isArray(data) ? data.map(emptyRecord) : emptyRecord(data),
    ...(included && { included: included.map(emptyRecord) }),
  };
}
