import { logoutAction } from '~/extensions/marivo.auth/app/services/profile';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

const text = (key: string) => I18n.t(ext(`accountScreen.${key}`));

/** Gives a function that logs the member out, after a question. */
export function useLogout(beforeLogout?: () => void) {
  const dispatch = useAppDispatch();
  const logOut = async () => {
    beforeLogout?.();
    // The alert must have gone before the app starts anew.
    await delay(0.1);
    dispatch(logoutAction());
  };
  return () =>
    Alert.alert(
      text('logoutAlertTitle'),
      text('logoutAlertText'),
      [
        { text: text('logoutAlertCancel'), style: 'cancel' },
        { text: text('logoutAlertAccept'), onPress: logOut },
      ],
      { cancelable: false },
    );
}
