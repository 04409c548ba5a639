import {
  connectStyle,
  RefreshControl as KitRefreshControl,
  type RefreshControlProps,
  type Style,
} from '~/platform/kit';

/** Pull to refresh in the theme's colours. */
export const RefreshControl = connectStyle('marivo.loyalty.RefreshControl')(
  (props: RefreshControlProps & { style: Style }) => <KitRefreshControl {...props} />,
);
