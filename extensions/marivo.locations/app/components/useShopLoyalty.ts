/*
 * Brings together a member's relationship with one shop and the shop's bounties, and loads what is
 * due. Requests start in three cases: stored data needs a refresh, a guest logs in while this is
 * mounted, or the caller calls `refresh`. The flags are derived from the stored lists, so they
 * follow the requests whoever made them.
 */
import { useEffect, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import {
  fetchShopBounties,
  fetchShopCustomerRelationships,
} from '~/extensions/marivo.loyalty/app/state/actions';
import {
  getFetchedShopBounties,
  getShopCustomerRelationships,
} from '~/extensions/marivo.loyalty/app/state/selectors';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { isBusy, isError, isValid, shouldRefresh } from '~/platform/resource-store';

/** The member's account in one shop, and the rewards there. */
export function useShopLoyalty(shopId: string) {
  const dispatch = useAppDispatch();
  const store = useStore();
  const authenticated = useSelector(isAuthenticated);
  const relationships = useSelector((state) => getShopCustomerRelationships(state));
  const bounties = useSelector((state: unknown) => getFetchedShopBounties(state, shopId));

  // The effect depends on these two booleans and not on the lists, so it runs again when the need
  // changes and not with each change of data.
  const needsRelationships = authenticated && shouldRefresh(relationships);
  const needsBounties = shouldRefresh(bounties);
  useEffect(() => {
    if (!needsRelationships && !needsBounties) return;
    // Waits until running interactions are over. The cleanup cancels the task, so a shop that is
    // left or changed before then isn't loaded.
    const task = afterInteractions(() => {
      // The screen around has perhaps just asked for the same rewards.
      const isDue = shouldRefresh(getFetchedShopBounties(store.getState(), shopId));
      if (isDue) dispatch(fetchShopBounties(shopId));
      if (needsRelationships) dispatch(fetchShopCustomerRelationships());
    });
    return () => task.cancel();
  }, [dispatch, store, needsBounties, needsRelationships, shopId]);

  // What a guest has loaded knows nothing of the points of the member who logs in now.
  const wasAuthenticated = useRef(authenticated);
  // Only the step from guest to member loads here: a member at mount starts with the ref at true,
  // and a logout merely updates it. The ref has to be written after the comparison.
  useEffect(() => {
    if (authenticated && !wasAuthenticated.current) dispatch(fetchShopBounties(shopId));
    wasAuthenticated.current = authenticated;
  }, [dispatch, authenticated, shopId]);

  const { isRunning: isRefreshing, run } = useSingleRun();
  // A guest needs the bounties alone, a member both lists. A failed refresh over valid data
  // doesn't count as a failure, nor does an error while a new attempt is running.
  const needed = authenticated ? [relationships, bounties] : [bounties];
  // Ids are compared as text, so a shop value of 12 matches the id '12'.
  return {
    relationship: relationships.find(({ shop }) => String(shop?.value) === String(shopId)),
    isReady: needed.every((data) => isValid(data)),
    hasFailed: needed.some((data) => isError(data) && !isValid(data) && !isBusy(data)),
    isRefreshing,
    refresh: () =>
      run(async () => {
        const loads = [
          dispatch(fetchShopBounties(shopId)),
          ...(authenticated ? [dispatch(fetchShopCustomerRelationships())] : []),
        ];
        // The state tells of the failures.
        await Promise.allSettled(loads);
      }),
  };
}
