/*
 * Draws the profile form with photo, member fields and custom fields, in one of two layouts. The
 * wrappers at the end supply what it needs: loginRequired stands outermost, BaseEditProfileScreen
 * adds the user and the editing props, and connectStyle adds the style. Input goes through
 * `change` and `changeCustomField` of useProfileValues, and saving hands the entered values to
 * onDone. The header's button and the one in the page share the same `save`.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { PelnaDatePicker } from '~/extensions/marivo.auth/app/components/PelnaDatePicker';
import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { CountryPicker } from '~/extensions/marivo.auth/app/country/CountryPicker';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getAllowedCountries, getAppSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  DropDownMenu,
  describeIcon,
  KeyboardAwareScrollView,
  Screen,
  Spinner,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import { getBirthdayText } from '../getAccountDetails';
import { MEMBER_FIELDS, PROFILE_FIELDS } from '../memberFields';
import { BaseEditProfileScreen } from './BaseEditProfileScreen';
import { CustomUserFieldBlock } from './CustomUserFieldBlock';
import { canEditField } from './canEditField';
import { getGenders } from './getGenders';
import { MemberTextInput } from './MemberTextInput';
import { ProfileField } from './ProfileField';
import { useHeaderSaveButton } from './useHeaderSaveButton';
import type { EditProfileProps } from './useProfileEditing';
import { useProfileValues } from './useProfileValues';

/**
 * The editing props come from useProfileEditing by way of BaseEditProfileScreen, not from whoever
 * opens the screen.
 */
interface Props extends ScreenProps, EditProfileProps {
  style: Style;
}

const text = textsOf(ext('editProfileScreen'));
const GENDER_TEXTS = {
  female: 'editProfileScreen.genderSelection.female',
  male: 'editProfileScreen.genderSelection.male',
};

/**
 * BaseEditProfileScreen reads the same parameter: with "yes" it leaves the screen after a save.
 */
interface Params {
  newEditProfileLayout?: string;
}

function EditProfileScreenView(props: Props) {
  const { user, authExtensionSettings, editableCustomUserFields, updatedImage, style } = props;
  // "yes" puts the photo beside the fields and leaves saving to the header; "no", the default,
  // stacks them and adds a save button below. The photo and the member fields are drawn for these
  // two values alone.
  const { newEditProfileLayout: layout = 'no' } = getRouteParams<Params>(props);
  const hasPhoto = useSelector((state) => getAppSettings(state)?.enable_profile_picture);
  const allowedCountries = useSelector(getAllowedCountries);
  const { entered, values, change, changeCustomField } = useProfileValues(
    user,
    props.initialCustomUserFieldValues,
  );
  // onDone gets the whole list of PROFILE_FIELDS, including those that canEditField keeps out of
  // the form.
  const save = () => props.onDone(entered, PROFILE_FIELDS);
  // This hook has to run before the early return below, because React needs the same hooks in the
  // same order on every render.
  useHeaderSaveButton(props.navigation, save, !props.loading);
  // The spinner replaces the inputs, but this component stays mounted, so the state of its hooks
  // outlasts the loading.
  if (props.loading) {
    return (
      <Screen styleName="center">
        <Spinner size="large" />
      </Screen>
    );
  }

  // A plain function rather than a component: a component defined in here would be a new type on
  // each render, and its inputs would be mounted anew and lose the focus while the member types.
  const drawInput = (key: (typeof PROFILE_FIELDS)[number], label: string): ReactNode => {
    switch (key) {
      // A newly entered date comes first; until there is one, the picker shows the text of the
      // user's stored birthday.
      case 'birthday':
        return (
          <PelnaDatePicker
            isBirthday
            date={entered.birthday ?? getBirthdayText(user)}
            placeholder={label}
            onDateChange={(birthday) => change({ birthday })}
          />
        );
      case 'country':
        return (
          <CountryPicker
            selectedCountry={values.country ?? undefined}
            allowedCountryCodes={allowedCountries}
            placeholder={label}
            onChange={(country) => change({ country })}
            style={style.countryPickerStyle}
          />
        );
      case 'gender': {
        // If "divers" is stored and the settings offer just female and male, isOffered is false:
        // the menu gets the placeholder in front and selects it, and the stored value stays
        // untouched until the member picks something.
        const genders = getGenders(authExtensionSettings, GENDER_TEXTS);
        // One from elsewhere may not be among them.
        const isOffered = genders.some(({ value }) => value === values.gender);
        // Its empty value matches the selection made when no offered gender is set. Picking it
        // reports undefined, not an empty text. Once an offered gender is selected, this entry is
        // gone from the menu.
        const none = { title: text('genderSelection.placeholder'), value: '' };
        return (
          <DropDownMenu
            options={isOffered ? genders : [none, ...genders]}
            selectedOption={{ value: (isOffered && values.gender) || '' }}
            accessibilityLabel={label}
            style={style.menu}
            onOptionSelected={({ value }) => change({ gender: value || undefined })}
          />
        );
      }
      // The remaining fields are plain text and share one input, which receives all values and the
      // editing props, not just its own value.
      default:
        return (
          <MemberTextInput
            name={key}
            values={values}
            change={change}
            editing={props}
            placeholder={label}
            style={style.input}
          />
        );
    }
  };
  // The order is that of PROFILE_FIELDS; canEditField only leaves fields out.
  const userFields = PROFILE_FIELDS.filter((key) => canEditField(key, props)).map((key) => {
    // Each field in PROFILE_FIELDS that can be edited needs a formLabel in MEMBER_FIELDS. The
    // exclamation mark hides a missing one from the type check.
    const label = text(MEMBER_FIELDS[key].formLabel!);
    return (
      <ProfileField key={key} label={label} style={style}>
        {drawInput(key, label)}
      </ProfileField>
    );
  });
  // A newly picked image takes precedence over the first stored photo, so the member sees the
  // choice at once.
  const photo = hasPhoto ? (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={describeIcon('take-a-photo')}
      onPress={() => props.onPress(false)}
    >
      <ProfileImage
        isEditable
        uri={updatedImage?.uri ?? user.photos?.[0]?.photo_url}
        imageHeight={layout === 'yes' ? 64 : 120}
      />
    </Touchable>
  ) : null;
  // An empty text leaves the footer out.
  const footer = text('footerExplanation');

  // With taps set to "handled", a button reacts to the first tap while the keyboard is open;
  // otherwise that tap would only close the keyboard. The custom fields follow in both layouts,
  // below the member fields.
  return (
    <Screen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        {layout === 'yes' ? (
          <View styleName="horizontal md-gutter">
            {photo}
            <View styleName="flexible md-gutter-left">{userFields}</View>
          </View>
        ) : null}
        {layout === 'no' ? (
          <View styleName="md-gutter">
            <View styleName="md-gutter-vertical">{photo}</View>
            {userFields}
          </View>
        ) : null}
        <View styleName="md-gutter-horizontal">
          {editableCustomUserFields.map((field) => (
            <CustomUserFieldBlock
              key={field.key}
              field={field}
              value={values.customUserFields[field.key]}
              onChange={(value) => changeCustomField(field.key, value)}
              style={style}
            />
          ))}
        </View>
        {footer ? <PelnaHtml html={footer} /> : null}
        {layout === 'no' ? (
          <View styleName="md-gutter lg-gutter-vertical">
            <PelnaButton fullWidth iconName="reset_password" onPress={save} testID="profile.save">
              <Text>{I18n.t(ext('profileSaveButtonText'))}</Text>
            </PelnaButton>
          </View>
        ) : null}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** The member's profile, to edit. */
export const EditProfileScreen = loginRequired(
  BaseEditProfileScreen(connectStyle(ext('EditProfileScreen'))(EditProfileScreenView)),
);
