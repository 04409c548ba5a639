/*
 * Fills a large card from a reward and opens the reward's detail screen on a press. What the card
 * shows depends on the login, so the item follows the login state in the store and is drawn again
 * when that changes. Rewards redeemed through the API also get the activation button.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { RewardLargeCard } from '~/extensions/marivo.core-ui/app/components/RewardLargeCard';
import { mapRewardToCardItemProps } from '../services/rewards/mapRewardToCardItemProps';
import { navigateToRewardDetailScreen } from '../services/rewards/navigateToRewardDetailScreen';
import { isApiRedemption } from '../services/rewards/rewardRecord';
import type { ListItemProps } from '../services/uiComponents';
import type { Bounty } from '../state/types';
import { ActivateRewardButton } from './activation/ActivateRewardButton';

/** A reward or sweepstake over the full width, with a tall picture. */
export const RewardLargeListItem = memo(({ item, index: _, ...props }: ListItemProps<Bounty>) => {
  const isLoggedIn = useSelector(isAuthenticated);
  // Later spreads win: the mapped props can replace the content and press handler set here, and
  // the list's own props can replace both.
  return (
    <RewardLargeCard
      additionalContent={
        isApiRedemption(item) ? <ActivateRewardButton rewardId={item.id} /> : undefined
      }
      onPress={() => navigateToRewardDetailScreen(item)}
      {...mapRewardToCardItemProps(item, isLoggedIn)}
      {...props}
    />
  );
});
