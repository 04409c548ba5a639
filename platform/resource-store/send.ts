import { request, withoutNull } from '~/platform/http';
import { getNextLink } from './documents';
import { readAnswer } from './readAnswer';
import type { StampedMeta } from './transitions';
import type { RequestDescription, ResourceAction } from './types';

/** A read that hangs must not leave its data busy for the whole run. Writes may take their time. */
const READ_TIMEOUT = 60_000;

/** The parsed body: an empty one counts as an empty record, an unreadable one as nothing. */
async function readBody(answer: Response): Promise<unknown> {
  try {
    const text = await answer.text();
    return (text.trim() ? JSON.parse(text) : undefined) ?? {};
  } catch {
    return undefined;
  }
}

/** Texts and numbers are JSON, too, but nothing that a list or a record could be made of. */
function isDocument(body: unknown, { operation, source }: StampedMeta): boolean {
  if (operation !== 'find' && operation !== 'next') return body !== undefined;
  return typeof body === 'object' && body !== null && (source === 'json' || 'data' in body);
}

/** Behind a proxy, servers may call their own pages http: the login would go in the clear. */
function resolveLink(link: string | undefined, endpoint: string): string | undefined {
  if (!link) return undefined;
  try {
    const asked = new URL(endpoint);
    const url = new URL(link, endpoint);
    if (asked.protocol === 'https:' && url.host === asked.host) url.protocol = 'https:';
    return url.href;
  } catch {
    return link;
  }
}

export const createFailure = (
  meta: StampedMeta,
  status?: number,
  response?: unknown,
): ResourceAction => ({
  type: 'resources/failed',
  payload: status === undefined ? {} : { status, response },
  error: true,
  meta: status === undefined ? meta : { ...meta, response: { status } },
});

/** Sends a request and gives the action that ends it. Never rejects. */
export async function send(
  { endpoint, ...options }: RequestDescription,
  meta: StampedMeta,
): Promise<ResourceAction> {
  const isRead = meta.operation === 'find' || meta.operation === 'next';
  let answer: Response;
  try {
    answer = await request(endpoint, { ...options, ...(isRead && { timeoutMs: READ_TIMEOUT }) });
  } catch (error) {
    return Object.assign(createFailure(meta), { message: (error as Error).message });
  }
  const body = await readBody(answer);
  const { status } = answer;
  if (status < 200 || status > 299 || !isDocument(body, meta))
    return createFailure(meta, status, withoutNull(body));
  const loaded: StampedMeta = { ...meta, response: { status } };
  if (isRead) loaded.next = resolveLink(getNextLink(body), endpoint);
  try {
    return { type: 'resources/loaded', payload: readAnswer(body, meta.schema), meta: loaded };
  } catch (fault) {
    // Of the registration's `accept`, which has met a record that it didn't expect.
    console.error(fault);
    return createFailure(meta, status, withoutNull(body));
  }
}
