/*
 * Draws a styled screen with nothing but a translated message; the text is looked up when it is
 * drawn, not on import.
 */
import { ext as application } from '~/extensions/trellik.application/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, EmptyStateView, Screen, type Style } from '~/platform/kit';
import { ext } from '../const';

export const NoContent = connectStyle(ext('NoContent'))(({ style }: { style: Style }) => (
  <Screen style={style} styleName="paper">
    <EmptyStateView message={I18n.t(application('preview.noContentErrorMessage'))} />
  </Screen>
));
