import { request, withoutNull } from '~/platform/http';
import { getNextLink } from './documents';
import { readAnswer } from './readAnswer';
import type { StampedMeta } from './transitions';
import type { RequestDescription, ResourceAction } from './types';

/** A read that hangs must not leave its data busy for the whole run. Writes may take their time. */
const READ_TIMEOUT = 60_000;

/** The parsed body: an empty one counts as an empty record, an unreadable one as nothing. */
function parse(text: string): any {
  try {
    return (text.trim() ? JSON.parse(text) : undefined) ?? {};
  } catch {
    return undefined;
  }
}

function resolveLink(link: string | undefined, endpoint: string): string | undefined {
  try {
    return link && new URL(link, endpoint).href;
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
  let body: any;
  try {
    answer = await request(endpoint, { ...options, ...(isRead && { timeoutMs: READ_TIMEOUT }) });
    body = parse(await answer.text());
  } catch (error) {
    return Object.assign(createFailure(meta), { message: (error as Error).message });
  }
  const { status } = answer;
  const isDocument = body !== undefined && (!isRead || meta.source === 'json' || 'data' in body);
  if (status < 200 || status > 299 || !isDocument)
    return createFailure(meta, status, withoutNull(body));
  const loaded: StampedMeta = { ...meta, response: { status } };
  if (isRead) loaded.next = resolveLink(getNextLink(body), endpoint);
  return { type: 'resources/loaded', payload: readAnswer(body, meta.schema), meta: loaded };
}
