import { useState } from 'react';
import {
  mayHaveArrived,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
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

  const finish = (message: string) => {
    setPasswords(EMPTY);
    tell('successTitle', message);
    onSaved();
  };
  const change = async () => {
    const answer = await performChangePassword(passwords);
    if (answer?.success === true) finish('changeSuccess');
    else if (answer) tell('errorTitle', 'oldPasswordWrong');
  };
  const set = async () => {
    const { oldPassword: _, ...others } = passwords;
    const result = await performSetPassword(others);
    if (result?.meta?.response?.status === 200) finish('setSuccess');
    else if (result) tell('errorTitle', 'setPasswordFailed');
  };

  return {
    passwords,
    isSaving,
    setPassword: (name: keyof typeof EMPTY, value: string) =>
      setPasswords((before) => ({ ...before, [name]: value })),
    save: () =>
      run(() =>
        (view === 'password-set' ? set() : change()).catch((failure) => {
          if (mayHaveArrived(failure)) showUnanswered(I18n.t(ext('passwordChange.unanswered')));
          else tell('errorTitle', 'setPasswordFailed');
        }),
      ),
  };
}

export type PasswordForm = ReturnType<typeof usePasswordForm>;
