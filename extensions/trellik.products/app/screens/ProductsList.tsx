/*
 * Lists products from the CMS in compact rows and opens the details on a press. The menu entry's
 * setting for the buy link is read here and passed on, because the details screen takes it from
 * its own parameters.
 */
import {
  CmsListScreen,
  type CmsListScreenProps,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { CompactListItem } from '~/extensions/trellik.layouts/app/components/CompactListItem';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import { Caption, Subtitle, View } from '~/platform/kit';
import { ext, PRODUCTS_SCHEMA } from '../const';
import type { Product } from '../state/types';

export class ProductsList extends CmsListScreen {
  constructor(props: CmsListScreenProps) {
    super(props);
    // Adds the schema to the state that the base constructor has set up.
    this.state = { ...this.state, schema: PRODUCTS_SCHEMA };
  }

  /**
   * Without a menu entry or settings, the flag is undefined and the details send no token.
   */
  openDetailsScreen(product: Product) {
    const { addAuthHeaderToBuyLink } = getRouteParams(this.props).shortcut?.settings ?? {};
    navigateTo(ext('ProductDetails'), {
      product,
      addAuthHeaderToBuyLink,
      analyticsPayload: { itemId: product.id, itemName: product.name },
    });
  }

  /**
   * The old price is struck through beside the current one. The arrow function keeps the screen as
   * this when the row is pressed.
   */
  override renderRow(product: Product) {
    return (
      <CompactListItem
        item={product}
        title={product.name ?? ''}
        subtitle={
          <View styleName="horizontal v-center">
            <Subtitle styleName="sm-gutter-right">{product.currentPrice}</Subtitle>
            <Caption styleName="line-through">{product.oldPrice}</Caption>
          </View>
        }
        imageSource={getImageSource(product.image?.url)}
        onPress={() => this.openDetailsScreen(product)}
      />
    );
  }
}
