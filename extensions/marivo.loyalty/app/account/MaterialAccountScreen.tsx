/*
 * Shows the account as a screen of its own or inside the layer of the account button. The
 * configuration can replace the usual content with a chosen list of fields; otherwise the flag
 * showPasswordView decides between the password form and the account content. Flags for editing
 * and passwords belong to the surrounding component, and the screen only calls the toggles it was
 * given. Its own state just remembers that a password was saved, which allows the loading
 * indicator to show.
 */
import { useEffect, useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import type { Navigation, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  getTestProps,
  KeyboardAwareScrollView,
  Screen,
  type Style,
  View,
} from '~/platform/kit';
import { isBusy } from '~/platform/resource-store';
import { useScreenProps } from '../configured/useScreenProps';
import { ext } from '../const';
import { AccountContent, type AccountRights } from './AccountContent';
import { AccountFields } from './AccountFields';
import { type AccountFieldSetting, getConfiguredFields } from './accountFields';
import { AccountPassword } from './password/AccountPassword';
import {
  type PasswordChangeProps,
  withPasswordChangeSupport,
} from './password/withPasswordChangeSupport';
import { useMemberCountry } from './useMemberCountry';
import { type CustomUserFieldsProps, withGetCustomUserFields } from './withGetCustomUserFields';

/** What the account button, which holds the screen in a layer, adds to it. */
interface AccountLayerProps {
  /**
   * These are optional because the screen also works outside the layer, where nobody passes them.
   */
  closeModal?: () => void;
  toggleEditMode?: () => void;
  togglePasswordView?: () => void;
  showPasswordView?: boolean;
}

interface Props extends ScreenProps, AccountLayerProps, CustomUserFieldsProps, PasswordChangeProps {
  style: Style;
}

interface Configuration extends AccountRights {
  /** "FieldsComponent" takes the place of the usual content. */
  componentsList?: {
    name?: string;
    props?: { fields?: AccountFieldSetting[]; style?: { container?: Style } };
  }[];
  navBarRightComponentProps?: Record<string, unknown>;
}

function useHeaderItem(navigation: Navigation, itemProps?: Record<string, unknown>) {
  // Missing or empty settings leave the header as it is. The effect depends on the identity of
  // itemProps, so another object sets the header again even if its content is equal.
  useEffect(() => {
    if (!itemProps || Object.keys(itemProps).length === 0) return;
    navigation?.setOptions({ headerRight: () => <GenericNavigationBarItem {...itemProps} /> });
  }, [navigation, itemProps]);
}

function MaterialAccountScreenView({ style, ...props }: Props) {
  const { user, customUserFieldsToShow, toggleEditMode, togglePasswordView } = props;
  const configuration = useScreenProps<Configuration>({
    ...props,
    configurationKey: 'materialAccountScreen',
  });
  const country = useMemberCountry(user);
  const [hasSavedPassword, setSavedPassword] = useState(false);
  useHeaderItem(props.navigation, configuration.navBarRightComponentProps);
  // Stays below the hooks, whose order must not change when the user arrives or goes.
  if (!user) return <Screen />;

  const data = { user, customUserFieldsToShow, country };
  // The first entry with this name wins, and further ones are ignored.
  const chosen = configuration.componentsList?.find(({ name }) => name === 'FieldsComponent');
  const drawContent = () => {
    // Checked before showPasswordView, so chosen fields stay visible even when that flag is set.
    // Without a list of fields the container is drawn empty.
    if (chosen) {
      const { fields = [], style: chosenStyle } = chosen.props ?? {};
      return (
        <View style={chosenStyle?.container}>
          <AccountFields
            fields={getConfiguredFields(fields, data)}
            onPress={toggleEditMode}
            style={style}
          />
        </View>
      );
    }
    // onSave records that a password was saved, and onSaved leads back to the account through the
    // optional toggle.
    return props.showPasswordView ? (
      <AccountPassword
        user={user}
        performChangePassword={props.performChangePassword}
        performSetPassword={props.performSetPassword}
        onSave={() => setSavedPassword(true)}
        onSaved={() => togglePasswordView?.()}
      />
    ) : (
      <AccountContent
        data={data}
        rights={configuration}
        closeModal={props.closeModal}
        toggleEditMode={toggleEditMode}
        togglePasswordView={togglePasswordView}
        style={style}
      />
    );
  };
  // The indicator needs both conditions: a user that is busy for another reason doesn't show it
  // before a password has been saved here.
  return (
    <Screen {...getTestProps('screen.materialaccount')}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={hasSavedPassword && isBusy(user)} />}
      >
        {drawContent()}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** The member's account as pairs of label and value, which the client's settings may choose. */
export const MaterialAccountScreen = loginRequired(
  withGetCustomUserFields(
    withPasswordChangeSupport(
      connectStyle(ext('MaterialAccountScreen'))(MaterialAccountScreenView),
    ),
  ),
);
