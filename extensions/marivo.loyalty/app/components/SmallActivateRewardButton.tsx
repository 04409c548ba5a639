/**
 * Renders nothing; `type` admits just the one value 'small'.
 */
interface Props {
  rewardId: string;
  type: 'small';
}

export const SmallActivateRewardButton = (_props: Props) => null;
