/*
 * Gives a typed attribute its text input, with value, capitals and keyboard chosen by name. The
 * value comes from the form and each change goes back to it, so nothing is kept here. The caller's
 * remaining props come last and can override the choices.
 */
import type { Style, TextInputProps } from '~/platform/kit';
import { getStreetLine } from '../../shared/getStreetLine';
import { canEditField } from './canEditField';
import { getKeyboardType, ProfileTextInput } from './ProfileTextInput';
import type { ProfileValues, TextKey } from './types';
import type { EditProfileProps } from './useProfileEditing';

interface Props extends Omit<TextInputProps, 'style' | 'value' | 'onChangeText'> {
  name: TextKey;
  values: ProfileValues;
  change: (next: Partial<ProfileValues>) => void;
  editing: EditProfileProps;
  style?: Style;
}

/** An attribute of the member that is typed. */
export function MemberTextInput({ name, values, change, editing, ...props }: Props) {
  // A house number without a field of its own is typed with the street.
  const holdsNumber = name === 'street' && !canEditField('street_number', editing);
  // Typing in the combined line clears street_number in the same change. If a stored number 12
  // stayed, a typed "Ringweg 5" would still carry it along.
  return (
    <ProfileTextInput
      name={name}
      value={holdsNumber ? getStreetLine(values) : (values[name] ?? '')}
      onChangeText={(typed) => change({ [name]: typed, ...(holdsNumber && { street_number: '' }) })}
      autoCapitalize={name === 'email' ? 'none' : 'sentences'}
      keyboardType={getKeyboardType(name, editing.authExtensionSettings)}
      {...props}
    />
  );
}
