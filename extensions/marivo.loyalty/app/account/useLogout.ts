import { logoutAction } from '~/extensions/marivo.auth/app/services/profile';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';

const text = textsOf(ext('accountScreen'));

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
