import type { Call } from '~/backend/http/env';

export interface Page<T> {
  items: T[];
  /** The next page's address; missing on the last one. */
  next?: string;
}

/** The page that `limit` and `offset` name. Its next address repeats the whole query. */
export function pageOf<T>(call: Call, items: T[], defaultSize = Number.POSITIVE_INFINITY): Page<T> {
  const size = Number(call.req.query('limit') || call.req.query('page[limit]')) || defaultSize;
  const start = Number(call.req.query('offset')) || 0;
  const end = start + size;
  if (end >= items.length) return { items: items.slice(start) };
  const next = new URL(call.req.url);
  next.searchParams.set('offset', String(end));
  const { url } = call.var.world;
  return { items: items.slice(start, end), next: `${url}${next.pathname}${next.search}` };
}
