/*
 * Shows either the welcome text as HTML or a carousel of pictures, as the app settings say. The
 * carousel is as wide as the window, and its height follows from the chosen picture size.
 */
import { useWindowDimensions } from 'react-native';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { Carousel, Image, type Style } from '~/platform/kit';
import type { AppSettings } from '../state/settings';

export interface LoginIntroProps {
  appSettings: AppSettings;
  style: Style;
}

/** Height to width of the carousel; all others are square. */
const RATIOS: Record<string, number> = {
  'large-banner': 200 / 375,
  'large-wide': 238 / 375,
  'large-portrait': 280 / 375,
};

/** The club's welcome: a text, or pictures that turn by themselves. */
export function LoginIntro({ appSettings, style }: LoginIntroProps) {
  const { width } = useWindowDimensions();
  const {
    login_text: html,
    login_show_slider: showsPictures,
    login_slider_size: size,
    pictures,
  } = appSettings;
  // The text needs both a value and the slider switched off. With no text the carousel is drawn
  // even if the slider is off.
  if (html && !showsPictures) return <PelnaHtml html={html} />;
  // A window 390 wide with 'large-wide' gives a height of 390 * 238 / 375, about 247.5. A missing
  // or unlisted size falls back to ratio 1, so 390 by 390.
  return (
    <Carousel
      data={pictures}
      renderItem={({ image }) => <Image source={{ uri: image }} styleName={size} />}
      width={width}
      height={width * (RATIOS[size ?? ''] ?? 1)}
      dotStyle={style.swiperDotStyle}
      activeDotStyle={style.swiperActiveDotStyle}
    />
  );
}
