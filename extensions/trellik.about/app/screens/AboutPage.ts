import { connect } from 'react-redux';
import { getActiveChannelId } from '~/extensions/trellik.i18n/app/state/selectors';
import { withIsFocused } from '~/extensions/trellik.navigation/app/components/withIsFocused';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenComponent, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import { find, getCollection } from '~/platform/resource-store';
import { ext } from '../const';
import type { AboutProfile } from '../state/types';
import { AboutScreen } from './AboutScreen';

function mapStateToProps(state: any, ownProps: ScreenProps) {
  const { shortcut, screenSettings } = getRouteParams(ownProps);
  const parentCategoryId = shortcut?.settings?.parentCategory?.id;
  const data = getCollection<AboutProfile>(state[ext()].allAbout[parentCategoryId], state);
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
