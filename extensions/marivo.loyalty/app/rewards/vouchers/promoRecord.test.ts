/*
 * Checks that getPromoLink fills in a code for both spellings of the placeholder.
 */
import type { PromoRecord } from '../../state/types';
import { getPromoLink } from './promoRecord';

// The code's own %20 must not turn into %2520, and the %26 elsewhere in the link must stay.
test.each([
  ['https://shop.example/?code={{promoCode}}', 'https://shop.example/?code=SAVE%20'],
  [
    'https://shop.example/?code=%7B%7BpromoCode%7D%7D&a=%26',
    'https://shop.example/?code=SAVE%20&a=%26',
  ],
])('the link %s takes the code as it is', (uri, link) => {
  const record = {
    bounty: { promo_redeem_types: [{ type: 'LINK', uri }] },
    fetched_promo_codes: [{ code: 'SAVE%20' }],
  } as PromoRecord;
  expect(getPromoLink(record)).toBe(link);
});
