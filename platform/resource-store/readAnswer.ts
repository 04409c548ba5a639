import { withoutNull } from '~/platform/http';
import { getResourceConfig } from './registry';
import type { ResourceConfig, Schema } from './types';

const mapUseful = <T>(items: T | T[], take: (item: T) => T | undefined) =>
  Array.isArray(items) ? items.map(take).filter((item) => item !== undefined) : take(items);

function acceptRecords(answer: any, accept: NonNullable<ResourceConfig['accept']>) {
  if (!answer?.data) return answer;
  const take = (record: any) => {
    const attributes = accept({ id: record?.id, ...record?.attributes });
    return attributes && { ...record, attributes };
  };
  return { ...answer, data: mapUseful(answer.data, take) };
}

/** The answer as the store keeps it, and as callers get it. */
export function readAnswer<T>(answer: T, schema: Schema): T {
  const { resourceType, keepsNull, accept } = getResourceConfig(schema) ?? {};
  const cleaned = keepsNull ? answer : withoutNull(answer);
  if (!accept || !cleaned || typeof cleaned !== 'object') return cleaned;
  if (resourceType !== 'JSON') return acceptRecords(cleaned, accept);
  return mapUseful(cleaned, accept as (item: T) => T | undefined) as T;
}
