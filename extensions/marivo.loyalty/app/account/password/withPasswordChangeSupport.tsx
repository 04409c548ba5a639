/*
 * Wraps a component so that it gets two functions which check passwords and then send them. Both
 * run findPasswordError with the auth settings from the store; a refusal ends in an alert and
 * null, otherwise the matching action from changePassword.ts is dispatched and its outcome
 * returned. usePasswordForm tells the member about outcomes and stays silent on null.
 */
import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { Placed } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { changePassword, type FirstPassword, setFirstPassword } from './changePassword';
import { findPasswordError, type Passwords } from './passwordRules';

/** Both give what became of the request; null when the member has been told what is wrong. */
export interface PasswordChangeProps {
  performChangePassword: (passwords: Required<Passwords>) => Promise<Placed<unknown> | null>;
  /** For a member without a password. */
  performSetPassword: (
    passwords: Omit<Passwords, 'oldPassword'>,
  ) => Promise<Placed<FirstPassword> | null>;
}

/** Gives a screen the means to change or set the member's password. */
export function withPasswordChangeSupport<Props extends object>(
  Component: ComponentType<Props & PasswordChangeProps>,
) {
  function WithPasswordChangeSupport(props: Props) {
    const dispatch = useAppDispatch();
    const settings = useSelector((state) => getPelnaSettings(state, 'auth'));

    // Shows the alert itself, so a caller only has to stop.
    const isRefused = (passwords: Passwords) => {
      const error = findPasswordError(passwords, settings);
      if (error) Alert.alert(error.title, error.message);
      return Boolean(error);
    };
    // Both functions stand after the spread, so props of the same names cannot replace them. Only
    // the new password goes on to setFirstPassword, as its repeat has been found equal.
    return (
      <Component
        {...props}
        performChangePassword={async (passwords) =>
          isRefused(passwords) ? null : dispatch(changePassword(passwords))
        }
        performSetPassword={async (passwords) =>
          isRefused(passwords) ? null : dispatch(setFirstPassword(passwords.newPassword))
        }
      />
    );
  }
  return Object.assign(WithPasswordChangeSupport, {
    displayName: `withPasswordChangeSupport(${Component.displayName || Component.name})`,
    WrappedComponent: Component,
  });
}
