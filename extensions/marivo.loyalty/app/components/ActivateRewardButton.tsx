/**
 * Renders nothing, whatever reward id it is given.
 */
interface Props {
  rewardId: string;
}

export const ActivateRewardButton = (_props: Props) => null;
