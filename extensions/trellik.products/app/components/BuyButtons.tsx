/*
 * Offers two ways to buy a product, a button and a row, both drawn only if the product has a link.
 * Each passes the access token to the screen's handler, which decides whether to use it.
 */
import { DisclosureRow } from '~/extensions/trellik.layouts/app/components/DisclosureRow';
import { SectionHeader } from '~/extensions/trellik.layouts/app/components/SectionHeader';
import { Button, Text } from '~/platform/kit';
import type { Product } from '../state/types';
import { withAccessToken } from './withAccessToken';

interface Props {
  product: Product;
  onBuyPress: (accessToken?: string) => void;
  /**
   * Filled in by withAccessToken, and undefined when the app context has none.
   */
  accessToken?: string;
}

export const BuyButton = withAccessToken(({ product, onBuyPress, accessToken }: Props) =>
  product.link ? (
    <Button onPress={() => onBuyPress(accessToken)} styleName="md-gutter-top">
      <Text>{product.buyTitle}</Text>
    </Button>
  ) : null,
);

/** The way to the shop at the end of the page. */
export const DisclosureBuyButton = withAccessToken(({ product, onBuyPress, accessToken }: Props) =>
  product.link ? (
    <>
      <SectionHeader />
      <DisclosureRow
        icon="laptop"
        title={product.buyTitle}
        value={product.link}
        onPress={() => onBuyPress(accessToken)}
      />
    </>
  ) : null,
);
