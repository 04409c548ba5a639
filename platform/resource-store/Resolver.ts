/*
 * Reads go round in a circle: read asks combine for a record's relationships, and these lead
 * through readReference back to read. The two weak maps outlast a single Resolver and carry
 * results from one snapshot to the next, while above and isCut describe only the read that is
 * under way.
 */
import { type FlatRecord, flatten, flattenOnce } from './records';
import type { Snapshot } from './storages';
import type { Id, Reference, Schema, StoredRecord } from './types';

interface Known {
  value: FlatRecord;
  snapshot: Snapshot;
  /** Something inside names a record further up, so the value fits no other place. */
  isCut: boolean;
}

const knownRecords = new WeakMap<StoredRecord, Known>();
/**
 * Leads from a flat value back to its record, so that a value from an earlier read is reused only
 * for the record it was made of.
 */
const origins = new WeakMap<object, StoredRecord>();

/**
 * Puts related records in place of their references, at any depth. Gives the
 * object of an earlier read wherever nothing inside has changed.
 */
export class Resolver {
  private readonly above: StoredRecord[] = [];
  private isCut = false;

  constructor(private readonly snapshot: Snapshot) {}

  find(type: Schema, id: Id): StoredRecord | undefined {
    // An id such as "constructor" must not find what the object inherits.
    const records = this.snapshot.get(type);
    return records && Object.hasOwn(records, id) ? records[id] : undefined;
  }

  read(record: StoredRecord, before?: unknown): FlatRecord {
    if (!record.relationships) return flattenOnce(record);
    let known = knownRecords.get(record);
    if (known?.isCut && this.above.length > 0) known = undefined;
    if (known?.snapshot === this.snapshot) return known.value;
    const old = known?.value ?? (origins.get(before as object) === record ? before : undefined);

    const wasCut = this.isCut;
    // Starts afresh so that the flag speaks for this record alone; the old value is joined in
    // again below, because a cut inside also concerns the records above. If A names B and B names
    // A, reading A leaves a reference to A inside B: B isn't remembered, A is, marked as cut.
    this.isCut = false;
    const value = this.combine(record, old as FlatRecord | undefined);
    if (!this.isCut || this.above.length === 0) {
      knownRecords.set(record, { value, snapshot: this.snapshot, isCut: this.isCut });
    }
    this.isCut ||= wasCut;
    return value;
  }

  private combine(record: StoredRecord, old: FlatRecord | undefined): FlatRecord {
    const { relationships } = record;
    const related: FlatRecord = {};
    let isSame = old !== undefined;
    this.above.push(record);
    for (const name in relationships) {
      const { data } = relationships[name];
      if (data === undefined) continue;
      related[name] = Array.isArray(data)
        ? this.readList(data, old?.[name])
        : data && this.readReference(data, old?.[name]);
      isSame &&= related[name] === old?.[name];
    }
    this.above.pop();
    // The old value came from this same record, so only related values could differ.
    if (old && isSame) return old;
    const value = flatten(record, related);
    origins.set(value, record);
    return value;
  }

  private readList(references: Reference[], old: unknown): unknown[] {
    const before = Array.isArray(old) ? old : [];
    const list = references.map((reference, i) => this.readReference(reference, before[i]));
    const isSame = before.length === list.length && list.every((item, i) => item === before[i]);
    return isSame && old ? before : list;
  }

  private readReference(reference: Reference, before: unknown): unknown {
    const record = this.find(reference.type, reference.id);
    if (!record) return reference;
    if (!this.above.includes(record)) return this.read(record, before);
    this.isCut = true;
    return reference;
  }
}
