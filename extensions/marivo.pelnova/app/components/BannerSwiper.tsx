/*
 * Shows a banner's slides in a carousel sized to the window and opens a slide's target on a tap.
 * The banner comes from the store when a collectionKey is given, and from bannerData otherwise.
 * With a key the swiper loads the banner itself when due, and it also hands its load function to
 * the surrounding screen for refreshes. Nothing is drawn until there are slides and a height,
 * which comes from the banner's data or from measuring the first picture.
 */
import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Carousel,
  connectStyle,
  getTestProps,
  Image,
  type Style,
  speakInside,
  Touchable,
  useOnOpen,
  usePictureSize,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { openBannerTarget } from '../services/links/openBannerTarget';
import { useLoadWhenDue } from '../services/requests/useLoadWhenDue';
import { fetchBannerData } from '../state/actions';
import { getBannerByKey } from '../state/selectors';
import type { Banner } from '../state/types';

/** A load that the screen around runs at once and at each refresh. */
interface FetchDependency {
  name: string;
  func: () => Promise<unknown>;
}

export interface BannerSwiperProps {
  /** The banner, where the screen loads it itself. */
  bannerData?: Banner;
  /** The banner's key, where the swiper is to read it from the store. */
  collectionKey?: string;
  componentMounted?: (isMounted: true, dependencies: FetchDependency[]) => void;
  /** Free space at both sides. */
  horizontalOffset?: number;
  showDropShadow?: boolean;
  testID?: string;
}

/**
 * Elevation draws the shadow on Android only; style.shadow on the outer view is switched by the
 * same showDropShadow.
 */
const RAISED = { elevation: 5 };
/** Seconds between two turns. */
const PAUSE = 6;

/** The banner's height at this width; 0 until it is known. */
function useHeight(width: number, { dimensions, slides }: Partial<Banner> = {}) {
  // The stated dimensions serve only as a ratio: 1200 by 400 at a width of 360 gives 360 * 400 /
  // 1200 = 120. A missing width or height leaves a falsy result, and the picture decides instead.
  const ownHeight = dimensions?.width && (width * (dimensions.height ?? 0)) / dimensions.width;
  // The first slide is measured only if the banner states no usable size. Its ratio then applies
  // to all slides, so pictures of another shape have to fit the same box.
  const { size } = usePictureSize(ownHeight ? undefined : slides?.[0]?.image);
  return ownHeight || (size ? (width * size.height) / size.width : 0);
}

function BannerSwiperView({
  bannerData,
  collectionKey = '',
  componentMounted,
  horizontalOffset = 0,
  showDropShadow = true,
  testID,
  style,
}: BannerSwiperProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const banner = useSelector((state) =>
    collectionKey ? getBannerByKey(state, collectionKey) : bannerData,
  );
  // The offset is taken off at both sides: a window of 390 with an offset of 16 leaves 358.
  const width = useWindowDimensions().width - 2 * horizontalOffset;
  const height = useHeight(width, banner);

  const load = useCallback(
    () => dispatch(fetchBannerData(collectionKey)),
    [collectionKey, dispatch],
  );
  useOnOpen(() => {
    componentMounted?.(true, [{ name: `fetchBannerData${collectionKey}`, func: load }]);
  });
  // The last argument is true only with a key, since a banner passed in as bannerData has nothing
  // to load here.
  useLoadWhenDue(
    (state) => getBannerByKey(state, collectionKey),
    () => fetchBannerData(collectionKey),
    collectionKey !== '',
  );

  // This return has to stay below the hooks, which must run in the same order at each render. It
  // also lets loading and measuring go on while nothing is visible.
  if (!banner?.slides?.length || !height) return null;
  // Only a missing autoplay counts as true; an explicit false is kept. The timeout may be a text:
  // "8" gives 8, while "abc", 0 or a negative number falls back to PAUSE.
  const { autoplay, autoplay_timeout } = banner.metadata ?? {};
  return (
    <View
      style={[
        { width, alignSelf: 'center', marginHorizontal: horizontalOffset },
        style.containerStyle,
        showDropShadow && style.shadow,
      ]}
      {...getTestProps(testID || banner.key || 'banner')}
    >
      <Carousel
        data={banner.slides}
        width={width}
        height={height}
        autoplay={autoplay ?? true}
        autoplayTimeout={Number(autoplay_timeout) > 0 ? Number(autoplay_timeout) : PAUSE}
        style={[style.swiperContainer, showDropShadow && RAISED]}
        dotStyle={style.dotStyle}
        activeDotStyle={style.activeDotStyle}
        paginationStyle={style.paginationStyle}
        keyExtractor={({ order }, index) => String(order ?? index)}
        renderItem={({ order, image, action }, index) => {
          // Slides are numbered from 1 for the spoken label, while index starts at 0.
          const label = I18n.t(ext('bannerName'), { number: index + 1 });
          return (
            <Touchable
              activeOpacity={0.8}
              accessible={false}
              accessibilityLabel={label}
              testID={`bannerSwiper${order}`}
              onPress={() => openBannerTarget(action)}
            >
              {/* Android would stretch what it has for a smaller window. */}
              <Image
                key={width}
                {...speakInside(label)}
                source={{ uri: image }}
                style={[{ width, height }, style.image]}
              />
            </Touchable>
          );
        }}
      />
    </View>
  );
}

/** A banner of the backend: pictures that turn by themselves and lead to their targets. */
export const BannerSwiper = connectStyle(ext('BannerSwiper'))(BannerSwiperView);
