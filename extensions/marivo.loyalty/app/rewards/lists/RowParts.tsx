/*
 * Holds the pieces from which the reward rows are built: the progress, the picture, the link, the
 * icon and the bar. They keep no state and get their colours from the row. Neither the link nor
 * the icon handles a press, which is left to whatever surrounds them.
 */
import type { ReactNode } from 'react';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { Button, Image, ProgressBar, type Style, Text, View } from '~/platform/kit';
import FALLBACK from '../../assets/image-fallback.png';
import type { Bounty } from '../../state/types';
import { getRewardPreviewImage, getRewardProgress } from '../rewardRecord';

/** Guests have no progress; enough points make it complete. */
export const getProgress = (bounty: Bounty, isLoggedIn: boolean) =>
  isLoggedIn ? getRewardProgress(bounty) : 0;

/**
 * Without an address for the picture, the bundled fallback takes its place.
 */
export const PreviewImage = ({ bounty, style }: { bounty: Bounty; style?: Style }) => {
  const uri = getRewardPreviewImage(bounty);
  return (
    <Image
      source={uri ? { uri } : FALLBACK}
      styleName="small rounded-corners placeholder"
      style={style}
    />
  );
};

/** An underlined word that invites to a press on the row. */
export const ActionLink = ({ children, style }: { children: ReactNode; style: Style }) => (
  <View style={style.underlineStyle}>
    <Text style={style.awardsRedeemTextStyle}>{children}</Text>
  </View>
);

/** Stands at the end of a row that the member can use now. */
export const UsableIcon = ({ color }: { color: string }) => (
  <Button styleName="clear tight" disabled>
    <PelnaIcon iconName="can_redeem_bounty" defaultIcon="like" color={color} />
  </Button>
);

const bar = { marginTop: 8 };

/**
 * The filled part changes its colour at a progress of 1, so 0.99 is still drawn as incomplete. The
 * unfilled part and the border look the same in both cases.
 */
export const RowProgressBar = ({ progress, style }: { progress: number; style: Style }) => (
  <View style={bar}>
    <ProgressBar
      progress={progress}
      width={null}
      height={8}
      borderRadius={4}
      color={progress >= 1 ? style.completeProgressBarColor : style.incompleteProgressBarColor}
      unfilledColor={style.halfcompleteProgressBarColor}
      borderColor={style.progressBarBorderColor}
    />
  </View>
);
