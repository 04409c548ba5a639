/*
 * Draws a button that asks before it logs the member out. The press opens an alert, and only its
 * accept button leads on to the logout action, after a short delay.
 */
import { useDispatch } from 'react-redux';
import { logoutAction } from '~/extensions/marivo.auth/app/services/profile';
import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert, connectStyle, type Style, Text } from '~/platform/kit';
import { ext } from '../const';

interface Props extends PelnaButtonProps {
  style: Style;
}

/**
 * Looks the text up at each call, so the labels follow the language that is set when they are
 * drawn.
 */
const text = (key: string) => I18n.t(ext(`accountScreen.${key}`));

function LogoutComponentView({ style, testID = 'button.logout', ...props }: Props) {
  const dispatch = useDispatch() as (action: unknown) => unknown;
  const logOut = async () => {
    // The alert must have gone before the app starts anew.
    await delay(0.1);
    dispatch(logoutAction());
  };
  // `cancelable: false` keeps a tap beside the alert from closing it on Android, so the member has
  // to choose one of the two buttons.
  const ask = () =>
    Alert.alert(
      text('logoutAlertTitle'),
      text('logoutAlertText'),
      [
        { text: text('logoutAlertCancel'), style: 'cancel' },
        { text: text('logoutAlertAccept'), onPress: logOut },
      ],
      { cancelable: false },
    );
  // Props of the caller come last: an `onPress` among them would replace the question, and with it
  // the logout.
  return (
    <PelnaButton
      testID={testID}
      fullWidth
      viewStyle={style.container}
      buttonStyle={style.button}
      onPress={ask}
      {...props}
    >
      <Text style={style.text}>{text('logoutButtonText')}</Text>
    </PelnaButton>
  );
}

/** Logs the member out, after a question. */
export const LogoutComponent = connectStyle(ext('LogoutComponent'))(LogoutComponentView);
