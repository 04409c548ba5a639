export interface SortOption {
  key: string;
  label: string;
}

export interface SortField extends SortOption {
  /** False: there is no choice of orders for this field. */
  showOrderFields?: boolean;
  /** In place of the general orders. */
  orderFields?: SortOption[];
}

export interface SortSettings {
  sortFields?: SortField[];
  orderFields?: SortOption[];
  sortFieldsTitle?: string;
  orderFieldsTitle?: string;
}

/** The keys of the picked field and order; empty while nothing is picked. */
export interface SortOptions {
  sortField: string;
  sortOrder: string;
}

/** The text that a request sorts by: the field, with "-" before it for the other way round. */
export const getOrdering = ({ sortField, sortOrder }: SortOptions) =>
  sortField && sortOrder === 'descending' ? `-${sortField}` : sortField;
