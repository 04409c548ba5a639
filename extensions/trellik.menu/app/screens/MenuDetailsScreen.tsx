/*
 * Shows one menu item: its picture with name and price, and the description below. The item
 * arrives whole in the route's parameters, under the key that the lists use when they open this
 * screen.
 */
import { HeroImage } from '~/extensions/trellik.layouts/app/components/HeroImage';
import { useHeroHeader } from '~/extensions/trellik.layouts/app/services/useHeroHeader';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, ScrollView, type Style, Text } from '~/platform/kit';
import { PriceOverlay } from '../components/PriceOverlay';
import { ext } from '../const';
import type { MenuItem } from '../state/types';

export const MenuDetailsScreen = needsRecord(
  'item',
  connectStyle(ext('MenuDetailsScreen'))((props: ScreenProps & { style: Style }) => {
    // The key must stay the same here, in needsRecord and in openDetailsScreen. The name is read
    // unchecked in the next step, so an item has to be there.
    const { item } = getRouteParams<{ item: MenuItem }>(props);
    useHeroHeader(props.navigation, item.name);
    return (
      <Screen styleName="paper">
        <ScrollView>
          <HeroImage url={item.image?.url} title={item.name} numberOfLines={0}>
            <PriceOverlay price={item.price} />
          </HeroImage>
          <Text styleName="multiline md-gutter">{item.description}</Text>
        </ScrollView>
      </Screen>
    );
  }),
);
