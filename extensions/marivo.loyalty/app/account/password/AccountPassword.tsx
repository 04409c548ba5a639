/*
 * Renders the password section of the account for a member whose record is already there. The
 * record decides the view, and the view decides both which fields appear and which request the
 * form sends. Fields and button share the one form of usePasswordForm, which calls onSaved once
 * the password is done.
 */
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Divider, Text, View } from '~/platform/kit';
import { ext } from '../../const';
import { getLoginProvider } from '../getLoginProvider';
import { NewPasswordFields, OldPasswordField } from './PasswordFields';
import { usePasswordForm } from './usePasswordForm';
import type { PasswordChangeProps } from './withPasswordChangeSupport';

interface Props extends PasswordChangeProps {
  user: UserRecord;
  /**
   * Runs at each press, before the passwords are checked, so it says nothing about success.
   */
  onSave: () => void;
  onSaved: () => void;
}

/** Changes the member's password, or sets the first one, inside the account. */
export function AccountPassword({ user, onSave, ...props }: Props) {
  // Derived at each render, so the section turns to changing as soon as the record says
  // has_password.
  const view = user.has_password ? 'password-change' : 'password-set';
  const form = usePasswordForm({ ...props, view });
  const save = () => {
    onSave();
    form.save();
  };
  return (
    <>
      {view === 'password-change' ? (
        <OldPasswordField form={form} />
      ) : (
        <>
          <View styleName="md-gutter">
            <Text>
              {I18n.t(ext('passwordChange.setPasswordDescription'), {
                loginProvider: getLoginProvider(user),
              })}
            </Text>
          </View>
          <Divider styleName="line" />
        </>
      )}
      <NewPasswordFields form={form} />
      <View styleName="lg-gutter-vertical">
        <PelnaButton
          styleName="general lg-pelna-button"
          loading={form.isSaving}
          onPress={save}
          testID="password.save"
        >
          <Text>{I18n.t(ext('profileSaveButtonText'))}</Text>
        </PelnaButton>
      </View>
    </>
  );
}
