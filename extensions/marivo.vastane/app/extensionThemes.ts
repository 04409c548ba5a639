import { createStyles as coreUi } from '~/extensions/marivo.core-ui/app/theme';
import { createStyles as pelnova } from '~/extensions/marivo.pelnova/app/theme';
import { createStyles as about } from '~/extensions/trellik.about/app/theme';
import { createStyles as cms } from '~/extensions/trellik.cms/app/theme';
import { createStyles as i18n } from '~/extensions/trellik.i18n/app/theme';
import { createStyles as layouts } from '~/extensions/trellik.layouts/app/theme';
import { createStyles as navigation } from '~/extensions/trellik.navigation/app/theme';
import { createStyles as photos } from '~/extensions/trellik.photos/app/theme';
import { createStyles as places } from '~/extensions/trellik.places/app/theme';
import { createStyles as theme } from '~/extensions/trellik.theme/app/theme';
import { createStyles as webView } from '~/extensions/trellik.web-view/app/theme';
import type { Style } from '~/platform/kit';
import { createStyles as vastane } from './theme';

/** In the order of merging: a later entry of the same name replaces the earlier one whole. */
export const extensionThemes: Record<string, () => Style> = {
  'trellik.web-view': webView,
  'trellik.theme': theme,
  'trellik.places': places,
  'trellik.photos': photos,
  'trellik.navigation': navigation,
  'trellik.layouts': layouts,
  'trellik.i18n': i18n,
  'trellik.cms': cms,
  'trellik.about': about,
  'marivo.pelnova': pelnova,
  'marivo.core-ui': coreUi,
  'marivo.vastane': vastane,
};
