import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { dispatchOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import {
  showArrived,
  showUnknown,
} from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { login, loginWithConfig, register } from '../login/login';

interface Fields {
  email?: string;
  password?: string;
  [name: string]: unknown;
}

/** Keys of sign-ups that the backend has accepted, and whose member isn't in yet. */
const accepted = new Set<string>();

/**
 * Creates an account and logs in; rejects when it is refused. Gives false when that is still open
 * and the member has been told. `config` is sent with the sign-up of a server-defined login.
 */
export const signUp =
  (form: Fields, config?: Record<string, unknown> | null) =>
  async (dispatch: AppDispatch): Promise<boolean> => {
    const body: Fields = { ...form, ...config };
    const { email, password } = body;
    const key = `sign-up ${email ?? JSON.stringify(config)}`;
    const onAccepted = () => void accepted.add(key);
    const isCustom = Object.keys(config ?? {}).length > 0;
    const logIn = async () => {
      if (!email || !password) return false;
      await dispatch(login(email, password));
      accepted.delete(key);
      return true;
    };

    // Once the account is there, whatever fails is mended by a login.
    if (accepted.has(key) && (await logIn())) return true;
    const placed = await placeOrder<object>({
      key,
      isCountedOnce: true,
      send: () =>
        dispatchOrder<object>(
          async () => {
            await dispatch(
              isCustom ? loginWithConfig(body, {}, onAccepted) : register(body, onAccepted),
            );
            return undefined;
          },
          () => true,
        ),
      // Only a login tells, which takes more than a look.
      find: async () => undefined,
    });
    if (placed.verdict === 'done') {
      accepted.delete(key);
      return true;
    }
    if (accepted.has(key) && (await logIn())) return true;
    const isRepeat =
      placed.verdict === 'refused' && placed.isRepeat && placed.code === 'USER_ALREADY_EXISTS';
    if (placed.verdict === 'unknown' || isRepeat) {
      if (await logIn().catch(() => false)) return true;
    }
    if (placed.verdict === 'unknown') {
      showUnknown(0, { lookAt: 'nothing' });
      return false;
    }
    // Without a password only the member can log in.
    if (isRepeat && !password) {
      showArrived();
      return false;
    }
    throw placed.failure;
  };
