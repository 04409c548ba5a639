import type { Style } from '~/platform/kit';
import type { EditProfileProps } from './useProfileEditing';
import type { useProfileValues } from './useProfileValues';

/** What the fields of the configured profile form share. */
export interface MaterialForm extends ReturnType<typeof useProfileValues> {
  editing: EditProfileProps;
  /** Points for telling an attribute, by its name. */
  attributePoints: Record<string, unknown>;
  /** The house number has a place of its own; else it goes with the street. */
  hasNumberField: boolean;
  style: Style;
}

/** A field as the client's settings describe it. */
export interface FieldProps {
  key: string;
  /** "custom_user_field", or an attribute of the member. */
  type?: string;
  label?: string;
  keyboardType?: string;
  allowedCountryCodes?: string[];
}
