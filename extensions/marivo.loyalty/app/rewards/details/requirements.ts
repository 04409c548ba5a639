/*
 * Turns a reward or sweepstake into the lines that tell a member what it asks for, each with a
 * translated title and a flag for whether it is met. Small functions each look at one condition
 * and give undefined where the record doesn't set it; the exported functions drop those gaps and
 * keep the rest in a fixed order. The points line is the exception, as it is there even when
 * nothing is needed. Sweepstakes share the dates and status checks with rewards but build their
 * points line from texts of their own.
 */
import dayjs from 'dayjs';
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getCustomerRelationshipPoints, isStampReward } from '../rewardRecord';
import { getAmountKind } from '../rewardTexts';

export interface Requirement {
  title: string;
  fulfilled: boolean;
}

const DATE_FORMAT = 'DD.MM.YYYY HH:mm';

const rewardText = textsOf(ext('bountyDetailsScreen'));

/**
 * A missing needed_points counts as 0. Having exactly the needed number is enough: with 50 needed,
 * 50 points fulfil it and 49 do not.
 */
export const hasEnoughPoints = (reward: Bounty) =>
  (reward.needed_points ?? 0) <= getCustomerRelationshipPoints(reward);

function getPointsRequirement(reward: Bounty): Requirement {
  const fulfilled = hasEnoughPoints(reward);
  const count = reward.needed_points ?? 0;
  // The short "reached" text is for point rewards alone. A stamp reward keeps the text with the
  // numbers even when it is fulfilled, and the amount kind is part of that text's key, so a new
  // kind needs a text of its own.
  const title =
    fulfilled && !isStampReward(reward)
      ? rewardText('neededPointsRequirementsTextIfReached')
      : rewardText(`needed${getAmountKind(reward)}RequirementText`, {
          count,
          amount: formatNumberWithLocale(count),
          crPoints: formatNumberWithLocale(getCustomerRelationshipPoints(reward)),
          shopName: reward.shop?.name ?? '',
        });
  return { title, fulfilled };
}

function getDatesRequirement({ valid_from, valid_until }: Bounty): Requirement | undefined {
  if (!valid_from && !valid_until) return undefined;
  const from = valid_from ? dayjs(valid_from) : undefined;
  const until = valid_until ? dayjs(valid_until) : undefined;
  const now = dayjs();
  // The key is put together from the dates that are set: an end date alone gives
  // validDatesUntilRequirementText, both give validDatesFromUntilRequirementText. Each combination
  // needs its text.
  const key = `validDates${from ? 'From' : ''}${until ? 'Until' : ''}RequirementText`;
  // Both ends belong to the period, since a moment equal to either date is neither before the
  // start nor after the end. A missing date sets no limit on its side.
  return {
    title: rewardText(key, {
      validFrom: from?.format(DATE_FORMAT),
      validUntil: until?.format(DATE_FORMAT),
    }),
    fulfilled: !(from && now.isBefore(from)) && !(until && now.isAfter(until)),
  };
}

function getAvailabilityRequirement(reward: Bounty): Requirement | undefined {
  const count = reward.availability;
  // Compared with undefined so that 0 gets through: a limited reward that has run out must still
  // show its line, as unfulfilled.
  if (!reward.limited || count === undefined) return undefined;
  return {
    title: rewardText('bountyAvailabilityRequirementText', { count, amount: reward.amount }),
    fulfilled: count > 0,
  };
}

function getSingleUseRequirement(reward: Bounty): Requirement | undefined {
  const count = reward.redeem_count;
  // A count of 0 is the fulfilled case, so the check is for a number and not for a truthy value.
  if (!reward.single_use || typeof count !== 'number') return undefined;
  return { title: rewardText('singleUseRequirementText', { count }), fulfilled: count === 0 };
}

function getStatusRequirement(
  { required_status }: Bounty,
  relationship: CustomerRelationship,
): Requirement | undefined {
  if (!required_status) return undefined;
  const statusName = required_status.name ?? '';
  // A required status without a name stays unfulfilled, even if the member had a status with an
  // empty name too.
  const fulfilled =
    statusName !== '' && Boolean(relationship.status?.some(({ name }) => name === statusName));
  return { title: rewardText('bountyStatusRequirementText', { statusName }), fulfilled };
}

const isEmpty = (record?: object) => Object.keys(record ?? {}).length === 0;
const isRequirement = (line?: Requirement): line is Requirement => line !== undefined;

/** What a reward asks of the member, and what of it is fulfilled. */
export function getRequirementsForReward(
  reward?: Bounty,
  relationship?: CustomerRelationship,
): Requirement[] {
  // An empty object counts as not loaded, just like undefined. The non-null assertions below rely
  // on this return.
  if (isEmpty(reward) || isEmpty(relationship)) return [];
  return [
    getPointsRequirement(reward!),
    getDatesRequirement(reward!),
    getAvailabilityRequirement(reward!),
    getSingleUseRequirement(reward!),
    getStatusRequirement(reward!, relationship!),
  ].filter(isRequirement);
}

/** What a sweepstake asks of the member, and what of it is fulfilled. */
export function getRequirementsForSweepstake(
  sweepstake?: Bounty,
  relationship?: CustomerRelationship,
): Requirement[] {
  if (isEmpty(sweepstake) || isEmpty(relationship)) return [];
  const count = sweepstake!.needed_points ?? 0;
  const key = isStampReward(sweepstake!)
    ? 'contestDetailScreen.contestsRequiredStampsText'
    : 'contestDetailScreen.contestsRequiredPointsText';
  const points = {
    title: I18n.t(ext(key), { count, amount: formatNumberWithLocale(count) }),
    fulfilled: hasEnoughPoints(sweepstake!),
  };
  return [
    points,
    getDatesRequirement(sweepstake!),
    getStatusRequirement(sweepstake!, relationship!),
  ].filter(isRequirement);
}
