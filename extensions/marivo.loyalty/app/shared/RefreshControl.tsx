import {
  connectStyle,
  RefreshControl as KitRefreshControl,
  type RefreshControlProps,
  type Style,
} from '~/platform/kit';
import { ext } from '../const';

/** Pull to refresh in the theme's colours. */
export const RefreshControl = connectStyle(ext('RefreshControl'))(
  (props: RefreshControlProps & { style: Style }) => <KitRefreshControl {...props} />,
);
