import { connectStyle, RefreshControl as KitRefreshControl, type Style } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  refreshing: boolean;
  onRefresh(): void;
  style: Style;
}

/** Pull to refresh in the theme's colours. */
export const RefreshControl = connectStyle(ext('RefreshControl'))(({ style, ...props }: Props) => (
  <KitRefreshControl
    {...props}
    tintColor={style.tintColor}
    colors={[style.colors]}
    progressBackgroundColor={style.progressBackgroundColor}
  />
));
