import { useState } from 'react';
import { useWhileInFront } from '~/extensions/marivo.pelnova/app/services/useWhileInFront';
import { fetchNext, fetchPageInfo, fetchPageToken, fetchPosts } from './graphApi';
import type { GraphList, PageInfo, Post } from './types';

const NO_POSTS: GraphList<Post> = { data: [] };

/** The posts of a page, and what the page says about itself. After a failure each visit tries anew. */
export function useNewsfeed(pageName: string) {
  const [info, setInfo] = useState<PageInfo>();
  const [feed, setFeed] = useState(NO_POSTS);
  const [token, setToken] = useState('');
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);

  function fail(error: unknown) {
    console.warn('The news feed could not be loaded', error);
    setFailed(true);
  }

  async function loadPosts(pageToken: string) {
    setLoading(true);
    try {
      setFeed(await fetchPosts(pageName, pageToken));
    } catch (error) {
      fail(error);
    }
    setLoading(false);
  }

  async function load() {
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
      setFailed(false);
    } catch (error) {
      fail(error);
    }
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
    if (!info || hasFailed) load();
  }, []);

  return {
    info,
    posts: feed.data,
    isLoading,
    hasFailed,
    loadMore,
    refresh: () => loadPosts(token),
  };
}
