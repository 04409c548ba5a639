/*
 * Opens the detail screen of a record: a sweepstake is handed over whole, a reward only by its id.
 */
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';

export function navigateToRewardDetailScreen(record: Bounty) {
  if (record.contest) navigateTo(ext('ContestDetailScreen'), { bounty: record });
  else navigateTo(ext('BountyDetailsScreen'), { bountyId: record.id });
}
