import type { ComponentType } from 'react';
import { withChildrenRequired } from '~/extensions/trellik.navigation/app/components/withChildrenRequired';
import { withIsFocused } from '~/extensions/trellik.navigation/app/components/withIsFocused';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import * as page from './PageScreen';

const PageScreen = withIsFocused(
  withChildrenRequired(connectStyle(ext('PageScreen'))(page.PageScreen) as ComponentType<any>),
);

export const screens = {
  PageScreen,
  ClearNavbarLargePageScreen: PageScreen,
  SolidNavbarLargePageScreen: PageScreen,
  ClearNavbarMediumPageScreen: PageScreen,
  SolidNavbarMediumPageScreen: PageScreen,
};
