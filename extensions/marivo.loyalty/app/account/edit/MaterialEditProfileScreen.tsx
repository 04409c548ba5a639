/*
 * Draws the member's profile as an editable form, either in the sections that the configuration
 * lists or, if it lists none, as the standard member fields followed by the editable custom
 * fields. The values come from useProfileValues, and the view packs them with the editing props,
 * the points and the styles into one form object that it hands to the fields. Saving passes what
 * was entered to onDone from the props. The exported screen wraps the view in connectStyle,
 * BaseEditProfileScreen and loginRequired, from the inside out.
 */
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  getTestProps,
  KeyboardAwareScrollView,
  Screen,
  Spinner,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { useScreenProps } from '../../configured/useScreenProps';
import { ext } from '../../const';
import { MATERIAL_PROFILE_FIELDS } from '../memberFields';
import { BaseEditProfileScreen } from './BaseEditProfileScreen';
import {
  type FormSection,
  hasUserField,
  MaterialField,
  MaterialSections,
} from './MaterialSections';
import type { MaterialForm } from './materialForm';
import type { EditProfileProps } from './useProfileEditing';
import { useProfileValues } from './useProfileValues';

interface Props extends EditProfileProps {
  route?: Route;
  /** After a save: back to where the form was opened. */
  autoNavigateBack?: boolean;
  style: Style;
}

/**
 * One shared object, so that the selector returns the same reference whenever the client has no
 * points. A fresh {} on each call would make useSelector render again after every dispatched
 * action.
 */
const NO_POINTS = {};

interface Configuration {
  componentsList?: FormSection[];
  autoNavigateBack?: boolean;
  attributePoints?: MaterialForm['attributePoints'];
}

function MaterialEditProfileScreenView({ route, style, ...props }: Props) {
  const configuration = useScreenProps<Configuration>({
    route,
    configurationKey: 'materialEditProfileScreen',
  });
  const clientPoints = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.attribute_points ?? NO_POINTS,
  );
  // Stands before the loading check because hooks must run in the same order on every render, so
  // it is also called while the profile is still loading.
  const profile = useProfileValues(props.user, props.initialCustomUserFieldValues);
  if (props.loading) {
    return (
      <Screen styleName="center">
        <Spinner size="large" />
      </Screen>
    );
  }
  // The defaults apply only to undefined: a configured false for autoNavigateBack wins over the
  // prop, and configured attributePoints replace the client's points as a whole instead of merging
  // with them.
  const {
    componentsList: sections = [],
    attributePoints = clientPoints,
    autoNavigateBack = props.autoNavigateBack ?? false,
  } = configuration;
  // Tells the street field whether the house number has a place of its own. Without sections this
  // is false, and the street field adds the number itself where the member may edit it.
  const hasNumberField = hasUserField(sections, 'street_number', props.user);
  const form = { ...profile, editing: props, attributePoints, hasNumberField, style };
  // The type leads these keys to the custom field component; without it MaterialField would take
  // them for attributes of the member.
  const customFields = props.editableCustomUserFields.map(({ key }) => ({
    key,
    type: 'custom_user_field',
  }));
  return (
    <Screen {...getTestProps('screen.materialeditprofile')}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        <View style={style.componentsWrapper}>
          {sections.length > 0 ? (
            <MaterialSections form={form} sections={sections} />
          ) : (
            [...MATERIAL_PROFILE_FIELDS.map((key) => ({ key })), ...customFields].map((field) => (
              <MaterialField key={field.key} form={form} field={field} />
            ))
          )}
        </View>
        <View style={style.saveButtonWrapper}>
          <PelnaButton
            styleName="general lg-pelna-button"
            buttonStyle={style.saveButton}
            onPress={() => props.onDone(profile.entered, MATERIAL_PROFILE_FIELDS, autoNavigateBack)}
            testID="button.save"
          >
            <Text style={style.saveButtonText}>{I18n.t(ext('profileSaveButtonText'))}</Text>
          </PelnaButton>
        </View>
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** The member's profile, to edit in the fields that the client's settings choose. */
export const MaterialEditProfileScreen = loginRequired(
  BaseEditProfileScreen(
    connectStyle(ext('MaterialEditProfileScreen'))(MaterialEditProfileScreenView),
  ),
);
