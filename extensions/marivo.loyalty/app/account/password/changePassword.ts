import { fetchUserProfile } from '~/extensions/marivo.auth/app/services/loads';
import { updateProfile } from '~/extensions/marivo.auth/app/services/profile';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import {
  type Placed,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import {
  dispatchOrder,
  isSuccess,
  sendOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { Passwords } from './passwordRules';

export const changePassword =
  ({ oldPassword, newPassword, newPasswordRepeat }: Required<Passwords>) =>
  (_dispatch: AppDispatch): Promise<Placed<unknown>> => {
    const body = {
      password_old: oldPassword,
      password_new: newPassword,
      password_new_rep: newPasswordRepeat,
    };
    return placeOrder({
      key: 'password',
      isCountedOnce: true,
      send: () => sendOrder('/users/change-password/', { body }, isSuccess),
      // Only a login would tell.
      find: async () => undefined,
    });
  };

/** For a member without a password. */
export const setFirstPassword =
  (password: string) =>
  (dispatch: AppDispatch, getState: () => object): Promise<Placed<unknown>> =>
    placeOrder<unknown>({
      key: 'first password',
      isCountedOnce: true,
      send: () => dispatchOrder(() => dispatch(updateProfile({ password }, getUser(getState())))),
      async find() {
        await dispatch(fetchUserProfile());
        return getUser(getState())?.has_password ? {} : undefined;
      },
    });
