/*
 * A styled button that runs the handler from useLogout when pressed.
 */
import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, type Style, Text } from '~/platform/kit';
import { ext } from '../const';
import { useLogout } from './useLogout';

interface Props extends PelnaButtonProps {
  style: Style;
}

/**
 * The caller's props are spread last, so a passed onPress replaces the logout handler. The label
 * stays, since children written in JSX win over spread ones.
 */
const LogoutComponentView = ({ style, testID = 'button.logout', ...props }: Props) => (
  <PelnaButton
    testID={testID}
    fullWidth
    viewStyle={style.container}
    buttonStyle={style.button}
    onPress={useLogout()}
    {...props}
  >
    <Text style={style.text}>{I18n.t(ext('accountScreen.logoutButtonText'))}</Text>
  </PelnaButton>
);

/** Logs the member out, after a question. */
export const LogoutComponent = connectStyle(ext('LogoutComponent'))(LogoutComponentView);
