/*
 * Dispatches a load when the login state turns from false to true while the calling component is
 * mounted.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { fetchBounties } from '../../state/actions';

/** What a guest was shown knows nothing of the member's points and chances. */
export function useReloadAfterLogin(load: () => AppAction = fetchBounties) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useSelector(isAuthenticated);
  // Starts with the present state, so a member who is already logged in at the first render causes
  // no second load.
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) dispatch(load());
    // Updated on logout too, so that a later login loads again.
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, dispatch, load]);
}
