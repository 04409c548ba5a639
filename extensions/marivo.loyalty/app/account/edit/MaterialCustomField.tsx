/*
 * Draws one custom field of the configured form, found by its key among those the member may edit.
 * The settings decide place and label, the field's definition decides type, hint and limits.
 * Values come from the shared form object and go back through changeCustomField; only a switch is
 * checked on the way, by `toggle`.
 */
import { getChosen } from '~/extensions/marivo.auth/app/services/customAnswers';
import type { FieldChoice } from '~/extensions/marivo.auth/app/state/types';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert, type Style } from '~/platform/kit';
import { ext } from '../../const';
import { ChoiceInput } from './ChoiceInput';
import type { FieldProps, MaterialForm } from './materialForm';
import { ProfileField } from './ProfileField';
import { ProfileTextInput } from './ProfileTextInput';
import { SwitchInput } from './SwitchInput';

interface Props {
  form: MaterialForm;
  field: FieldProps;
  containerStyle?: Style;
}

/** A custom field in the configured profile form: a text, a number, a switch or a choice. */
export function MaterialCustomField({ form, field, containerStyle }: Props) {
  const { values, changeCustomField, editing, style } = form;
  // The settings may name a field that this member can't edit or that doesn't exist; it is then
  // left out without a message.
  const definition = editing.editableCustomUserFields.find(({ key }) => key === field.key);
  if (!definition) return null;

  const { key, name, type, metadata } = definition;
  const value = values.customUserFields[key];
  // A label from the settings wins over the field's own name, also when the name is set.
  const label = field.label || name || '';
  const description = metadata?.description || `<p>${label}</p>`;
  const customTagStyles = { p: style.fieldLabel };
  // A description takes the place of the label above the input, so the two never stand there
  // together. The switch sets its label again, since it shows the description itself.
  const frame = {
    label: metadata?.description ? undefined : label,
    style: {
      container: { ...style.fieldContainer, ...containerStyle },
      label: style.fieldLabel,
      divider: style.divider,
    },
  };
  const hint = metadata?.description ? (
    <PelnaHtml
      html={description}
      styleName={style.descriptionStyleName ?? ''}
      customTagStyles={customTagStyles}
    />
  ) : null;

  // Switching off is always accepted. Switching on first asks whether the field's requirement is
  // met by the values as they now stand in the form, unsaved ones included. If it isn't, the value
  // is left alone and an alert gives the reason, with the field's own message for the email if it
  // has one.
  const toggle = (next: boolean) => {
    if (!next || editing.isCustomUserFieldRequirementFulfilled(definition, values)) {
      changeCustomField(key, next);
      return;
    }
    Alert.alert(
      I18n.t(ext('editProfileScreen.customUserFieldRequirementTitle')),
      metadata?.requirements?.email?.message ??
        I18n.t(ext('editProfileScreen.customUserFieldRequirementMessage')),
    );
  };

  switch (type) {
    // A missing value becomes an empty text, while 0 stays visible as "0". Changes go back as text
    // for numbers too.
    case 'text':
    case 'number':
      return (
        <ProfileField {...frame} hint={hint}>
          <ProfileTextInput
            name={key}
            value={String(value ?? '')}
            onChangeText={(typed) => changeCustomField(key, typed)}
            placeholder={label}
            autoCapitalize="none"
            keyboardType={type === 'number' ? 'numeric' : 'default'}
            maxLength={metadata?.max_length}
            style={style.textInputBox}
          />
        </ProfileField>
      );
    case 'bool':
      return (
        <ProfileField {...frame} label={label}>
          <SwitchInput
            name={key}
            label={label}
            value={value}
            onChange={toggle}
            description={description}
            customTagStyles={customTagStyles}
            style={style.switch}
          />
        </ProfileField>
      );
    // hasDivider and hint follow the spread frame, so they would win over entries of the same name
    // in it.
    case 'select':
      return (
        <ProfileField {...frame} hint={hint} hasDivider={false}>
          <ChoiceInput
            field={definition}
            value={getChosen(value) as FieldChoice | undefined}
            placeholder={label}
            onChange={(choice) => changeCustomField(key, choice)}
            style={style.materialDropDownButton}
          />
        </ProfileField>
      );
    // Dates and locations, which CustomUserFieldBlock can draw, have no input in this form.
    default:
      return null;
  }
}
