/*
 * Gives a profile form the member's editable data and carries out its save. `onDone` first checks
 * the values, then asks for confirmation if a member with a login provider changes the address,
 * and only then starts the save. The save loads the member's record afresh, works out the update
 * against it and sends it if anything differs. The form is left when this has succeeded or when
 * there was nothing to change; after an error it stays open with an alert.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  type ChangeProfileImage,
  type UpdatedImage,
  useChangeProfileImage,
} from '~/extensions/marivo.auth/app/components/withChangeProfileImage';
import {
  useValidateUserAttributes,
  type ValidateUserAttributesProps,
} from '~/extensions/marivo.auth/app/components/withValidateUserAttributes';
import type { CustomAnswers } from '~/extensions/marivo.auth/app/services/customAnswers';
import { updateProfile } from '~/extensions/marivo.auth/app/services/profile';
import {
  getCustomUserFields,
  getPelnaSettings,
} from '~/extensions/marivo.auth/app/state/selectors';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import type { CustomUserField, UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { errorMessages, errorTitles } from '../../shared/errorTexts';
import { getLoginProvider } from '../getLoginProvider';
import {
  findMissingCustomField,
  getEditableCustomUserFields,
  getInitialCustomFieldValues,
} from './customFields';
import { getProfileUpdate } from './getProfileUpdate';
import { getProfileValues } from './getProfileValues';
import { loadMember } from './loadMember';
import { findMissingAttribute, findMissingIdentity, getValidatedAttributes } from './profileChecks';
import type { ProfileValues } from './types';

/** What a profile form gets from the screen around it. */
export interface EditProfileProps
  extends Pick<ValidateUserAttributesProps, 'isCustomUserFieldRequirementFulfilled'> {
  user: UserRecord;
  authExtensionSettings: SettingsGroup<'auth'>;
  /**
   * Chosen once when the form opens; see the state that holds them.
   */
  editableCustomUserFields: CustomUserField[];
  initialCustomUserFieldValues: CustomAnswers;
  isEmailAddressChangeable: () => boolean;
  /** A save is on its way. */
  loading: boolean;
  /** Opens the photo picker; the photo is sent with the next save. */
  onPress: ChangeProfileImage;
  /**
   * Missing until a photo has been picked; a picked photo counts as a change by itself, even when
   * no field differs.
   */
  updatedImage?: UpdatedImage;
  /** Checks and saves what was entered. `keys` are the fields that the form has. */
  onDone: (entered: ProfileValues, keys: string[], navigatesBack?: boolean) => void;
}

const text = textsOf(ext());
const emailText = (key: string, values?: object) => text(`baseEditProfileScreen.${key}`, values);

/** A member who leaves the provider's address behind can't log in through it any more. */
function confirmNewEmail(loginProvider: string, onConfirm: () => void) {
  // Saving goes on from the confirming button alone. With `cancelable: false`, Android can't
  // dismiss the alert without one of the two buttons.
  Alert.alert(
    emailText('changeSocialMediaEmailAlertTitle'),
    emailText('changeSocialMediaEmailAlertMessage', { loginProvider }),
    [
      { text: emailText('changeSocialMediaEmailAlertCancel'), style: 'cancel' },
      { text: emailText('changeSocialMediaEmailAlertConfirm'), onPress: onConfirm },
    ],
    { cancelable: false },
  );
}

/** What the member may edit of the profile, and its saving, after which the form is left. */
export function useProfileEditing(
  user: UserRecord,
  leave: (navigatesBack: boolean) => void,
): EditProfileProps {
  const dispatch = useAppDispatch();
  const settings = useSelector((state) => getPelnaSettings(state, 'auth')) ?? {};
  const definitions = useSelector(getCustomUserFields);
  const { validateAttributeFields, isCustomUserFieldRequirementFulfilled } =
    useValidateUserAttributes();
  const { changeProfileImage, updatedImage } = useChangeProfileImage();
  // The initializer runs on the first render only, so fields don't appear or vanish while the
  // member is filling in the form, even if the definitions in the store change.
  const [editable] = useState(() => getEditableCustomUserFields(definitions));
  const initialValues = useMemo(
    () => getInitialCustomFieldValues(editable, user),
    [editable, user],
  );
  const { isRunning: isSaving, run } = useSingleRun();

  // Takes the member as an argument because it is asked about two records: the one on the screen
  // and the one loaded during the save. A member without an address may enter a first one if the
  // settings ask for it after login, whatever `can_edit_email` says.
  const isEmailChangeable = (member: UserRecord) =>
    member.can_edit_email === true ||
    (settings.attributes?.email?.ask_after_login === true && !isNonEmptyString(member.email));

  // Returns false so that isComplete can show the alert and fail in one step.
  const alertMissing = (message: string, values?: object) => {
    Alert.alert(text('missingFieldTitle'), text(message, values));
    return false;
  };
  // Stops at the first problem, so the member hears of one at a time: identity, then the
  // validators, then the other required attributes, then custom fields.
  const isComplete = (values: ProfileValues) => {
    const profile = { values, authSettings: settings, user };
    const identity = findMissingIdentity(profile);
    if (identity) {
      Alert.alert('Fehler', text(identity));
      return false;
    }
    if (!validateAttributeFields(getValidatedAttributes(values))) return false;
    const attribute = findMissingAttribute(profile);
    if (attribute) return alertMissing(attribute);
    const field = findMissingCustomField(editable, values.customUserFields);
    return field ? alertMissing('customUserFieldMissingText', { fieldName: field.name }) : true;
  };

  /** What the form would change of a member's record. */
  const getUpdate = (member: UserRecord, entered: ProfileValues, keys: string[]) => {
    // The starting answers come from the same record that the update is compared with. An
    // untouched field thus equals its record and doesn't count as a change, also when the record
    // is newer than the form.
    const initialCustomFields = getInitialCustomFieldValues(editable, member);
    const values = getProfileValues(member, initialCustomFields, entered);
    const update = getProfileUpdate({
      values,
      keys,
      image: updatedImage?.data,
      user: member,
      initialCustomFields,
      canChangeEmail: isEmailChangeable(member),
    });
    return update && updateProfile(update, member, values.customUserFields);
  };

  const finishProfileUpdate = async (entered: ProfileValues, keys: string[]) => {
    // Compares with the record on the screen first. If nothing was changed there, neither the load
    // nor the save is requested, and onDone goes on to leave the form.
    if (!getUpdate(user, entered, keys)) return;
    // The whole record is sent: what was changed elsewhere meanwhile must stay.
    const member = await dispatch(loadMember);
    // Worked out again, as the fresh record may already hold everything that was entered, for
    // instance when an earlier save arrived but its answer was lost. Then there is nothing to
    // send.
    const update = getUpdate(member, entered, keys);
    const answer = update && (await dispatch(update));
    // If nothing had to be sent, the loaded record tells the address that the backend holds now.
    const postUpdateEmail = update ? answer?.payload?.data?.attributes?.email : member.email;
    // After a lost answer, the new address is in the record already.
    const { email } = entered.email === undefined ? member : user;
    // An address that the member entered is compared with the one the screen had, so the notice
    // also comes when an earlier save had stored it. If none was entered, the loaded record is the
    // measure, and a change made elsewhere isn't announced as this save's doing.
    if (postUpdateEmail && postUpdateEmail !== email) {
      Alert.alert(
        emailText('changeEmailAlertTitle'),
        emailText('changedEmailAlertText', { postUpdateEmail }),
      );
    }
  };

  const onDone: EditProfileProps['onDone'] = (entered, keys, navigatesBack = false) => {
    const values = getProfileValues(user, initialValues, entered);
    // A second press during a save is dropped. The checks run before the question about the
    // address, so nobody confirms a form that can't be saved.
    if (isSaving || !isComplete(values)) return;
    const finish = () =>
      run(async () => {
        // Leaving is inside the try and after the await: a failed load or save skips it, and the
        // entered values stay in the form for another attempt.
        try {
          await finishProfileUpdate(entered, keys);
          leave(navigatesBack);
        } catch (error) {
          console.debug('The profile could not be saved');
          Alert.alert(getErrorTitle(error, errorTitles), getErrorMessage(error, errorMessages));
        }
      });
    const provider = getLoginProvider(user);
    // A missing address and an empty one count as the same, so leaving the field blank asks for no
    // confirmation.
    const hasNewEmail = (values.email ?? '') !== (user.email ?? '');
    if (provider && hasNewEmail && isEmailChangeable(user)) confirmNewEmail(provider, finish);
    else finish();
  };

  return {
    user,
    authExtensionSettings: settings,
    editableCustomUserFields: editable,
    initialCustomUserFieldValues: initialValues,
    isEmailAddressChangeable: () => isEmailChangeable(user),
    isCustomUserFieldRequirementFulfilled,
    loading: isSaving,
    onPress: changeProfileImage,
    updatedImage,
    onDone,
  };
}
