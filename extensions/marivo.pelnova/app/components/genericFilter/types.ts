export interface FilterOption {
  value: string | number;
  name: string;
}

export interface FilterRange {
  min: string;
  max: string;
}

/** One filter of a list, as settings describe it. */
export interface FilterDefinition {
  /**
   * The key of its value. For options of a CMS model it names the model and the field too:
   * "free.model.field".
   */
  attribute: string;
  type: 'multi-select' | 'boolean' | 'text' | 'range' | 'radio';
  label?: string;
  /** What the button of a "boolean" filter says. */
  name?: string;
  /** A value, or where the member's record holds it: "custom_user_field.city". */
  default?: unknown;
  options?: FilterOption[];
  /** A hidden filter keeps its value and counts. */
  visible?: boolean;
}

export interface FilterSettings {
  /** Shows a control that closes the panel. */
  isCollapsible?: boolean;
  /** False: the panel has buttons to apply and to reset the filter. */
  autoChangeTrigger?: boolean;
}

/**
 * By attribute, in the order of the definitions. The filter's type decides what a value is: a text, a
 * flag, the chosen options or a range.
 */
export type FilterValues = Record<string, unknown>;
