import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Call } from '~/backend/http/env';
import { type Page, pageOf } from '~/backend/http/lists';

export const JSON_API = 'application/vnd.api+json';

/** The attributes hold the id too: some screens read them alone. */
type Item = object & { id: string | number };

/** Records wear the type that the caller asks for, else that of the address. */
function toRecord(call: Call, type: string, item: Item) {
  return { type: call.req.query('type') || type, id: String(item.id), attributes: item };
}

export function sendJsonApi(call: Call, body: object, status: ContentfulStatusCode = 200) {
  return call.body(JSON.stringify(body), status, { 'Content-Type': JSON_API });
}

export function sendRecord<T extends Item>(
  call: Call,
  type: string,
  item: T,
  status: ContentfulStatusCode = 200,
) {
  return sendJsonApi(call, { data: toRecord(call, type, item) }, status);
}

/** Answers one page of the list; all of it when neither the caller nor the address sets a size. */
export function sendRecords(call: Call, type: string, items: Item[], defaultSize?: number) {
  const page: Page<Item> = pageOf(call, items, defaultSize);
  return sendJsonApi(call, {
    data: page.items.map((item) => toRecord(call, type, item)),
    ...(page.next && { links: { next: page.next } }),
  });
}

export function wantsJsonApi(call: Call) {
  return (call.req.header('accept') ?? '').includes(JSON_API);
}
