import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { fetchBounties } from '../../state/actions';

/** What a guest was shown knows nothing of the member's points and chances. */
export function useReloadAfterLogin(load: () => unknown = fetchBounties) {
  const dispatch = useDispatch() as (action: unknown) => unknown;
  const isLoggedIn = useSelector(isAuthenticated);
  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) dispatch(load());
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, dispatch, load]);
}
