import {
  connectStyle,
  RefreshControl as KitRefreshControl,
  type RefreshControlProps,
  type Style,
} from '~/platform/kit';
import { ext } from '../const';

interface Props extends Omit<RefreshControlProps, 'style'> {
  style: Style;
}

/** Pull to refresh in the theme's colours. */
export const RefreshControl = connectStyle(ext('RefreshControl'))(
  // Scroll views hand their own layout over in `style`.
  ({ style: { tintColor, colors, progressBackgroundColor, ...layout }, ...props }: Props) => (
    <KitRefreshControl
      {...props}
      tintColor={tintColor}
      colors={[colors]}
      progressBackgroundColor={progressBackgroundColor}
      style={layout}
    />
  ),
);
