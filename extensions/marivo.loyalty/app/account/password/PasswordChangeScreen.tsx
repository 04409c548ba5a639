/*
 * Shows a whole screen that changes the password or sets the first one, as the route's parameters
 * say. withPasswordChangeSupport supplies the two request functions, and the view hands them on to
 * usePasswordForm. The header's button and the one below the fields get the same form.save, so
 * both take the same path. The screen is left once the password has been saved.
 */
import { useSelector } from 'react-redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  Divider,
  Heading,
  KeyboardAwareScrollView,
  Screen,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import { useHeaderSaveButton } from '../edit/useHeaderSaveButton';
import { getLoginProvider } from '../getLoginProvider';
import { NewPasswordFields, OldPasswordField } from './PasswordFields';
import { type PasswordView, usePasswordForm } from './usePasswordForm';
import { type PasswordChangeProps, withPasswordChangeSupport } from './withPasswordChangeSupport';

/** A client's own tables may have more to say here than the app's. */
const text = (key: string, values?: object) =>
  I18n.t(ext(`passwordChange.${key}`), { defaultValue: '', ...values });

/**
 * The request functions come from withPasswordChangeSupport, the style from connectStyle.
 */
interface Props extends ScreenProps, PasswordChangeProps {
  style: Style;
}

/**
 * Without screenView the screen changes a password that is there.
 */
interface Params {
  screenView?: PasswordView;
}

function PasswordChangeScreenView({ style, ...props }: Props) {
  // The member's record is not asked here. Whoever opens the screen for a member without a
  // password must pass 'password-set', or the old password is asked for and its empty field is
  // refused.
  const { screenView: view = 'password-change' } = getRouteParams<Params>(props);
  const user = useSelector(getUser);
  const form = usePasswordForm({ ...props, view, onSaved: () => leaveScreen(props.navigation) });
  useHeaderSaveButton(props.navigation, form.save, !form.isSaving);

  // A key without a text gives an empty one, and then a divider takes the title's place.
  const title = text('screenTitle');
  // Optional as well: without it the description stands alone.
  const setTitle = text('setPasswordTitle');
  return (
    <Screen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        {title ? <Text style={style.title}>{title}</Text> : <Divider />}
        {view === 'password-change' ? <OldPasswordField form={form} /> : null}
        {view === 'password-set' ? (
          <View styleName="md-gutter">
            {setTitle ? <Heading styleName="bold">{setTitle}</Heading> : null}
            <Text>{text('setPasswordDescription', { loginProvider: getLoginProvider(user) })}</Text>
          </View>
        ) : null}
        <NewPasswordFields form={form} />
        <View styleName="md-gutter lg-gutter-top">
          <PelnaButton
            fullWidth
            iconName="reset_password"
            loading={form.isSaving}
            onPress={form.save}
            testID="password.save"
          >
            <Text>{I18n.t(ext('profileSaveButtonText'))}</Text>
          </PelnaButton>
        </View>
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** Changes the member's password, or sets the first one. */
export const PasswordChangeScreen = withPasswordChangeSupport(
  connectStyle(ext('PasswordChangeScreen'))(PasswordChangeScreenView),
);
