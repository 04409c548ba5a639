/*
 * Lists the menu's items as banners with their prices and opens the details at a press. Loading
 * and the frame of the list are left to CmsListScreen; this class supplies the schema, the row and
 * the move.
 */
import {
  CmsListScreen,
  type CmsListScreenProps,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { BannerListItem } from '~/extensions/trellik.layouts/app/components/BannerListItem';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { PriceOverlay } from '../components/PriceOverlay';
import { ext, MENU_SCHEMA } from '../const';
import type { MenuItem } from '../state/types';

export class MenuListScreen extends CmsListScreen {
  constructor(props: CmsListScreenProps) {
    super(props);
    // Spreads the state that the base constructor has set, so only the schema is replaced.
    this.state = { ...this.state, schema: MENU_SCHEMA };
  }

  /**
   * The small list's rows call this too.
   */
  openDetailsScreen(item: MenuItem) {
    navigateTo(ext('MenuDetailsScreen'), {
      item,
      analyticsPayload: { itemId: item.id, itemName: item.name },
    });
  }

  override renderRow(item: MenuItem) {
    return (
      <BannerListItem
        title={item.name}
        numberOfLines={3}
        imageSource={getImageSource(item.image?.url)}
        onPress={() => this.openDetailsScreen(item)}
      >
        <PriceOverlay price={item.price} />
      </BannerListItem>
    );
  }
}
