/*
 * Shows a link that leads to the deletion of the member's account. A press opens
 * `AccountCancelModal`, and its confirmation runs `handleAccountCancel`, which waits for
 * `deleteAccount` and acts on the outcome it returns. Two flags drive the display: `isAsking`
 * opens the modal, and `isDeleting` puts a spinner in place of the link.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { logoutAction } from '~/extensions/marivo.auth/app/services/profile';
import { checkSession } from '~/extensions/marivo.auth/app/start/createSessionWatch';
import {
  getAccessToken,
  getAppSettings,
  getPelnaSettings,
} from '~/extensions/marivo.auth/app/state/selectors';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, connectStyle, Spinner, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { AccountCancelModal } from './AccountCancelModal';
import { deleteAccount } from './deleteAccount';

interface Props {
  /** Without a text there is no link. */
  text?: string;
  accountDeleteDisabled?: boolean;
  testID?: string;
  style: Style;
}

function AccountCancelComponentView({
  text = '',
  accountDeleteDisabled = false,
  testID = 'button.cancelAccount',
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const accessToken = useSelector(getAccessToken);
  // The file from the `auth` settings wins over the address in the app settings. `??` passes over
  // null and undefined only, so an empty string in the first is kept.
  const privacyPolicy: string = useSelector(
    (state) =>
      getPelnaSettings(state, 'auth')?.privacy_policy_file ??
      getAppSettings(state)?.privacy_policy_url ??
      '',
  );
  const [isAsking, setAsking] = useState(false);
  const [isDeleting, setDeleting] = useState(false);
  // Stands after the hooks because React needs them to run in the same order on each render.
  if (!text || accountDeleteDisabled) return null;

  const handleAccountCancel = async () => {
    setAsking(false);
    // While this is set the link is gone, so a second deletion can't be started from it.
    setDeleting(true);
    const deletion = await deleteAccount(accessToken);
    // Whoever has to log in anew reads that, and no failure.
    if (deletion === 'refused') await dispatch(checkSession()).catch(() => undefined);
    if (deletion === 'deleted') {
      await delay(0.1);
      dispatch(logoutAction({ skipPrivacyLog: true }));
    } else if (deletion === 'unknown') {
      // It is open whether the account still exists, so this branch neither logs out nor reports a
      // failure.
      showUnknown(0, { lookAt: 'nothing' });
    } else {
      Alert.alert(
        I18n.t(ext('accountCancelComponent.alertRequestErrorTitle')),
        I18n.t(ext('accountCancelComponent.alertRequestErrorMessage')),
      );
    }
    // Shared by the outcomes above, so after a failed attempt the link comes back and can be
    // pressed again.
    setDeleting(false);
  };
  return (
    <View styleName="h-center" style={style.container} testID={testID}>
      {isDeleting ? (
        <Spinner />
      ) : (
        <Touchable styleName="text-link" onPress={() => setAsking(true)}>
          <Text style={style.text}>{text}</Text>
        </Touchable>
      )}
      <AccountCancelModal
        visible={isAsking}
        privacyPolicy={privacyPolicy}
        onCancel={() => setAsking(false)}
        onConfirm={handleAccountCancel}
      />
    </View>
  );
}

/** Deletes the member's account, after a question, and logs out. */
export const AccountCancelComponent = connectStyle(ext('AccountCancelComponent'))(
  AccountCancelComponentView,
);
