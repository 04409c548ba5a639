import { useSelector } from 'react-redux';
import { PelnaDatePicker } from '~/extensions/marivo.auth/app/components/PelnaDatePicker';
import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { CountryPicker } from '~/extensions/marivo.auth/app/country/CountryPicker';
import { getAppSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  describeIcon,
  RadioButtons,
  type Style,
  Subtitle,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import { isMemberField, MEMBER_FIELDS } from '../memberFields';
import { canEditField } from './canEditField';
import { getGenders } from './getGenders';
import type { FieldProps, MaterialForm } from './materialForm';
import { ProfileField } from './ProfileField';
import { getKeyboardType, ProfileTextInput } from './ProfileTextInput';
import type { TextKey } from './types';

interface Props {
  form: MaterialForm;
  field: FieldProps;
  /** Of the field's box. */
  containerStyle?: Style;
}

const ADDRESS_GROUP = ['street', 'city_code', 'city'] as const;
const ALL_COUNTRIES: string[] = [];

const isEditable = (key: string, { editing }: MaterialForm) =>
  key === 'address'
    ? ADDRESS_GROUP.every((part) => canEditField(part, editing))
    : canEditField(key, editing);

/** Tells what the member gets for telling more. */
function PointsHint({ form, attribute }: { form: MaterialForm; attribute: string }) {
  const awarded: Record<string, unknown> = form.editing.user.awarded_points?.attribute_points ?? {};
  const points = awarded[attribute] ? 0 : form.attributePoints[attribute];
  const hint = I18n.t(ext(`materialEditProfileScreen.${attribute}InfoText`), {
    count: Number.isInteger(points) ? Number(points) : 0,
    defaultValue: '',
  });
  return hint ? <Text style={form.style.fieldInfoText}>{hint}</Text> : null;
}

function Photo({ editing }: MaterialForm) {
  const isOffered = useSelector((state) => getAppSettings(state)?.enable_profile_picture);
  if (!isOffered) return null;
  return (
    <Touchable
      styleName="md-gutter-vertical"
      accessibilityRole="button"
      accessibilityLabel={describeIcon('take-a-photo')}
      onPress={() => editing.onPress(false)}
    >
      <ProfileImage
        isEditable
        uri={editing.updatedImage?.uri ?? editing.user.photos?.[0]?.photo_url}
        imageHeight={120}
      />
    </Touchable>
  );
}

function AddressGroup({ form, containerStyle }: Omit<Props, 'field'>) {
  const { address } = form.editing.user;
  const isComplete = ADDRESS_GROUP.every((key) => isNonEmptyString(address?.[key]));
  return (
    <>
      <View style={[form.style.fieldContainer, containerStyle]}>
        <Subtitle>{I18n.t(ext('materialEditProfileScreen.address'))}</Subtitle>
        {isComplete ? null : <PointsHint form={form} attribute="address" />}
      </View>
      {ADDRESS_GROUP.map((key) => (
        <MaterialUserField key={key} form={form} field={{ key }} containerStyle={containerStyle} />
      ))}
    </>
  );
}

/** An attribute of the member in the configured profile form. */
export function MaterialUserField({ form, field, containerStyle }: Props) {
  const { values, change, editing, style } = form;
  const { key } = field;
  if (key === 'profile_picture') return <Photo {...form} />;
  if (!isEditable(key, form)) return null;
  if (key === 'address') return <AddressGroup form={form} containerStyle={containerStyle} />;
  const formLabel = isMemberField(key) ? MEMBER_FIELDS[key].formLabel : undefined;
  if (!formLabel) return null;

  const label: string = field.label || I18n.t(ext(`editProfileScreen.${formLabel}`));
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
            options={getGenders(editing.authExtensionSettings).map(({ title, value }) => ({
              label: title,
              value,
            }))}
            selectedValue={values.gender}
            onSelect={(gender) => change({ gender })}
            labelStyle={style.radioButtonLabel}
            style={style.genderWrapper}
            {...style.radioButton}
          />
        </ProfileField>
      );
    case 'birthday':
      return (
        <ProfileField
          {...frame}
          hint={editing.user.birthday ? null : <PointsHint form={form} attribute="birthday" />}
        >
          <PelnaDatePicker
            date={values.birthday}
            placeholder={label}
            onDateChange={(birthday) => change({ birthday })}
            style={{ dateTouchBody: style.dateTouchBody, dateInput: style.dateInput }}
          />
        </ProfileField>
      );
    default:
      return (
        <ProfileField {...frame}>
          <ProfileTextInput
            name={key}
            value={values[key as TextKey] ?? ''}
            onChangeText={(typed) => change({ [key]: typed })}
            placeholder={label}
            autoCapitalize={key === 'email' ? 'none' : 'sentences'}
            keyboardType={
              (field.keyboardType as 'default') ??
              getKeyboardType(key, editing.authExtensionSettings)
            }
            style={style.textInputBox}
          />
        </ProfileField>
      );
  }
}
