/*
 * Swaps the banner for a compact row and inherits the schema and the way to the details. A missing
 * price gives an empty subtitle, but 0 appears as "0", where PriceOverlay draws nothing.
 */
import { CompactListItem } from '~/extensions/trellik.layouts/app/components/CompactListItem';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import type { MenuItem } from '../state/types';
import { MenuListScreen } from './MenuListScreen';

/** The same menu in small rows. */
export class MenuSmallListScreen extends MenuListScreen {
  override renderRow(item: MenuItem) {
    return (
      <CompactListItem
        item={item}
        title={item.name ?? ''}
        subtitle={String(item.price ?? '')}
        imageSource={getImageSource(item.image?.url)}
        onPress={() => this.openDetailsScreen(item)}
      />
    );
  }
}
