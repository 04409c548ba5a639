/*
 * Draws a themed screen that holds nothing but one translated message, looked up anew at each
 * render.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, EmptyStateView, Screen, type Style } from '~/platform/kit';
import { ext } from '../const';

export const NoScreens = connectStyle(ext('NoScreens'))(({ style }: { style: Style }) => (
  <Screen style={style} styleName="paper">
    <EmptyStateView message={I18n.t(ext('noScreensMessage'))} />
  </Screen>
));
