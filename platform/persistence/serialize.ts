import { copyStatus, getStatus, type LoadStatus } from '~/platform/resource-store';

/** Raised when older texts can't be read any more: the app then starts without them. */
const FORMAT = 1;

/** A value that carries a load status, as it stands in the text. */
interface ValueWithStatus {
  $status: LoadStatus;
  $value: unknown;
}

const isWithStatus = (value: unknown): value is ValueWithStatus =>
  (value as Partial<ValueWithStatus> | null)?.$status !== undefined;

/** Plain data only: a load status sits where JSON doesn't look, so it moves beside its value. */
function writeStatuses(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if ('toJSON' in value && typeof value.toJSON === 'function') return value;
  const written = Array.isArray(value)
    ? value.map(writeStatuses)
    : Object.fromEntries(Object.entries(value).map(([key, item]) => [key, writeStatuses(item)]));
  const status = getStatus(value);
  return status
    ? ({ $status: { ...status, restored: undefined }, $value: written } satisfies ValueWithStatus)
    : written;
}

const readStatus = (_key: string, value: unknown): unknown =>
  isWithStatus(value)
    ? copyStatus({ ...value.$status, restored: true }, value.$value as object)
    : value;

export const serialize = (slice: object): string =>
  JSON.stringify({ format: FORMAT, slice: writeStatuses(slice) });

/** Throws when the text is damaged or of another format. */
export function deserialize(text: string): Record<string, unknown> {
  const { format, slice } = JSON.parse(text, readStatus);
  if (format !== FORMAT) throw new Error(`format ${format} instead of ${FORMAT}`);
  return slice;
}
