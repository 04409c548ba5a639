/*
 * Wraps PageScreen from the inside out: connectStyle, withChildrenRequired, then withIsFocused,
 * whose props reach the screen through the other two.
 */
import { withChildrenRequired } from '~/extensions/trellik.navigation/app/components/withChildrenRequired';
import { withIsFocused } from '~/extensions/trellik.navigation/app/components/withIsFocused';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { PageScreen } from './PageScreen';

export const CategoryPage = withIsFocused(
  withChildrenRequired(connectStyle(ext('PageScreen'))(PageScreen)),
);
