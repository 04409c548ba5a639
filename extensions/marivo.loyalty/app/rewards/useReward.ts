import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { useOnOpen } from '~/platform/kit';
import { isBusy, isError, isValid } from '~/platform/resource-store';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import type { Bounty } from '../state/types';
import { findReward } from './findReward';

/**
 * The reward of that id, or of the given record, as the list knows it now; a list without it is
 * loaded again, once.
 */
export function useReward(rewardId?: string, given?: Bounty) {
  const dispatch = useAppDispatch();
  const list = useSelector(getBounties);
  const id = given?.id ?? rewardId;
  const found = useMemo(() => findReward(list, id), [list, id]);
  const reward = found ?? given;

  const reload = () => dispatch(fetchBounties());

  // A second load would not find it either.
  useOnOpen(() => {
    if (!reward) reload();
  });

  return {
    reward,
    isLoaded: isValid(list) && !isBusy(list),
    hasFailed: isError(list) && !isBusy(list),
    reload,
  };
}
