/*
 * Turns the partly filled answers of the server into the records that the state holds. The readers
 * spread what was sent and replace only the fields that need work, so a field they don't name
 * passes through unchanged. readBounty is the centre: the readers of lists, promo records and
 * favourites go through it. A reward without an id becomes undefined, and each caller decides
 * whether that drops a list entry, the whole record or just one field.
 */
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { readFormDefinition } from '~/extensions/marivo.form-builder/app/services/readForm';
import { complete, type Sent } from '~/platform/http';
import type {
  Activity,
  Bounty,
  BountyList,
  FavouriteReward,
  PromoRecord,
  ShopCustomerRelationship,
} from './types';

/**
 * Asks for the fields that VariationGroup requires: a key for each group, a value and a label for
 * each option.
 */
const readVariations = (variations: NonNullable<Sent<Bounty>['variations']>) => ({
  variation_groups: complete(variations.variation_groups, 'key').map((group) => ({
    ...group,
    options: complete(group.options, 'value', 'label'),
  })),
});

/**
 * readBounty calls this only for a form that has a form_definition; a form without one is left out
 * of the reward.
 */
const readForm = (form: NonNullable<Sent<Bounty>['app_form']>) => ({
  ...form,
  form_definition: readFormDefinition(form.form_definition),
});

/** A reward of which something is missing still shows what there is. */
export const readBounty = ({
  id,
  name = '',
  pictures,
  variations,
  app_form: form,
  ...bounty
}: Sent<Bounty>): Bounty | undefined =>
  id === undefined
    ? undefined
    : {
        ...bounty,
        id,
        name,
        ...(pictures && { pictures: complete(pictures) }),
        ...(variations && { variations: readVariations(variations) }),
        ...(form?.form_definition && { app_form: readForm(form) }),
      };

/**
 * The empty array makes flatMap drop unreadable rewards: three rewards, one of them without an id,
 * give two.
 */
const readBounties = (bounties?: Sent<Bounty>[]) =>
  complete(bounties).flatMap((bounty) => readBounty(bounty) ?? []);

/**
 * All lists of the answer: a reward's screen looks for it in each. Of a bare list of rewards the
 * resource store hands them over one by one.
 */
export function readBountyList(answer: Sent<BountyList> | Sent<Bounty>[] | Sent<Bounty>) {
  if (Array.isArray(answer)) return readBounties(answer);
  // Arrays are already handled, so an id key marks a single reward, and an object without one is
  // taken as named lists.
  if ('id' in answer) return readBounty(answer);
  const lists = Object.entries(answer as Sent<BountyList>);
  // Keeps each name as sent, so { in_shop: [a], contest: [b] } comes back with the same two keys.
  return Object.fromEntries(lists.map(([name, list]) => [name, readBounties(list)]));
}

/** Codes without their reward can't be shown. The field of the codes tells both kinds apart. */
const readPromoRecord = (record: Sent<PromoRecord>) => {
  // Undefined when the reward is missing or has no id; both callers then return undefined for the
  // whole record.
  const bounty = record.bounty && readBounty(record.bounty);
  return bounty && { ...record, bounty, variations: complete(record.variations, 'key', 'value') };
};

export function readFetchedRecord(answer: Sent<PromoRecord>) {
  const record = readPromoRecord(answer);
  const codes = complete(answer.fetched_promo_codes, 'code');
  return record && { ...record, fetched_promo_codes: codes };
}

/**
 * Takes fetched_promo_codes out before the spread, so that an activated record doesn't carry the
 * field of the other kind.
 */
export function readActivatedRecord({ fetched_promo_codes: _, ...answer }: Sent<PromoRecord>) {
  const record = readPromoRecord(answer);
  const codes = complete(answer.activated_promo_codes, 'code');
  return record && { ...record, activated_promo_codes: codes };
}

export const readRelationship = ({ status, ...relationship }: Sent<CustomerRelationship>) => ({
  ...relationship,
  ...(status && { status: complete(status) }),
});

/**
 * A relationship is useful only with its shop, by whose value the selectors find it.
 */
export const readShopRelationship = (relationship: Sent<ShopCustomerRelationship>) =>
  relationship.shop ? relationship : undefined;

export const readActivity = (activity: Sent<Activity>) => ({
  ...activity,
  activity_code: activity.activity_code ?? '',
});

/**
 * The favourite itself stays even if its reward can't be read; then its bounty is undefined.
 */
export const readFavourite = (favourite: Sent<FavouriteReward>) => ({
  ...favourite,
  bounty: favourite.bounty && readBounty(favourite.bounty),
});
