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
import { useLogout } from './useLogout';

interface Props {
  data: AccountData;
  closeModal?: () => void;
  toggleEditMode?: () => void;
  togglePasswordView?: () => void;
  style: Style;
}

const text = textsOf(ext());

const canSetPassword = (user: UserRecord) => Boolean(user.allow_set_password) && !user.has_password;

function PasswordRow({
  user,
  onPress,
  style,
}: {
  user: UserRecord;
  onPress?(): void;
  style: Style;
}) {
  const canReset = useSelector((state) => Boolean(getAppSettings(state)?.enable_password_reset));
  const isFirst = canSetPassword(user);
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
  if (!staffId && !getCustomFieldValue(user, 'connect_employee_card_permission')) return null;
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
  closeModal,
  toggleEditMode,
  togglePasswordView,
  style,
}: Props) {
  const authSettings = useSelector((state) => getPelnaSettings(state, 'auth'));
  const askForLogout = useLogout(closeModal);
  const { user, customUserFieldsToShow } = data;
  const customFields = customUserFieldsToShow.map(({ name, value }) => ({ label: name, value }));
  const fields = [...getDefaultFields(data, authSettings), ...customFields];
  return (
    <>
      <AccountFields fields={fields} onPress={toggleEditMode} style={style} />
      <PushPermissionRow style={style} />
      <PasswordRow user={user} onPress={togglePasswordView} style={style} />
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
          accountDeleteDisabled={Boolean(authSettings?.app_user_account_delete_disabled)}
        />
      </View>
    </>
  );
}
