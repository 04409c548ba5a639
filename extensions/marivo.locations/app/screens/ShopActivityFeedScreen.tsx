/*
 * Shows a feed of loyalty activities narrowed to the shop that the route carries, by handing the
 * feed one function to load them and one to read them from the store.
 */
import { ActivityFeed } from '~/extensions/marivo.loyalty/app/history/ActivityFeed';
import { fetchActivityFeed } from '~/extensions/marivo.loyalty/app/state/actions';
import { getShopActivities } from '~/extensions/marivo.loyalty/app/state/selectors';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Divider, Screen, type Style } from '~/platform/kit';
import { ext } from '../const';

function ShopActivities({ route }: ScreenProps & { style: Style }) {
  // The route has to carry `shop`, or reading its `value` throws. Loading and selecting below use
  // this same id, so the feed reads the shop it has fetched.
  const { value: shopId } = getRouteParams<{ shop: { value: string | number } }>({ route }).shop;
  return (
    <Screen>
      <Divider styleName="line" />
      <ActivityFeed
        fetchActivities={() => fetchActivityFeed(shopId)}
        getActivities={(state) => getShopActivities(state, shopId)}
      />
    </Screen>
  );
}

/** The member's points history in one shop. */
export const ShopActivityFeedScreen = needsRecord(
  'shop',
  connectStyle(ext('ShopActivityFeedScreen'))(ShopActivities),
);
