import { useState } from 'react';
import {
  showArrived,
  showUnknown,
} from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import type { FirstPassword } from './changePassword';
import type { PasswordChangeProps } from './withPasswordChangeSupport';

/** Changes a password that is there, or sets the first one. */
export type PasswordView = 'password-change' | 'password-set';

const EMPTY = { oldPassword: '', newPassword: '', newPasswordRepeat: '' };

const tell = (title: 'successTitle' | 'errorTitle', message: string) =>
  Alert.alert(I18n.t(ext(`passwordChange.${title}`)), I18n.t(ext(`passwordChange.${message}`)));

interface Options extends PasswordChangeProps {
  view: PasswordView;
  /** After the password has been changed. */
  onSaved: () => void;
}

/** What the member types into the password fields, and its saving. */
export function usePasswordForm({
  view,
  onSaved,
  performChangePassword,
  performSetPassword,
}: Options) {
  const [passwords, setPasswords] = useState(EMPTY);
  const { isRunning: isSaving, run } = useSingleRun();

  const perform = async () => {
    const isFirst = view === 'password-set';
    const { oldPassword: _, ...others } = passwords;
    const placed = await (isFirst ? performSetPassword(others) : performChangePassword(passwords));
    if (placed?.verdict === 'done') {
      const { password = others.newPassword } = placed.answer as FirstPassword;
      setPasswords(EMPTY);
      // An earlier try, which nobody had answered, may have set another password.
      if (password !== others.newPassword) showArrived();
      else tell('successTitle', isFirst ? 'setSuccess' : 'changeSuccess');
      onSaved();
    } else if (
      placed?.verdict === 'unknown' ||
      (placed?.verdict === 'refused' && placed.isRepeat)
    ) {
      // After a change that nobody has answered, the old password may be wrong because of it.
      showUnknown(0, { lookAt: 'login' });
    } else if (placed) {
      const isWrong = placed.verdict === 'refused' && !isFirst;
      tell('errorTitle', isWrong ? 'oldPasswordWrong' : 'setPasswordFailed');
    }
  };

  return {
    passwords,
    isSaving,
    setPassword: (name: keyof typeof EMPTY, value: string) =>
      setPasswords((before) => ({ ...before, [name]: value })),
    save: () => run(perform),
  };
}

export type PasswordForm = ReturnType<typeof usePasswordForm>;
