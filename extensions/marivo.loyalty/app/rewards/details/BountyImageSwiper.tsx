/*
 * Shows a reward's pictures as a single image or, from two usable pictures on, as a carousel as
 * wide as the window. Pictures of type 'preview' are left out before the count is taken. Both ways
 * draw through the same function, so the fallback picture covers each of them.
 */
import { useWindowDimensions } from 'react-native';
import {
  Carousel,
  connectStyle,
  dimensionRelativeToIphone,
  Image,
  type Style,
} from '~/platform/kit';
import FALLBACK from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';

interface Props {
  bounty: Bounty;
  size?: 'large-square' | 'large-banner';
  style: Style;
}

const BANNER_HEIGHT = 200;

function BountyImageSwiperView({ bounty, size = 'large-square', style }: Props) {
  const { width } = useWindowDimensions();
  const pictures = (bounty.pictures ?? []).filter(({ type }) => type !== 'preview');
  const draw = (uri?: string) => (
    <Image source={uri ? { uri } : FALLBACK} styleName={`${size} placeholder`} resizeMode="cover" />
  );
  // One picture left shows alone; with none the reward's own image steps in. A 'preview' and one
  // other picture thus give a single image, not a carousel.
  if (pictures.length < 2) return draw(pictures[0]?.image ?? bounty.image);

  return (
    <Carousel
      data={pictures}
      width={width}
      height={size === 'large-banner' ? dimensionRelativeToIphone(BANNER_HEIGHT) : width}
      renderItem={({ image }) => draw(image)}
      dotStyle={style.dotStyle}
      activeDotStyle={style.activeDotStyle}
    />
  );
}

/** The pictures of a reward or sweepstake, turning by themselves. */
export const BountyImageSwiper = connectStyle(ext('BountyImageSwiper'))(BountyImageSwiperView);
