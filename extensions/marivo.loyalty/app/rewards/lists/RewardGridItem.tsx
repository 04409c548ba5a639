/*
 * Puts a reward's card into a cell that gives it its place in a grid of two columns, or returns
 * the bare card when displayedInGrid is false. The card's content comes from
 * mapRewardToCardItemProps, and the caller's remaining props are spread last, so they win over the
 * mapped ones.
 */
import { memo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { RewardGridItemCard } from '~/extensions/marivo.core-ui/app/components/RewardGridItemCard';
import { hasLargeText, resolveVariable, type Style, View } from '~/platform/kit';
import type { ListItemProps } from '../../configured/uiComponents';
import type { Bounty } from '../../state/types';
import { ActivateRewardButton } from '../details/ActivateRewardButton';
import { isApiRedemption } from '../rewardRecord';
import { mapRewardToCardItemProps } from './mapRewardToCardItemProps';
import { navigateToRewardDetailScreen } from './navigateToRewardDetailScreen';

interface Props extends ListItemProps<Bounty> {
  /** Between the cells, and between them and the edges of the screen. */
  itemMargin?: number;
  /** Gives the card its place in a grid of two columns. */
  displayedInGrid?: boolean;
  style?: Style;
}

/**
 * The outer edge gets the full margin and the inner one half, so two neighbours together leave one
 * full margin between them. On a screen 400 wide with a margin of 16, index 0 is 200 wide with 16
 * on the left and 8 on the right; index 1 has these swapped.
 */
function getCellStyle(index: number, margin: number, screenWidth: number) {
  const paddingVertical = margin / 2;
  // With large text a cell fills the whole width, so left and right no longer differ.
  if (hasLargeText()) return { width: screenWidth, paddingVertical, paddingHorizontal: margin };
  const isLeft = index % 2 === 0;
  return {
    width: screenWidth / 2,
    paddingVertical,
    paddingLeft: isLeft ? margin : margin / 2,
    paddingRight: isLeft ? margin / 2 : margin,
  };
}

/** A reward or sweepstake in the cell of a grid. */
export const RewardGridItem = memo(
  ({ item, index, itemMargin, displayedInGrid = true, ...props }: Props) => {
    const isLoggedIn = useSelector(isAuthenticated);
    const { width } = useWindowDimensions();
    const card = (
      <RewardGridItemCard
        additionalContent={
          isApiRedemption(item) ? <ActivateRewardButton rewardId={item.id} /> : undefined
        }
        onPress={() => navigateToRewardDetailScreen(item)}
        {...mapRewardToCardItemProps(item, isLoggedIn)}
        {...props}
      />
    );
    if (!displayedInGrid) return card;
    // A margin of 0 from the caller is kept, since ?? passes over only null and undefined.
    const margin = itemMargin ?? resolveVariable('mediumGutter') ?? 0;
    return <View style={getCellStyle(index, margin, width)}>{card}</View>;
  },
);
