/*
 * Loads the rewards of one category and shows them as cards in a horizontal row. The category
 * becomes a filter text that goes into the request and, through generateFilterKey, also picks the
 * rewards out of the state, so both sides must use the same text. With no rewards nothing is
 * drawn, but the hooks that load them have already run. The cards are the slider's own, or grid
 * items when rewardGridItem is an object.
 */
import { type ComponentProps, useState } from 'react';
import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { generateFilterKey } from '~/extensions/marivo.pelnova/app/services/generateFilterKey';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  ScalableImage,
  ScrollView,
  SoftHyphens,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { type TreeComponentProps, useTreeLoads } from '../../configured/treeComponents';
import { ext } from '../../const';
import { LoyaltyPoints } from '../../shared/LoyaltyPoints';
import { fetchFilteredBounties } from '../../state/actions';
import { getFilteredBounties } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { getRewardPreviewImage } from '../rewardRecord';
import { RewardGridItem } from './RewardGridItem';

interface Props extends TreeComponentProps {
  rewardsCategory?: string;
  /** Draws the cards like those of a grid, with these props. */
  rewardGridItem?: Partial<ComponentProps<typeof RewardGridItem>>;
  style: Style;
}

const FEATURED = 'Featured';
/**
 * The snap offsets count on this gap: with cards 200 wide the row stops at 0, 215 and 430. Grid
 * items get half of it on each side, while the slider's own cards take their margins from
 * style.itemContainer, which must add up to the same for the stops to fit.
 */
const GAP = 15;
/** Above and below there must be room for the shadows. */
const CONTENT = { marginHorizontal: GAP / 2, paddingVertical: 4 };

/**
 * An empty category counts as none, so both undefined and '' ask for Featured.
 */
export const getFilterQuery = (category?: string) =>
  JSON.stringify({ 'bounty.category': category || FEATURED });

interface CardProps {
  reward: Bounty;
  width: number;
  style: Style;
}

function SliderCard({ reward, width, style }: CardProps) {
  const image = getRewardPreviewImage(reward);
  // The part of the card's width that the picture takes: without a number in the style, a card 200
  // wide has a picture 120 wide.
  const share = typeof style.itemImageWidth === 'number' ? style.itemImageWidth : 0.6;
  const points = reward.needed_points ?? 0;
  return (
    <Touchable
      activeOpacity={0.8}
      style={{ ...style.itemContainer, width }}
      onPress={() => navigateTo(ext('BountyDetailsScreen'), { bountyId: reward.id })}
    >
      <View styleName="flexible">
        {image ? (
          <View styleName="h-center">
            <ScalableImage source={{ uri: image }} width={width * share} style={style.itemImage} />
          </View>
        ) : null}
        <Text style={style.itemName}>
          <SoftHyphens>{reward.name}</SoftHyphens>
        </Text>
      </View>
      {points > 0 ? <LoyaltyPoints points={points} style={style.pointStyle} /> : null}
    </Touchable>
  );
}

function RewardsSliderView({
  rewardsCategory,
  rewardGridItem,
  componentMounted,
  testID,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  // Read once on mounting, so the cards and the snap offsets share one width for as long as the
  // slider lives.
  const [itemWidth] = useState(() => Dimensions.get('window').width / 2);
  const filter = getFilterQuery(rewardsCategory);
  const getRewards = (state: unknown) => getFilteredBounties(state, generateFilterKey(filter));
  // Both loading hooks get this same function, so they ask for the same filter.
  const load = () => fetchFilteredBounties({ filter });
  const rewards = useSelector(getRewards);
  // The category is part of the name, which keeps the loads of sliders with different categories
  // apart.
  useTreeLoads(componentMounted, [
    {
      name: `fetchFilteredBountiesCategory${rewardsCategory || FEATURED}`,
      func: () => dispatch(load()),
    },
  ]);
  useLoadWhenDue(getRewards, load);
  // This return must stay below the hooks, since React needs them to run in the same order on each
  // render.
  if (rewards.length === 0) return null;

  // The second test is needed because typeof null is 'object' too.
  const isGridItem = typeof rewardGridItem === 'object' && rewardGridItem !== null;
  return (
    <View style={style.sliderContainer} testID={testID}>
      <Text style={style.title}>{I18n.t(ext('rewardsSlider.title'))}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={CONTENT}
        snapToOffsets={rewards.map((_, index) => index * (itemWidth + GAP))}
        snapToAlignment="start"
        decelerationRate="fast"
      >
        {rewards.map((reward) =>
          isGridItem ? (
            <RewardGridItem
              key={reward.id}
              {...rewardGridItem}
              style={{
                ...rewardGridItem.style,
                cardStyle: {
                  ...rewardGridItem.style?.cardStyle,
                  width: itemWidth,
                  marginHorizontal: GAP / 2,
                },
              }}
              displayedInGrid={false}
              index={0}
              item={reward}
            />
          ) : (
            <SliderCard key={reward.id} reward={reward} width={itemWidth} style={style} />
          ),
        )}
      </ScrollView>
    </View>
  );
}

/** Rewards of one category in a row that snaps card by card. */
export const RewardsSlider = connectStyle(ext('RewardsSlider'))(RewardsSliderView);
