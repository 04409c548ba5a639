import type { Reference, Schema, StoredRecord } from './types';

const toList = (x: unknown): unknown[] => (Array.isArray(x) ? x : x ? [x] : []);

/** What may be read from an answer in the JSON:API format; a server may send anything. */
interface Document {
  data?: unknown;
  included?: unknown;
  links?: { next?: string | { href?: string } | null } | null;
}

function isRecord(x: unknown): x is Reference {
  const { type, id } = (x ?? {}) as Partial<Reference>;
  return typeof type === 'string' && id !== undefined && id !== null;
}

/** What a document is about: its records, without those that they only mention. */
export function getMainRecords(document: unknown): Reference[] {
  const references: Reference[] = [];
  let type: Schema = '';
  for (const record of toList((document as Document | null)?.data)) {
    if (!isRecord(record)) continue;
    // Equal types become one text, which is quicker to look up when the list is read.
    if (record.type !== type) type = record.type;
    references.push({ type, id: record.id });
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
    const { data, included } = document as Document;
    let last: Schema | undefined;
    let others: StoredRecord[] = [];
    for (const list of [toList(data), toList(included)]) {
      for (const record of list) {
        if (!isRecord(record)) continue;
        // Most are of the same type as the one before: comparing is quicker than looking up.
        if (record.type !== last) {
          last = record.type;
          others = types.get(last) ?? [];
          types.set(last, others);
        }
        others.push(record as StoredRecord);
      }
    }
    sorted.set(document, types);
  }
  return types.get(type);
}

/** The address of the next page, as the server wrote it. */
export function getNextLink(document: unknown): string | undefined {
  const link = (document as Document | null)?.links?.next;
  return (typeof link === 'string' ? link : link?.href) || undefined;
}
