import type { Call } from '~/backend/http/env';
import { Refusal } from '~/backend/http/refusal';
import { isRecord } from '~/backend/isRecord';

/** The body as it was sent: a form as a record of its fields, else JSON. */
export async function readBody(call: Call): Promise<unknown> {
  if (call.req.header('content-type')?.startsWith('multipart/form-data')) {
    return call.req.parseBody();
  }
  const text = await call.req.text();
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'INVALID_JSON');
  }
}

/** JSON:API records and plain ones arrive as the same flat record. */
export function flatten(body: unknown): Record<string, unknown> {
  if (!isRecord(body)) return {};
  const { data } = body;
  if (!isRecord(data) || !data.type || !isRecord(data.attributes)) return body;
  const { type, id, attributes } = data;
  return { type, ...(id ? { id } : {}), ...attributes };
}
