/*
 * Connects `AboutScreen` to the store, the theme and the focus state of navigation. The category
 * comes from the shortcut in the route, its records from this extension's slice, and the first
 * record becomes the profile. `find` is bound to dispatch, so the screen starts its own loads and
 * the result returns through `mapStateToProps`.
 */
import { connect } from 'react-redux';
import { getActiveChannelId } from '~/extensions/trellik.i18n/app/state/selectors';
import { withIsFocused } from '~/extensions/trellik.navigation/app/components/withIsFocused';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenComponent, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { connectStyle } from '~/platform/kit';
import { find, getCollection } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from '../state/reducer';
import type { AboutProfile } from '../state/types';
import { AboutScreen } from './AboutScreen';

const sliceOf = sliceReader<typeof reducer>(ext());

function mapStateToProps(state: unknown, ownProps: ScreenProps) {
  const { shortcut, screenSettings } = getRouteParams(ownProps);
  // Undefined for a shortcut without a category; the screen then shows its placeholder and
  // requests nothing.
  const parentCategoryId = shortcut?.settings?.parentCategory?.id;
  const data = getCollection<AboutProfile>(sliceOf(state).allAbout[parentCategoryId], state);
  // A falsy channel id becomes undefined, so the screen compares and sends one single form of
  // having no channel.
  return {
    channelId: getActiveChannelId(state) || undefined,
    parentCategoryId,
    imageSize: screenSettings?.imageSize,
    data,
    profile: data[0],
  };
}

/** The page with its data. */
export const AboutPage = withIsFocused(
  connect(mapStateToProps, { find })(
    connectStyle(ext('AboutScreen'))(AboutScreen) as ScreenComponent,
  ) as ScreenComponent,
);
