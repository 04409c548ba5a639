import { useState } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { useWhileInFront } from '~/extensions/marivo.pelnova/app/services/useWhileInFront';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { useOnOpen } from '~/platform/kit';
import {
  isBusy,
  isExpired,
  isInitialized,
  isValid,
  shouldRefresh,
} from '~/platform/resource-store';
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
  // A version that can't be renewed is better than none, until the club takes the versions back.
  const isForAll = Boolean(listed.id) && listed.user_specific !== true;
  const hasOwn = !isForAll && isInitialized(own) && Boolean(own?.id);

  const [isDue] = useState(() => !listed.id || isExpired(pages) || !isValid(pages));
  const [isWaiting, setWaiting] = useState(isDue);

  const loadOwnVersion = () => {
    if (listed.id && listed.user_specific) {
      afterInteractions(() => dispatch(fetchAppPage(listed.id as string)));
    }
  };
  const loadList = () => {
    setWaiting(true);
    afterInteractions(async () => {
      // The status of the list tells of a failure.
      await dispatch(fetchAppPages(groupKey)).catch(() => undefined);
      setWaiting(false);
    });
  };
  const reload = () => {
    loadOwnVersion();
    loadList();
  };

  useOnOpen(() => {
    if (isDue) loadList();
  });

  // It may tell of points and the like, so each visit asks for it anew.
  useWhileInFront(loadOwnVersion, [listed]);

  const isOwnNeeded = listed.user_specific === true && isLoggedIn;
  const page = hasOwn ? own : listed;
  return {
    page,
    isLoading:
      isWaiting || isBusy(pages) || (isOwnNeeded && !hasOwn && (isBusy(own) || shouldRefresh(own))),
    isMissing: (isOwnNeeded && !hasOwn) || !hasContent(page),
    needsLogin: listed.user_specific === true && !isLoggedIn,
    reload,
  };
}
