import { Overlay, Subtitle } from '~/platform/kit';

/** The price on a picture; nothing for what costs nothing. */
export const PriceOverlay = ({ price }: { price?: number }) =>
  price ? (
    <Overlay>
      <Subtitle>{price}</Subtitle>
    </Overlay>
  ) : null;
