/*
 * Lets the member pick one of a custom field's choices. An entry with the value PLACEHOLDER stands
 * first in the menu until a real choice is made, and disappears after that.
 */
import type { CustomUserField, FieldChoice } from '~/extensions/marivo.auth/app/state/types';
import { DropDownMenu, type Style } from '~/platform/kit';
import { PLACEHOLDER } from './customFields';

interface Props {
  field: CustomUserField;
  value?: FieldChoice;
  /** Shown while nothing is chosen. */
  placeholder: string;
  onChange: (choice: FieldChoice) => void;
  style?: Style;
}

/** A drop-down menu for a custom field of type select. */
export function ChoiceInput({ field, value, placeholder, onChange, style }: Props) {
  // A stored PLACEHOLDER counts as no choice.
  const hasValue = Boolean(value?.value) && value?.value !== PLACEHOLDER;
  // The field's own placeholder entry is removed, so that it can't appear beside the one added
  // below.
  const choices = (field.metadata?.choices ?? []).filter((choice) => choice.value !== PLACEHOLDER);
  const options = hasValue ? choices : [{ value: PLACEHOLDER, title: placeholder }, ...choices];
  return (
    <DropDownMenu
      options={options}
      selectedOption={hasValue ? value : options[0]}
      onOptionSelected={onChange}
      accessibilityLabel={field.name}
      numberOfLines={2}
      style={style}
      testID={`select.${field.key}`}
    />
  );
}
