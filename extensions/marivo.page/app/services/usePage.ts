import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { isBusy, isError, isExpired, isValid, shouldRefresh } from '~/platform/resource-store';
import { fetchAppPage, fetchAppPages } from '../state/actions';
import { getAppPageById, getPage, getPages } from '../state/selectors';
import type { AppPage } from '../state/types';

const hasContent = (page?: Partial<AppPage>) =>
  Boolean(page?.file || page?.image || page?.name || page?.info);

/** A page of a list, and the member's own version of it where there is one. */
export function usePage(pageId: string, groupKey: string) {
  const dispatch = useAppDispatch();
  const pages = useSelector((state) => getPages(state, groupKey));
  const listed = useSelector((state) => getPage(state, pageId, groupKey));
  const own = useSelector((state) => getAppPageById(state, pageId));
  const isLoggedIn = useSelector(isAuthenticated);
  const isOwnAvailable = isValid(own) && !isError(own);

  const [isDue] = useState(() => !listed.id || isExpired(pages) || !isValid(pages));
  const [isWaiting, setWaiting] = useState(isDue);

  const loadOwnVersion = () => {
    if (listed.id && listed.user_specific) {
      afterInteractions(() => dispatch(fetchAppPage(listed.id as string)));
    }
  };
  const reload = () => {
    setWaiting(true);
    loadOwnVersion();
    afterInteractions(async () => {
      // The status of the list tells of a failure.
      await dispatch(fetchAppPages(groupKey)).catch(() => undefined);
      setWaiting(false);
    });
  };

  const shown = useRef(listed);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another record asks for another version
  useEffect(() => {
    if (shown.current !== listed) loadOwnVersion();
    else if (isDue) reload();
    else if (shouldRefresh(own)) loadOwnVersion();
    shown.current = listed;
  }, [listed]);

  const isOwnNeeded = listed.user_specific === true && isLoggedIn;
  const page = isOwnAvailable ? own : listed;
  return {
    page,
    isLoading: isWaiting || isBusy(pages) || isBusy(own) || (isOwnNeeded && shouldRefresh(own)),
    isMissing: (isOwnNeeded && !isOwnAvailable) || !hasContent(page),
    needsLogin: listed.user_specific === true && !isLoggedIn,
    reload,
  };
}
