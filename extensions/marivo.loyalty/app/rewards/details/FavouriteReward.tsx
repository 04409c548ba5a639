/*
 * Shows the reward that the member saves for beside an animation of the progress towards it.
 * Favourites and points come from the store, and the same fetch action serves the loading hooks
 * and the retry row. The first favourite that still has its reward supplies the left half, the
 * target of the animation and the count of points below it. Without such a favourite, the state of
 * the list decides between an invitation to choose one and the retry row.
 */
import { useSelector } from 'react-redux';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { navigateToShortcut } from '~/extensions/marivo.pelnova/app/services/links/navigateToShortcut';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { LoadFailedRow } from '~/extensions/trellik.application/app/components/LoadFailedRow';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  Image,
  ScalableImage,
  SoftHyphens,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { getListState } from '~/platform/resource-store';
import favouriteRewardPicture from '../../assets/favourite_reward.png';
import { type TreeComponentProps, useTreeLoads } from '../../configured/treeComponents';
import { ext } from '../../const';
import { fetchFavouriteRewards } from '../../state/actions';
import { getFavouriteRewards, getPoints } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { FavouriteRewardAnimation } from './FavouriteRewardAnimation';
import { getRewardName, NO_REWARD } from './favouriteProgress';

interface Props extends TreeComponentProps {
  /** Address of the picture that shows while no reward is chosen. */
  image?: string;
  /** Address of an animation that moves on with the member's points. */
  animation?: string;
  forceAnimationDownload?: boolean;
  /** "shortcut" opens the rewards as a menu item. */
  navigationType?: string;
  style: Style;
}

const text = textsOf(ext('favouriteReward'));

function RewardButton({ label, onPress, style }: { label: string; onPress(): void; style: Style }) {
  return (
    <PelnaButton fullWidth onPress={onPress}>
      <Text style={style.buttonText}>{label.toUpperCase()}</Text>
    </PelnaButton>
  );
}

const ChosenReward = ({ bounty, style }: { bounty: Bounty; style: Style }) => {
  // The name arrives here without markup and cut to 50 characters plus dots when it had more than
  // 70. A name made of nothing but tags ends up with no text, and the line is then left out.
  const name = getRewardName(bounty.name);
  return (
    <>
      {bounty.image ? (
        <ScalableImage
          source={{ uri: bounty.image }}
          width={style.previewImage?.width}
          style={style.previewImage}
        />
      ) : null}
      {name ? (
        <Text styleName="h-center md-gutter-bottom">
          <SoftHyphens>{name}</SoftHyphens>
        </Text>
      ) : null}
      <RewardButton
        label={text('openReward')}
        onPress={() => navigateTo(ext('BountyDetailsScreen'), { bountyId: bounty.id })}
        style={style}
      />
    </>
  );
};

/**
 * Without an address for the image, the invitation shows the bundled picture. Without one for the
 * animation, that part draws nothing, while the message about the remaining points still appears
 * under its place.
 */
function FavouriteRewardView({
  image = '',
  animation = '',
  forceAnimationDownload = false,
  navigationType = 'default',
  componentMounted,
  testID,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const favourites = useSelector(getFavouriteRewards);
  // Points that are not known yet count as 0, so the animation rests at its start and the message
  // names the full need.
  const points = useSelector(getPoints) ?? 0;
  useTreeLoads(componentMounted, [
    { name: 'fetchFavouriteRewards', func: () => dispatch(fetchFavouriteRewards()) },
  ]);
  useLoadWhenDue(getFavouriteRewards, fetchFavouriteRewards);

  // A favourite whose reward is gone is none.
  const chosen = favourites.filter(({ bounty }) => bounty);
  // The filter makes a new array, so the state is asked with the stored list as well as with what
  // is left of it.
  const state = getListState(favourites, chosen);
  // The store keeps a list, but the screen has room for one goal: further favourites are ignored.
  const bounty = chosen[0]?.bounty;
  // NO_REWARD keeps "nothing chosen" apart from a reward that needs 0 points. With 50 points, the
  // first gives a progress of 0 and the second a progress of 1.
  const neededPoints = bounty ? (bounty.needed_points ?? 0) : NO_REWARD;
  const openRewards = () => {
    const screenName = ext('BountyListScreen');
    if (navigationType === 'shortcut') navigateToShortcut({ screenName });
    else navigateTo(screenName);
  };

  const drawInvitation = () => (
    <>
      <Image source={image ? { uri: image } : favouriteRewardPicture} style={style.image} />
      <Text styleName="h-center md-gutter-bottom">{text('description')}</Text>
      <RewardButton label={text('saveReward')} onPress={openRewards} style={style} />
    </>
  );
  // A chosen reward is drawn whatever the list's state is, while the invitation and the retry row
  // each wait for their own state. In any other state the left half stays blank until there is a
  // reward. The count of remaining points stops at 0: of 200 needed points, 150 collected leave
  // 50, and 250 collected leave 0 instead of -50.
  return (
    <View styleName="horizontal" style={style.container} testID={testID}>
      <View styleName="flexible h-center v-end" style={style.descriptionWrapper}>
        {bounty ? <ChosenReward bounty={bounty} style={style} /> : null}
        {state === 'empty' ? drawInvitation() : null}
        {state === 'failed' ? (
          <LoadFailedRow onRetry={() => dispatch(fetchFavouriteRewards())} />
        ) : null}
      </View>
      <View styleName="flexible center">
        <FavouriteRewardAnimation
          url={animation}
          forceDownload={forceAnimationDownload}
          neededPoints={neededPoints}
          points={points}
          style={style.animationWrapper}
        />
        {bounty ? (
          <Text styleName="h-center">
            {text('remainingPointsMessage', { count: Math.max(neededPoints - points, 0) })}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/** The reward that the member saves for. */
export const FavouriteReward = connectStyle(ext('FavouriteReward'))(FavouriteRewardView);
