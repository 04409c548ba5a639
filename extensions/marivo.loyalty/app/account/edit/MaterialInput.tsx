/*
 * Picks the input for one attribute of the member by its key: a country picker, radio buttons for
 * the gender, a date picker for the birthday and a text input for the rest. Each reads its value
 * from the form and reports a change through the form's change function with just the attribute
 * concerned, so no value is kept here. They share a frame of label and styles that ProfileField
 * draws.
 */
import { PelnaDatePicker } from '~/extensions/marivo.auth/app/components/PelnaDatePicker';
import { CountryPicker } from '~/extensions/marivo.auth/app/country/CountryPicker';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { RadioButtons, type Style } from '~/platform/kit';
import { ext } from '../../const';
import { getBirthdayText } from '../getAccountDetails';
import { isMemberField, MEMBER_FIELDS } from '../memberFields';
import { getGenders } from './getGenders';
import { MemberTextInput } from './MemberTextInput';
import type { FieldProps, MaterialForm } from './materialForm';
import { PointsHint } from './PointsHint';
import { ProfileField } from './ProfileField';

interface Props {
  form: MaterialForm;
  field: FieldProps;
  /** Of the field's box. */
  containerStyle?: Style;
}

const GENDER_TEXTS = {
  female: 'materialEditProfileScreen.genderFemaleText',
  male: 'materialEditProfileScreen.genderMaleText',
};
/**
 * A constant, so that the picker gets the same reference on each render when the field names no
 * countries.
 */
const ALL_COUNTRIES: string[] = [];

/** The input that suits an attribute of the member, with its label. */
export function MaterialInput({ form, field, containerStyle }: Props) {
  const { values, change, editing, style } = form;
  const { key } = field;
  const formLabel = isMemberField(key) ? MEMBER_FIELDS[key].formLabel : undefined;
  // Draws nothing for a key that is no member field or has no form label. The second isMemberField
  // call narrows the type of key for the switch below, which the check of formLabel can't do.
  if (!formLabel || !isMemberField(key)) return null;

  // An empty label falls back to the translation too, since || also passes over ''. The text
  // doubles as the placeholder, and for the radio buttons as the spoken name.
  const label: string = field.label || I18n.t(ext(`editProfileScreen.${formLabel}`));
  // containerStyle is spread last, so a flex or paddingLeft from a row wins over the shared
  // fieldContainer.
  const frame = {
    label,
    style: {
      container: { ...style.fieldContainer, ...containerStyle },
      label: style.fieldLabel,
      divider: style.divider,
    },
  };
  switch (key) {
    case 'country':
      return (
        <ProfileField {...frame}>
          <CountryPicker
            selectedCountry={values.country ?? undefined}
            allowedCountryCodes={field.allowedCountryCodes ?? ALL_COUNTRIES}
            placeholder={label}
            onChange={(country) => change({ country })}
          />
        </ProfileField>
      );
    case 'gender':
      return (
        <ProfileField {...frame} hasDivider={false}>
          <RadioButtons<string>
            horizontal
            accessibilityLabel={label}
            options={getGenders(editing.authExtensionSettings, GENDER_TEXTS).map(
              ({ title, value }) => ({
                label: title,
                value,
              }),
            )}
            selectedValue={values.gender}
            onSelect={(gender) => change({ gender })}
            labelStyle={style.radioButtonLabel}
            style={style.genderWrapper}
            {...style.radioButton}
          />
        </ProfileField>
      );
    case 'birthday':
      // The hint depends on the stored birthday, not on the entered one, so picking a date doesn't
      // remove it. The picker prefers the entered date over the stored one.
      return (
        <ProfileField
          {...frame}
          hint={editing.user.birthday ? null : <PointsHint form={form} attribute="birthday" />}
        >
          <PelnaDatePicker
            isBirthday
            date={form.entered.birthday ?? getBirthdayText(editing.user)}
            placeholder={label}
            onDateChange={(birthday) => change({ birthday })}
            style={{ dateTouchBody: style.dateTouchBody, dateInput: style.dateInput }}
          />
        </ProfileField>
      );
    default:
      // keyboardType is passed only when it is set: MemberTextInput lets the caller's props
      // override its own choice, and an undefined one would wipe that out.
      return (
        <ProfileField {...frame}>
          <MemberTextInput
            name={key}
            values={values}
            change={change}
            editing={editing}
            placeholder={label}
            {...(field.keyboardType && { keyboardType: field.keyboardType as 'default' })}
            style={style.textInputBox}
          />
        </ProfileField>
      );
  }
}
