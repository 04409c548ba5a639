/*
 * Draws one custom field in the input that suits its type and reports each change through
 * onChange. It keeps no state: the answer comes in as `value`, and getTyped or getChosen brings it
 * into the form that the input takes. Types without a case draw nothing.
 */
import { LocationCustomUserField } from '~/extensions/marivo.auth/app/components/LocationCustomUserField';
import { PelnaDatePicker } from '~/extensions/marivo.auth/app/components/PelnaDatePicker';
import { toAppDate, toServerDate } from '~/extensions/marivo.auth/app/register/getRequestBody';
import {
  type CustomAnswer,
  getChosen,
  getTyped,
} from '~/extensions/marivo.auth/app/services/customAnswers';
import { isEmptyValue } from '~/extensions/marivo.auth/app/services/isEmptyValue';
import type {
  CustomUserField,
  FieldChoice,
  ShopAnswer,
} from '~/extensions/marivo.auth/app/state/types';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { type Style, View } from '~/platform/kit';
import { ChoiceInput } from './ChoiceInput';
import { ProfileField } from './ProfileField';
import { ProfileTextInput } from './ProfileTextInput';
import { SwitchInput } from './SwitchInput';

/**
 * The caller owns the answer and must pass the changed value back in for the input to show it.
 */
interface Props {
  field: CustomUserField;
  value: CustomAnswer;
  onChange: (value: CustomAnswer) => void;
  /** Parts for the labels, inputs, switches, menus and shops. */
  style: Style;
}

/** A custom field in the classic profile form. */
export function CustomUserFieldBlock({ field, value, onChange, style }: Props) {
  const { key, name, type, metadata } = field;
  // The long text explains what to fill in, and gives way to the name afterwards.
  const label = (isEmptyValue(value) && metadata?.description) || name;
  // The label is drawn as HTML, since a description may carry markup; the p style gives its
  // paragraphs the look of the plain text around them. Without a description and a name there is
  // no hint.
  const html = label ? (
    <PelnaHtml
      html={label}
      styleName="sm-gutter-top"
      baseFontStyle={style.markupLabel}
      customTagStyles={{ p: style.markupLabel }}
    />
  ) : null;
  switch (type) {
    // Both types share the text input. "number" only changes the keyboard, and what was typed is
    // passed on as text.
    case 'text':
    case 'number':
      return (
        <ProfileField hint={html}>
          <ProfileTextInput
            name={key}
            value={getTyped(value)}
            onChangeText={onChange}
            placeholder={name}
            autoCapitalize="none"
            keyboardType={type === 'number' ? 'numeric' : 'default'}
            maxLength={metadata?.max_length}
            style={style.input}
          />
        </ProfileField>
      );
    // The name is the heading here, and the long text goes to the switch as its description
    // instead of standing above it as a hint.
    case 'bool':
      return (
        <ProfileField label={name} style={style}>
          <SwitchInput
            name={key}
            label={name}
            value={value}
            onChange={onChange}
            description={label}
            style={style.switch}
          />
        </ProfileField>
      );
    // An empty placeholder in the metadata gives way to the name as well.
    case 'select':
      return (
        <ProfileField hint={html}>
          <ChoiceInput
            field={field}
            value={getChosen(value) as FieldChoice | undefined}
            placeholder={metadata?.placeholder || name}
            onChange={onChange}
            style={style.menu}
          />
        </ProfileField>
      );
    // The answer is held in the server's form of a date: it is converted for the picker on the way
    // in and back again on the way out.
    case 'date':
      return (
        <ProfileField hint={html}>
          <PelnaDatePicker
            date={toAppDate(getTyped(value))}
            placeholder={name}
            onDateChange={(date) => onChange(toServerDate(date))}
          />
        </ProfileField>
      );
    // The shop picker gets the name as its label, so the HTML hint is not used. It also reports
    // the field's key, which is dropped because onChange already belongs to this field.
    case 'location':
      return (
        <View styleName="sm-gutter-top">
          <LocationCustomUserField
            customUserField={field}
            label={name}
            placeholder={name}
            value={getChosen(value) as ShopAnswer | undefined}
            style={style.shopPicker}
            setCustomUserFieldValue={(_key, shop) => onChange(shop)}
          />
        </View>
      );
    default:
      return null;
  }
}
