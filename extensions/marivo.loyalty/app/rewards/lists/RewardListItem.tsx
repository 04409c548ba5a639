/*
 * Shows one reward or sweepstake as a compact card that opens its detail screen on a press. The
 * index stays behind, and the caller's other props are spread last, so they win over the mapped
 * ones.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { RewardCard } from '~/extensions/marivo.core-ui/app/components/RewardCard';
import type { ListItemProps } from '../../configured/uiComponents';
import type { Bounty } from '../../state/types';
import { SmallActivateRewardButton } from '../details/SmallActivateRewardButton';
import { isApiRedemption } from '../rewardRecord';
import { mapRewardToCardItemProps } from './mapRewardToCardItemProps';
import { navigateToRewardDetailScreen } from './navigateToRewardDetailScreen';

/** A reward or sweepstake in a row with a small picture. */
export const RewardListItem = memo(({ item, index: _, ...props }: ListItemProps<Bounty>) => {
  const isLoggedIn = useSelector(isAuthenticated);
  // The button goes in as ctaButton, a key that the mapped props don't have, so unlike
  // additionalContent it isn't replaced by them for a sweepstake.
  return (
    <RewardCard
      ctaButton={
        isApiRedemption(item) ? (
          <SmallActivateRewardButton rewardId={item.id} type="small" />
        ) : undefined
      }
      onPress={() => navigateToRewardDetailScreen(item)}
      {...mapRewardToCardItemProps(item, isLoggedIn)}
      {...props}
    />
  );
});
