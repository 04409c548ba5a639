import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { updateProfile } from '~/extensions/marivo.auth/app/services/profile';
import { getPelnaSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import {
  type Outcome,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  requireNetwork,
  sendOnce,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { findPasswordError, type Passwords } from './passwordRules';

export interface PasswordChangeProps {
  /** Gives the backend's answer; null when the member has been told what is wrong. */
  performChangePassword: (passwords: Required<Passwords>) => Promise<Outcome | null>;
  /** For a member without a password: gives the result of the profile's update, or null. */
  performSetPassword: (
    passwords: Omit<Passwords, 'oldPassword'>,
  ) => Promise<{ meta?: { response?: { status?: number } } } | null>;
}

/** Gives a screen the means to change or set the member's password. */
export function withPasswordChangeSupport<Props extends object>(
  Component: ComponentType<Props & PasswordChangeProps>,
) {
  function WithPasswordChangeSupport(props: Props) {
    const dispatch = useAppDispatch();
    const settings = useSelector((state) => getPelnaSettings(state, 'auth'));
    const user = useSelector(getUser);

    const isRefused = (passwords: Passwords) => {
      const error = findPasswordError(passwords, settings);
      if (error) Alert.alert(error.title, error.message);
      return Boolean(error);
    };
    return (
      <Component
        {...props}
        performChangePassword={async (passwords) => {
          if (isRefused(passwords)) return null;
          const body = {
            password_old: passwords.oldPassword,
            password_new: passwords.newPassword,
            password_new_rep: passwords.newPasswordRepeat,
          };
          const answer = await sendOnce('/users/change-password/', { method: 'POST', body });
          // Says nothing about the old password.
          if (answer.status >= 500) throw answer;
          return readJson(answer);
        }}
        performSetPassword={async (passwords) => {
          if (isRefused(passwords)) return null;
          await requireNetwork();
          return dispatch(updateProfile({ password: passwords.newPassword }, user));
        }}
      />
    );
  }
  return Object.assign(WithPasswordChangeSupport, {
    displayName: `withPasswordChangeSupport(${Component.displayName || Component.name})`,
    WrappedComponent: Component,
  });
}
