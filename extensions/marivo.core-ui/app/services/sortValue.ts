import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';

/**
 * How lists exchange a chosen order, in one text: the key of a field, with a
 * "-" before it for descending; empty for no order.
 */
export type SortValue = string;
export type Ordering = 'ascending' | 'descending' | '';

export interface OrderField {
  key: Ordering;
  label: string;
}

export interface SortField {
  key: string;
  label: string;
  /** Lets the member choose between the two directions. */
  showOrderFields?: boolean;
  /** In place of the usual "ascending" and "descending". */
  orderFields?: OrderField[];
}

export interface SortSettings {
  sortFieldsTitle?: string;
  sortFields?: SortField[];
}

export function normalizeSortValue(sortKey: string, ordering: Ordering): SortValue {
  if (!sortKey) return '';
  return ordering === 'descending' ? `-${sortKey}` : sortKey;
}

export function denormalizeSortValue(value: SortValue): { sortKey: string; ordering: Ordering } {
  if (!value) return { sortKey: '', ordering: '' };
  return value.startsWith('-')
    ? { sortKey: value.slice(1), ordering: 'descending' }
    : { sortKey: value, ordering: 'ascending' };
}

const getDefaultOrderFields = (): OrderField[] => [
  { key: 'ascending', label: I18n.t(ext('sort.ascendingLabel')) },
  { key: 'descending', label: I18n.t(ext('sort.descendingLabel')) },
];

const findField = ({ sortFields }: SortSettings, key: string) =>
  sortFields?.find((field) => field.key === key);

/** The directions that a field offers; the first is the one that it starts with. */
export function getOrderFields(settings: SortSettings, key: string): OrderField[] {
  const own = findField(settings, key)?.orderFields;
  return own?.length ? own : getDefaultOrderFields();
}

export const shouldShowOrdering = (settings: SortSettings, key: string): boolean =>
  findField(settings, key)?.showOrderFields === true;
