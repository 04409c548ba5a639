/*
 * Turns filter definitions into values for the controls and turns values into the JSON text that a
 * list sends. The initial values come from each default, which may refer to the member's record;
 * later the chosen values are normalized by filter type and serialized. A second path builds the
 * text straight from the defaults, without a member. Both paths mark an unset filter with
 * undefined, because JSON.stringify leaves such keys out.
 */
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { complete } from '~/platform/http';
import type { FilterDefinition, FilterOption, FilterRange, FilterValues } from './types';

/** Where defaults look up what is known of the member. */
export interface Member {
  user?: UserRecord;
  shopCustomerRelationships?: object[];
}

type FilterType = FilterDefinition['type'];

/**
 * What a control holds while nothing is set. Its keys also serve as the list of known types. The
 * array and the range object are shared by the filters that start empty, so a change must build a
 * new value instead of writing into them.
 */
const EMPTY: Record<FilterType, unknown> = {
  'multi-select': [],
  boolean: false,
  text: '',
  range: { min: '', max: '' },
  radio: '',
};

const isUsable = ({ type, attribute }: FilterDefinition) =>
  Object.hasOwn(EMPTY, type) && Boolean(attribute);

function readReference(reference: string, { user, shopCustomerRelationships }: Member): unknown {
  // Only the second part counts: "custom_user_field.city" reads "city". isReference has made sure
  // that it isn't empty.
  const key = reference.split('.')[1];
  if (reference.includes('custom_user_field')) return getCustomFieldValue(user, key);
  return (shopCustomerRelationships?.[0] as Record<string, unknown> | undefined)?.[key];
}

const isReference = (value: unknown): value is string =>
  typeof value === 'string' &&
  Boolean(value.split('.')[1]) &&
  /custom_user_field|subclient_relationship/.test(value);

/** Inputs show texts only. */
const readRange = (range: Partial<Record<keyof FilterRange, unknown>> | null) =>
  range && { min: String(range.min ?? ''), max: String(range.max ?? '') };

function getInitialValue({ type, default: initial, options }: FilterDefinition, member: Member) {
  let value = initial;
  if (isReference(initial)) {
    value = readReference(initial, member);
    if (type === 'multi-select') {
      // The record holds a bare value such as "linz", while the control works with whole options.
      // A value that matches no option leaves the filter empty.
      const chosen = options?.find((option) => option.value === value);
      value = chosen && [chosen];
    }
    // What the control can't show would filter the list, and the member couldn't change it.
    if (type === 'text' && typeof value === 'number') value = String(value);
    if (type === 'boolean' && typeof value !== 'boolean') value = undefined;
  }
  // Anything but an option would ask the backend for null.
  if (type === 'multi-select') value = complete(value as FilterOption[] | undefined, 'value');
  // typeof null is "object" too, so readRange passes null on and the line below replaces it with
  // the empty range.
  if (type === 'range') value = typeof value === 'object' ? readRange(value) : undefined;
  // Only null and undefined fall back to the empty value, so a default of false or 0 survives.
  return value ?? EMPTY[type];
}

export const getInitialValues = (definitions: FilterDefinition[], member: Member): FilterValues =>
  Object.fromEntries(
    definitions
      .filter(isUsable)
      .map((filter) => [filter.attribute, getInitialValue(filter, member)]),
  );

function normalize(type: FilterType, value: unknown): unknown {
  switch (type) {
    case 'multi-select': {
      const chosen = value as FilterOption[];
      return chosen.length > 0 ? chosen.map((option) => option.value) : undefined;
    }
    case 'range': {
      // The ends are texts, so "0" counts as set and only an empty end is dropped: { min: "5",
      // max: "" } becomes { min: "5" }.
      const ends = Object.entries(value as FilterRange).filter(([, end]) => end);
      return ends.length > 0 ? Object.fromEntries(ends) : undefined;
    }
    case 'boolean':
      return value || undefined;
    // A choice may stand for "no" or 0.
    default:
      return value === '' ? undefined : value;
  }
}

/** The filter as the backend takes it: JSON text with whatever is set. */
export const toFilterText = (values: FilterValues, definitions: FilterDefinition[]): string =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries(values).map(([attribute, value]) => {
        // A value whose definition is gone gives undefined, so it doesn't reach the text.
        const filter = definitions.find((definition) => definition.attribute === attribute);
        return [attribute, filter && normalize(filter.type, value)];
      }),
    ),
  );

function getQueryValue({ type, default: value, options }: FilterDefinition): unknown {
  if (value === undefined || value === null) return undefined;
  if (typeof value === 'string' && value.includes('custom_user_field')) return undefined;
  switch (type) {
    case 'multi-select':
      // Here the default is a bare value, compared strictly: "graz" gives ["graz"] if an option
      // has it.
      return options?.some((option) => option.value === value) ? [value] : undefined;
    case 'boolean':
      return value || undefined;
    case 'range': {
      if (typeof value !== 'object') return undefined;
      const { min = '', max = '' } = value as Partial<FilterRange>;
      // The range becomes a pair, unlike in normalize, and an open end stays as an empty text: {
      // min: "1", max: "" } gives ["1", ""].
      return min === '' && max === '' ? undefined : [min, max];
    }
    default:
      return value;
  }
}

/** The filter text that the defaults alone give, before anything is known of the member. */
export const generateFilterQuery = (definitions?: FilterDefinition[]): string =>
  JSON.stringify(
    Object.fromEntries(
      (definitions ?? [])
        .filter(isUsable)
        .map((filter) => [filter.attribute, getQueryValue(filter)]),
    ),
  );
