import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { Bounty, VariationGroup } from '../../state/types';
import {
  formatVariations,
  getBountyVariations,
  initVariationsState,
  isSelectionComplete,
} from './variations';

/**
 * The variations and the quantity that the member chooses for a reward. The quantity stays within
 * the `points`, some of which may be spent elsewhere meanwhile.
 */
export function useRewardOptions(
  reward: Bounty,
  isOffered: (group: VariationGroup) => boolean = () => true,
  points = Number.POSITIVE_INFINITY,
) {
  const [groups] = useState(() => getBountyVariations(reward).filter(isOffered));
  const [selection, setSelection] = useState(() => initVariationsState(groups));
  const [wanted, setQuantity] = useState(1);
  const affordable = reward.needed_points ? Math.floor(points / reward.needed_points) : wanted;
  const hasQuantities = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.enable_reward_quantities === true,
  );
  return {
    groups,
    selection,
    setSelection,
    isComplete: isSelectionComplete(selection),
    /** The choice as a redemption sends it. */
    variations: formatVariations(selection),
    quantity: Math.max(Math.min(wanted, affordable), 1),
    setQuantity,
    hasQuantities,
  };
}

export type RewardOptions = ReturnType<typeof useRewardOptions>;
