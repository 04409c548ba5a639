import type { Bounty, PromoRecord } from '../../state/types';

/** Activated records never have codes of this kind, nor a date when they have no codes at all. */
export const isFetched = (record: PromoRecord) =>
  'fetched_promo_codes' in record ||
  (!('activated_promo_codes' in record) && record.created !== undefined);

/** The reward's latest record among those that the backend lists. */
export function findPromoRecord(records: unknown, { id }: Bounty): PromoRecord | undefined {
  const list: PromoRecord[] = Array.isArray(records) ? records : [];
  return list
    .filter(({ bounty }) => bounty && String(bounty.id) === String(id))
    .sort((a, b) => String(b.created).localeCompare(String(a.created)))[0];
}

/** All codes of a record in one text, as every way of showing them has it. */
export function getCodesText({ fetched_promo_codes, activated_promo_codes }: PromoRecord) {
  const codes = fetched_promo_codes?.length ? fetched_promo_codes : (activated_promo_codes ?? []);
  return codes.map(({ code }) => code).join(', ');
}

/** Editors may store it as an address has it. */
const PLACEHOLDER = /\{\{promoCode\}\}|%7B%7BpromoCode%7D%7D/i;

/** Where the codes can be used; nothing when the reward names no link. */
export function getPromoLink(record: PromoRecord) {
  const link = record.bounty.promo_redeem_types?.find(({ type }) => type === 'LINK');
  return link?.uri?.replace(PLACEHOLDER, () => getCodesText(record));
}
