/*
 * Shows one reward or sweepstake as a large card that opens its detail screen on a press. The
 * index is taken out of the props so that it doesn't reach the card with the rest.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { RewardLargeCard } from '~/extensions/marivo.core-ui/app/components/RewardLargeCard';
import type { ListItemProps } from '../../configured/uiComponents';
import type { Bounty } from '../../state/types';
import { ActivateRewardButton } from '../details/ActivateRewardButton';
import { isApiRedemption } from '../rewardRecord';
import { mapRewardToCardItemProps } from './mapRewardToCardItemProps';
import { navigateToRewardDetailScreen } from './navigateToRewardDetailScreen';

/** A reward or sweepstake over the full width, with a tall picture. */
export const RewardLargeListItem = memo(({ item, index: _, ...props }: ListItemProps<Bounty>) => {
  const isLoggedIn = useSelector(isAuthenticated);
  // The order counts: a reward keeps its button because its mapped props have no
  // additionalContent, while those of a sweepstake carry the key and replace it.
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
