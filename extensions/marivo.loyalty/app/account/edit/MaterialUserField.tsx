/*
 * Decides what a key of the member draws: the photo, the address group, the street with a house
 * number or a single MaterialInput. A field that the member may not edit draws nothing, except for
 * the photo, which depends on an app setting instead. The address group calls MaterialUserField
 * again for its parts, so the street in it goes through the same choice about the number as a
 * street placed by itself.
 */
import { useSelector } from 'react-redux';
import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { getAppSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { describeIcon, hasLargeText, type Style, Subtitle, Touchable, View } from '~/platform/kit';
import { ext } from '../../const';
import { canEditField } from './canEditField';
import { MaterialInput } from './MaterialInput';
import type { FieldProps, MaterialForm } from './materialForm';
import { PointsHint } from './PointsHint';

interface Props {
  form: MaterialForm;
  field: FieldProps;
  /** Of the field's box. */
  containerStyle?: Style;
}

const ADDRESS_GROUP = ['street', 'city_code', 'city'] as const;

/**
 * The address is editable only if all its parts are: with a locked city the whole group
 * disappears, instead of showing two of its three fields.
 */
const isEditable = (key: string, { editing }: MaterialForm) =>
  key === 'address'
    ? ADDRESS_GROUP.every((part) => canEditField(part, editing))
    : canEditField(key, editing);

function Photo({ editing }: MaterialForm) {
  const isOffered = useSelector((state) => getAppSettings(state)?.enable_profile_picture);
  if (!isOffered) return null;
  // updatedImage wins over the first stored photo; with neither, uri is undefined.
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

/** Who moves needs both, or parcels go to the new street with the old number. */
function StreetWithNumber({ form, field, containerStyle }: Props) {
  // With nothing but a key, the number takes its label and keyboard from the defaults of the
  // inputs.
  const number = { key: 'street_number' };
  // Beside other fields there is no room for both in one line.
  if (containerStyle || hasLargeText()) {
    return (
      <View style={containerStyle}>
        <MaterialInput form={form} field={field} />
        <MaterialInput form={form} field={number} />
      </View>
    );
  }
  // The street takes two parts of the line and the number one. Both widths travel as
  // containerStyle, which MaterialInput spreads over the shared box style.
  return (
    <View styleName="horizontal">
      <MaterialInput form={form} field={field} containerStyle={{ flex: 2 }} />
      <MaterialInput form={form} field={number} containerStyle={{ flex: 1, paddingLeft: 0 }} />
    </View>
  );
}

function AddressGroup({ form, containerStyle }: Omit<Props, 'field'>) {
  const { address } = form.editing.user;
  // Looks at the stored address, not the entered one. With a street and a city but no city_code it
  // is incomplete, and the hint about points is still drawn.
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
export function MaterialUserField(props: Props) {
  const { form, field, containerStyle } = props;
  const { key } = field;
  // Must come before the check of editability, which knows nothing of enable_profile_picture and
  // could hide the photo.
  if (key === 'profile_picture') return <Photo {...form} />;
  if (!isEditable(key, form)) return null;
  if (key === 'address') return <AddressGroup form={form} containerStyle={containerStyle} />;
  // The number joins the street only if no section holds it already, or two inputs would edit the
  // same value. If the number isn't editable, the street stands alone and MemberTextInput takes
  // both in one line.
  const needsNumber = key === 'street' && !form.hasNumberField && isEditable('street_number', form);
  return needsNumber ? <StreetWithNumber {...props} /> : <MaterialInput {...props} />;
}
