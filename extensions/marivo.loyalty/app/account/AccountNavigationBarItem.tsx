/*
 * Shows a header button to members who are logged in and, on a press, a full-screen layer with
 * their account. One component holds the state of that layer: whether it is open, whether the edit
 * form is shown and whether the password view is shown. The screens inside get callbacks that
 * change these flags, and a single button in the layer's bar leads into the edit form or one step
 * back, depending on them.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Button, connectStyle, createStepGuard, type Style, Text } from '~/platform/kit';
import { ext } from '../const';
import { MaterialEditProfileScreen } from './edit/MaterialEditProfileScreen';
import { MaterialAccountScreen } from './MaterialAccountScreen';

interface Props {
  shortcut?: Partial<Shortcut>;
  styleName?: string;
  style: Style;
}

const text = textsOf(ext('navigationBarItem'));

function AccountButton({ shortcut, styleName = 'tight', style }: Props) {
  const navigation = useNavigation();
  const isLoggedIn = useSelector(isAuthenticated);
  const [isOpen, setOpen] = useState(false);
  const [isEditing, setEditing] = useState(false);
  const [showPasswordView, setPasswordView] = useState(false);
  // React calls createStepGuard once for the initial state, so later renders work with the same
  // guard and its mark survives them.
  const [guard] = useState(createStepGuard);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view is a step
  useEffect(() => {
    // Marks a step when the view switches. On mount the layer is closed, so nothing is marked, and
    // opening it doesn't run this effect either.
    if (isOpen) guard.mark();
  }, [isEditing, showPasswordView]);
  // Has to stay below the hooks: React needs them in the same order before and after a login.
  if (!isLoggedIn) return null;

  const close = () => setOpen(false);
  const toggleEditMode = () => setEditing(!isEditing);
  const togglePasswordView = () => setPasswordView(!showPasswordView);
  const screenProps = { shortcut, title: shortcut?.title, navigation };
  const isDeeper = isEditing || showPasswordView;
  // The edit form covers the password view, so it is left first. With both flags true, one press
  // ends editing and reveals the password view, and the next one ends that. With both false, the
  // press opens the form.
  const switchView = showPasswordView && !isEditing ? togglePasswordView : toggleEditMode;
  const pressSwitch = () => {
    // A double press would open the form and close it.
    if (!guard.isNew()) switchView();
  };
  const switchButton = (
    <Button
      styleName="clear"
      onPress={pressSwitch}
      accessibilityLabel={
        isDeeper ? undefined : I18n.t(ext('materialAccountScreen.labelChangeText'))
      }
      testID="account.button.editProfile"
    >
      {isDeeper ? (
        <Text style={style.buttonText}>{text('backButtonText')}</Text>
      ) : (
        <PelnaIcon iconName="edit_profile" defaultIcon="edit" />
      )}
    </Button>
  );
  return (
    <>
      <Button
        styleName={`clear stacked ${styleName}`}
        onPress={() => setOpen(true)}
        testID="header.account"
      >
        <PelnaIcon
          iconName="user_profile"
          defaultIcon="user-profile"
          color={style.navButtonText?.color}
        />
        <Text style={style.navButtonText}>{text('label')}</Text>
      </Button>
      <FullScreenModalWrapper
        isModalVisible={isOpen}
        closeModal={close}
        onBackButtonPress={isDeeper ? switchView : close}
        navBarTitle="Profil"
        shouldShowShadow
        rightComponent={switchButton}
      >
        {isEditing ? (
          <MaterialEditProfileScreen
            {...screenProps}
            screenId="account_navbar_edit"
            onClose={() => setEditing(false)}
          />
        ) : (
          <MaterialAccountScreen
            {...screenProps}
            screenId="account_navbar"
            closeModal={close}
            toggleEditMode={toggleEditMode}
            togglePasswordView={togglePasswordView}
            showPasswordView={showPasswordView}
          />
        )}
      </FullScreenModalWrapper>
    </>
  );
}

/** Opens the member's account over any screen. */
export const AccountNavigationBarItem = connectStyle(ext('AccountNavigationBarItem'))(
  AccountButton,
);
