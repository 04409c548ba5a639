/*
 * Lays out the account page from the member's data, the settings and the rights given for this
 * page. The fields come first, then the rows for push permission, password and staff card, and
 * last the buttons for logout and deletion. The password and staff card rows decide for themselves
 * whether they appear, so the page places them without conditions. Editing and the password view
 * are left to the parent through callbacks.
 */
import { useSelector } from 'react-redux';
import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import { getAppSettings, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Divider, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { AccountCancelComponent } from './AccountCancelComponent';
import { AccountFields } from './AccountFields';
import { type AccountData, getDefaultFields } from './accountFields';
import { PushPermissionRow } from './PushPermissionRow';
import { canSetFirstPassword } from './password/canSetFirstPassword';
import { useLogout } from './useLogout';

/** What a client may set for this page alone; else the app's settings hold. */
export interface AccountRights {
  /**
   * When absent, `enable_password_reset` in the app settings decides; an explicit false wins over
   * a setting that is on.
   */
  enablePasswordReset?: boolean;
  /**
   * When absent, `app_user_account_delete_disabled` in the `auth` settings decides.
   */
  accountDeleteDisabled?: boolean;
}

interface Props {
  data: AccountData;
  rights: AccountRights;
  closeModal?: () => void;
  toggleEditMode?: () => void;
  togglePasswordView?: () => void;
  style: Style;
}

const text = textsOf(ext());

/**
 * Offers to set a first password or to change the present one. The stars are a fixed text and tell
 * nothing about the password's length. Without `onPress` the row is still shown but can't be
 * pressed.
 */
function PasswordRow({
  user,
  enablePasswordReset,
  onPress,
  style,
}: {
  user: UserRecord;
  enablePasswordReset?: boolean;
  onPress?(): void;
  style: Style;
}) {
  const canReset = useSelector(
    (state) => enablePasswordReset ?? Boolean(getAppSettings(state)?.enable_password_reset),
  );
  const isFirst = useSelector(canSetFirstPassword);
  // A first password may be set even where resets are turned off. Otherwise the member needs both
  // a password and the right to change it: with `has_password` true and `enablePasswordReset`
  // false the row is left out.
  if (!isFirst && !(user.has_password && canReset)) return null;
  return (
    <>
      <Touchable disabled={!onPress} onPress={onPress} testID="account.password">
        <View style={style.itemContainer}>
          <Text>{text('materialAccountScreen.passwordLabel')}</Text>
          <Text style={style.itemValue}>
            {isFirst
              ? text('materialAccountScreen.setPasswordLabel')
              : `******** (${text('materialAccountScreen.labelChangeText')})`}
          </Text>
        </View>
      </Touchable>
      <Divider styleName="line" style={style.divider} />
    </>
  );
}

/** For members who work at the client. The texts are the client's own. */
function StaffCardRow({ user, style }: { user: UserRecord; style: Style }) {
  const staffId = getCustomFieldValue(user, 'staff_id');
  // An id is enough for the row to appear; without one the permission field has to be set.
  if (!staffId && !getCustomFieldValue(user, 'connect_employee_card_permission')) return null;
  // With an id the label stands beside the number, without one the label stands alone. A key that
  // has no text yields an empty label through `defaultValue`.
  const key = staffId ? 'withStuffId' : 'confirmationOnly';
  return (
    <>
      <View style={style.itemContainer}>
        <Text>{I18n.t(`marivo.wendrik.customerCard.${key}`, { defaultValue: '' })}</Text>
        {staffId ? <Text style={style.itemValue}>{String(staffId)}</Text> : null}
      </View>
      <Divider styleName="line" style={style.divider} />
    </>
  );
}

/** The account of a client that hasn't chosen its fields. */
export function AccountContent({
  data,
  rights,
  closeModal,
  toggleEditMode,
  togglePasswordView,
  style,
}: Props) {
  const authSettings = useSelector((state) => getPelnaSettings(state, 'auth'));
  const askForLogout = useLogout(closeModal);
  const { user, customUserFieldsToShow } = data;
  // `AccountFields` takes entries with a `label`, so the custom field's `name` is moved there.
  const customFields = customUserFieldsToShow.map(({ name, value }) => ({ label: name, value }));
  // The client's own fields follow the default ones, in the order in which `data` lists them.
  const fields = [...getDefaultFields(data, authSettings), ...customFields];
  return (
    <>
      <AccountFields fields={fields} onPress={toggleEditMode} style={style} />
      <PushPermissionRow style={style} />
      <PasswordRow
        user={user}
        enablePasswordReset={rights.enablePasswordReset}
        onPress={togglePasswordView}
        style={style}
      />
      <StaffCardRow user={user} style={style} />
      <View styleName="lg-gutter-vertical">
        <PelnaButton
          styleName="general lg-pelna-button"
          onPress={askForLogout}
          testID="account.logout"
        >
          <Text>{text('accountScreen.logoutButtonText')}</Text>
        </PelnaButton>
      </View>
      <View styleName="md-gutter-bottom">
        <AccountCancelComponent
          text={text('accountScreen.deleteAccountButtonText')}
          accountDeleteDisabled={
            rights.accountDeleteDisabled ?? Boolean(authSettings?.app_user_account_delete_disabled)
          }
        />
      </View>
    </>
  );
}
