import type { Call } from '~/backend/http/env';
import { isRecord } from '~/backend/isRecord';

/** Attributes that are searched, not compared. */
const FREE_TEXTS = ['name', 'title', 'description', 'message'];

export function contains(value: unknown, text: string) {
  return String(value ?? '')
    .toLowerCase()
    .includes(text.toLowerCase());
}

const readField = (item: object, name: string) => (item as Record<string, unknown>)[name];

function isInRange(value: unknown, min: unknown, max: unknown) {
  return (!min || Number(value) >= Number(min)) && (!max || Number(value) <= Number(max));
}

function matches(attribute: string, value: unknown, wanted: unknown): boolean {
  if (wanted === true) return Boolean(value);
  if (Array.isArray(wanted)) {
    if (typeof value === 'number') return isInRange(value, wanted[0], wanted[1]);
    return wanted.length === 0 || wanted.map(String).includes(String(value));
  }
  if (isRecord(wanted)) return isInRange(value, wanted.min, wanted.max);
  if (FREE_TEXTS.includes(attribute)) return contains(value, String(wanted));
  return String(value) === String(wanted);
}

/**
 * The items that `filter` asks for, a JSON record of values by attribute. An attribute may
 * carry the names of where it comes from in front: "bounty.category".
 */
export function filterItems<T extends object>(
  call: Call,
  items: T[],
  read: (item: T) => object = (item) => item,
) {
  const filter = Object.entries(JSON.parse(call.req.query('filter') || '{}'));
  return items.filter((item) =>
    filter.every(([path, wanted]) => {
      const attribute = path.split('.').at(-1)!;
      return matches(attribute, readField(read(item), attribute), wanted);
    }),
  );
}

/** In the order of `sort` or `ordering`: "field" upwards, "-field" downwards. */
export function sortItems<T extends object>(call: Call, items: T[]): T[] {
  const order = call.req.query('sort') || call.req.query('ordering');
  if (!order) return items;
  const field = order.replace(/^-/, '');
  const sign = order.startsWith('-') ? -1 : 1;
  return items.toSorted((a, b) => {
    const [left, right] = [readField(a, field) ?? '', readField(b, field) ?? ''];
    const numbers = typeof left === 'number' && typeof right === 'number';
    return sign * (numbers ? left - right : String(left).localeCompare(String(right), 'de'));
  });
}
