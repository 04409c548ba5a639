import { useRef, useState } from 'react';
import { hasNetwork } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { useWhileInFront } from '~/extensions/marivo.pelnova/app/services/useWhileInFront';
import { fetchNext, fetchPageInfo, fetchPageToken, fetchPosts } from './graphApi';
import type { GraphList, PageInfo, Post } from './types';

const NO_POSTS: GraphList<Post> = { data: [] };

interface Failure {
  isOffline: boolean;
  /** Another one deserves another look at the page on the web. */
  count: number;
}

/** The posts of a page, and what the page says about itself. After a failure each visit tries anew. */
export function useNewsfeed(pageName: string) {
  const [info, setInfo] = useState<PageInfo>();
  const [feed, setFeed] = useState(NO_POSTS);
  const [token, setToken] = useState('');
  const [isLoading, setLoading] = useState(true);
  const [failure, setFailure] = useState<Failure>();
  const isRunning = useRef(false);

  async function fail(error: unknown) {
    console.warn('The news feed could not be loaded', error);
    const isOffline = !(await hasNetwork());
    setFailure((last) => ({ isOffline, count: (last?.count ?? 0) + 1 }));
  }

  async function loadPosts(pageToken: string) {
    setLoading(true);
    try {
      setFeed(await fetchPosts(pageName, pageToken));
    } catch (error) {
      await fail(error);
    }
    setLoading(false);
  }

  async function load() {
    // The return of the member and of the network often come together.
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const pageToken = await fetchPageToken();
      const requests = [
        fetchPosts(pageName, pageToken),
        fetchPageInfo(pageName, pageToken),
      ] as const;
      const [nextFeed, nextInfo] = await Promise.all(requests);
      setToken(pageToken);
      setFeed(nextFeed);
      setInfo(nextInfo);
      setFailure(undefined);
    } catch (error) {
      await fail(error);
    }
    isRunning.current = false;
    setLoading(false);
  }

  async function loadMore() {
    if (!feed.paging?.next) return;
    setLoading(true);
    const page = await fetchNext<Post>(feed.paging);
    if (page) setFeed(({ data = [] }) => ({ ...page, data: [...data, ...page.data] }));
    setLoading(false);
  }

  // One try for each visit.
  useWhileInFront(() => {
    if (!info || failure) load();
  }, []);

  return {
    info,
    posts: feed.data,
    isLoading,
    failure,
    retry: load,
    loadMore,
    refresh: () => loadPosts(token),
  };
}
