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

/** First passwords whose sending nobody has answered, in this run of the app. */
const unanswered = new Set<string>();

export interface FirstPassword {
  /** The one that holds, when only the account tells that there is one now. */
  password?: string;
}

/** For a member without a password. */
export const setFirstPassword =
  (password: string) =>
  (dispatch: AppDispatch, getState: () => object): Promise<Placed<FirstPassword>> =>
    placeOrder<FirstPassword>({
      key: 'first password',
      isCountedOnce: true,
      async send() {
        const update = updateProfile({ password }, getUser(getState()));
        const reply = await dispatchOrder<FirstPassword>(() => dispatch(update));
        if (['failed', 'unknown'].includes(reply.verdict)) unanswered.add(password);
        return reply;
      },
      async find() {
        await dispatch(fetchUserProfile());
        // Of two different ones, only a login would tell which one holds.
        const isClear = unanswered.size === 1;
        return getUser(getState())?.has_password && isClear ? { password } : undefined;
      },
    });
