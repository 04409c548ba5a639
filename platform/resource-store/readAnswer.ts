/*
 * Turns a parsed body into what the store keeps. Nulls go first, unless the configuration keeps
 * them; then `accept` may change or drop items, which are the answer itself for JSON resources and
 * the attributes of the records in `data` for others.
 */
import { withoutNull } from '~/platform/http';
import { getResourceConfig } from './registry';
import type { ResourceConfig, Schema, StoredRecord } from './types';

type Accept = NonNullable<ResourceConfig['accept']>;

/**
 * An unaccepted item vanishes from a list, but a single one becomes undefined.
 */
const mapUseful = <T>(items: T | T[], take: (item: T) => object | undefined) =>
  Array.isArray(items) ? items.map(take).filter((item) => item !== undefined) : take(items);

function acceptRecords(answer: { data?: StoredRecord | StoredRecord[] }, accept: Accept) {
  if (!answer.data) return answer;
  const take = (record: StoredRecord) => {
    const attributes = accept({ id: record.id, ...record.attributes });
    return attributes && { ...record, attributes };
  };
  return { ...answer, data: mapUseful(answer.data, take) };
}

/** The answer as the store keeps it, and as callers get it. */
export function readAnswer(answer: unknown, schema: Schema): unknown {
  const { resourceType, keepsNull, accept } = getResourceConfig(schema) ?? {};
  const cleaned = keepsNull ? answer : withoutNull(answer);
  if (!accept || typeof cleaned !== 'object' || cleaned === null) return cleaned;
  return resourceType === 'JSON' ? mapUseful(cleaned, accept) : acceptRecords(cleaned, accept);
}
