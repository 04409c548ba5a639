/*
 * Reads a Facebook page's details, posts and further entries. The first reads go through the Graph
 * classes of the marivo.facebook extension with a token, which fetchPageToken gets from the
 * backend; later pages are fetched over plain HTTP from the address in paging. Both kinds of read
 * are limited by ANSWER_TIMEOUT. The first reads reject on failure, whereas fetchNext logs it and
 * gives undefined.
 */
import {
  ANSWER_TIMEOUT,
  askBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type * as Graph from '~/platform/device/graph';
import { inTime } from '~/platform/device/in-time';
import { os } from '~/platform/device/system';
import { request, withoutNull } from '~/platform/http';
import type { GraphList, PageInfo, Paging, Post } from './types';

const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };

/**
 * One like is enough, as the summary carries the total. Comments come ten at a time, and the
 * detail screen loads the rest through their paging.
 */
const POST_FIELDS =
  'message,created_time,story,picture,from,attachments,likes.limit(1).summary(true),comments.limit(10).summary(true)';
const PAGE_FIELDS = 'category,checkins,display_subtext,fan_count,picture.type(large),cover,name';

/** What reads from the network comes with its login. */
function getGraph() {
  // Only the types are imported above, so this module doesn't load the Graph package itself; the
  // classes must be checked at run time.
  const graph = getExtension('marivo.facebook') as Partial<typeof Graph> | undefined;
  const { GraphRequest, GraphRequestManager } = graph ?? {};
  if (!GraphRequest || !GraphRequestManager) throw new Error('The app has no Facebook login');
  return { GraphRequest, GraphRequestManager };
}

/**
 * The token travels as a request parameter on each platform, and on iOS also as the accessToken
 * option.
 */
function read<Answer>(path: string, fields: string, token: string) {
  const { GraphRequest, GraphRequestManager } = getGraph();
  const answer = new Promise<Answer>((resolve, reject) => {
    const options = {
      parameters: { fields: { string: fields }, access_token: { string: token } },
      ...(os() === 'ios' && { accessToken: token }),
    };
    const finish = (error?: unknown, result?: object) =>
      error ? reject(error) : resolve(withoutNull(result) as Answer);
    const manager = new GraphRequestManager();
    manager.addRequest(new GraphRequest(path, options, finish));
    manager.start();
  });
  // If finish is never called, the promise alone would stay open for good.
  return inTime(answer, ANSWER_TIMEOUT);
}

export const fetchPosts = (pageName: string, token: string) =>
  read<GraphList<Post>>(`/${pageName}/posts`, POST_FIELDS, token);

export const fetchPageInfo = (pageName: string, token: string) =>
  read<PageInfo>(`/${pageName}`, PAGE_FIELDS, token);

interface TokenAnswer {
  success?: boolean;
  accessToken?: string;
  detail?: string;
}

/** The club's key to its page; the app has none of its own. */
export async function fetchPageToken(): Promise<string> {
  // Called for its error alone: without the Graph classes a token would be of no use, so the
  // backend isn't asked.
  getGraph();
  const path = '/clients/{appId}/fb-page-accesstoken/';
  const answer = await askBackend<TokenAnswer>(path, { token: null });
  // All fields are optional, so a success without a token counts as a failure too.
  if (!answer.success || !answer.accessToken) throw new Error(answer.detail);
  return answer.accessToken;
}

/** The page after this one; nothing when there is none, or when it can't be read. */
export async function fetchNext<Item>(paging?: Paging) {
  if (!paging?.next) return undefined;
  try {
    const options = { headers, timeoutMs: ANSWER_TIMEOUT };
    const response = await request(decodeURIComponent(paging.next), options);
    const page = await readJson<Required<GraphList<Item>>>(response);
    // Required binds only the type checker. An error answer can be readable JSON without data, and
    // callers spread page.data.
    if (Array.isArray(page.data)) return page;
    console.warn('The answer holds no further entries', response.status);
  } catch (error) {
    console.warn('Further entries could not be loaded', error);
  }
  return undefined;
}
