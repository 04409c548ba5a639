/*
 * Builds the header options of a page screen from the page, the menu title and the navigation bar
 * settings. Without a page it gives just the plain title. With one, the clear look and the share
 * button are added. In either case a background picture from the settings is spread in last, so it
 * wins over a background set by the look.
 */
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import {
  HeaderBackground,
  type NavBarSettings,
} from '~/extensions/trellik.navigation/app/components/header/HeaderBackground';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import type { PageItem } from '../state/types';

interface Header {
  page?: PageItem;
  /** Lets the page's picture reach under the bar. */
  isClear: boolean;
  /** The menu entry's title, where titles are shown. */
  title: string;
  shareTitle: string;
  settings: NavBarSettings;
}

export function getHeaderOptions({ page, isClear, title, shareTitle, settings }: Header) {
  const { backgroundImage, backgroundImageEnabledFirstScreen } = settings;
  // Both the picture and the first-screen switch must be set. Otherwise the empty object adds no
  // key to the options.
  const background =
    backgroundImage && backgroundImageEnabledFirstScreen
      ? { headerBackground: () => <HeaderBackground settings={settings} alwaysShow /> }
      : {};
  if (!page) return { headerShown: true, title, ...background };
  const looks = page.image ? ['clear', 'fade'] : ['boxing'];
  return {
    headerShown: true,
    ...(isClear ? composeNavigationStyles(looks) : {}),
    title: isClear ? '' : title,
    headerRight: page.web ? drawHeaderShareButton({ title: shareTitle, url: page.web }) : undefined,
    ...background,
  };
}
