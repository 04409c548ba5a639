/*
 * Loads the rewards and sweepstakes of the member with one action and shows the first ones of one
 * kind. The kind picks a list from the record in the state, the category narrows it, and the
 * number of items cuts it only when it is drawn. Through reportData the parent learns whether
 * there is something to see. An empty list draws nothing, or a notice with a retry if the load has
 * failed.
 */
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { View } from '~/platform/kit';
import { isError, isInitialized, isValid } from '~/platform/resource-store';
import { type TreeComponentProps, useTreeLoads } from '../../configured/treeComponents';
import { ext } from '../../const';
import { ListFailure } from '../../shared/ListFailure';
import { fetchBounties } from '../../state/actions';
import { getBounties } from '../../state/selectors';
import type { Bounty, BountyList } from '../../state/types';
import { SweepstakeComponent } from '../../sweepstakes/SweepstakeComponent';
import { ListBountiesView } from './ListBountiesView';

interface Props extends TreeComponentProps {
  bountyKind?: 'reward' | 'contest';
  numberOfItems?: number;
  /** Shows only the rewards of this category. */
  rewardsCategory?: string;
  /** For each row or card. */
  renderComponentProps?: object;
}

/**
 * One shared array, so that a missing list gives the same object each time.
 */
const NO_REWARDS: Bounty[] = [];

const openSweepstake = (bounty: Bounty) => navigateTo(ext('ContestDetailScreen'), { bounty });

/** The first rewards or sweepstakes of the member, in a configured screen. */
export function TBountyList({
  bountyKind = 'reward',
  numberOfItems = 25,
  rewardsCategory = '',
  renderComponentProps,
  testID = 'bountyList',
  componentMounted,
  reportData,
}: Props) {
  const dispatch = useAppDispatch();
  const all = useSelector(getBounties);
  useTreeLoads(componentMounted, [
    { name: 'fetchBounties', func: () => dispatch(fetchBounties()) },
  ]);

  const { contest, in_shop } = all as BountyList;
  const list = bountyKind === 'contest' ? contest : in_shop;
  const rewards = useMemo(() => {
    // The record may not hold the list yet; whatever is no array counts as empty.
    const found = Array.isArray(list) ? list : NO_REWARDS;
    // Filtering comes before the cut: of 40 rewards with 10 in the category, all 10 are shown when
    // numberOfItems is 25.
    return rewardsCategory ? found.filter(({ category }) => category === rewardsCategory) : found;
  }, [list, rewardsCategory]);

  // Only a good answer can say that there is nothing.
  const hasData = rewards.length > 0 || !isValid(all);
  const isLoaded = isInitialized(all);
  // Once loaded, an empty valid list reports false. An empty one that isn't valid reports true,
  // which leaves room for the failure notice below.
  useEffect(() => {
    // Before the first answer nobody knows whether there is something to see.
    if (isLoaded) reportData?.(hasData);
  }, [hasData, isLoaded, reportData]);
  if (rewards.length === 0) {
    // An error alone isn't enough: if the empty list is still valid, it counts as a real answer
    // and no notice appears.
    const hasFailed = isError(all) && !isValid(all);
    return hasFailed ? <ListFailure onRetry={() => dispatch(fetchBounties())} /> : null;
  }

  return (
    <View testID={testID}>
      {rewards
        .slice(0, numberOfItems)
        .map((reward) =>
          bountyKind === 'contest' ? (
            <SweepstakeComponent
              key={reward.id}
              {...renderComponentProps}
              sweepstake={reward}
              onSweepstakePress={openSweepstake}
            />
          ) : (
            <ListBountiesView key={reward.id} {...renderComponentProps} bounty={reward} />
          ),
        )}
    </View>
  );
}
