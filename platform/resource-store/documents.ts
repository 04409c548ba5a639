import type { Reference, Schema, StoredRecord } from './types';

const toList = (x: unknown): unknown[] => (Array.isArray(x) ? x : x ? [x] : []);

const isRecord = (x: any): x is Reference =>
  typeof x?.type === 'string' && x.id !== undefined && x.id !== null;

/** What a document is about: its records, without those that they only mention. */
export function getMainRecords(document: any): Reference[] {
  const references: Reference[] = [];
  for (const record of toList(document?.data)) {
    if (isRecord(record)) references.push({ type: record.type, id: record.id });
  }
  return references;
}

const sorted = new WeakMap<object, Map<Schema, StoredRecord[]>>();

/** All records of one type in a document. Sorted once, for dozens of storages ask. */
export function getRecordsOfType(document: unknown, type: Schema): StoredRecord[] | undefined {
  if (typeof document !== 'object' || document === null) return undefined;
  let types = sorted.get(document);
  if (!types) {
    types = new Map();
    const { data, included } = document as { data?: unknown; included?: unknown };
    for (const list of [toList(data), toList(included)]) {
      for (const record of list) {
        if (!isRecord(record)) continue;
        const others = types.get(record.type);
        if (others) others.push(record as StoredRecord);
        else types.set(record.type, [record as StoredRecord]);
      }
    }
    sorted.set(document, types);
  }
  return types.get(type);
}

/** The address of the next page, as the server wrote it. */
export function getNextLink(document: any): string | undefined {
  const link = document?.links?.next;
  return (typeof link === 'string' ? link : link?.href) || undefined;
}
