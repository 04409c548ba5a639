/*
 * Shows the account page of a logged-in member, from the profile down to logout, account deletion
 * and the licence link. Route parameters choose between two layouts, and settings decide whether
 * the profile can be edited. useEditProfile turns those settings into a handler or undefined,
 * which then drives either the button in the navigation bar or the tappable header row. The
 * wrappers at the end provide the login check, the custom user fields and the style before the
 * view runs.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { LicenseLink } from '~/extensions/marivo.auth/app/components/withShowLicenseLink';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getAppSettings, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { IconNode } from '~/extensions/marivo.pelnova/app/components/IconNode';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { closeModal, openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  Divider,
  Row,
  Screen,
  ScrollView,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { FriendInviteRedeemModal } from '../invites/FriendInviteRedeemModal';
import { AccountCancelComponent } from './AccountCancelComponent';
import { AccountHeader, AccountProfile, DetailLine } from './AccountProfile';
import { BackgroundCheckinRow } from './BackgroundCheckinRow';
import { Disclosures } from './Disclosures';
import type { DisclosureOptions } from './disclosures';
import { PushPermissionRow } from './PushPermissionRow';
import { useLogout } from './useLogout';
import { type CustomUserFieldsProps, withGetCustomUserFields } from './withGetCustomUserFields';

interface Props extends ScreenProps, CustomUserFieldsProps {
  style: Style;
}

/**
 * The layout switches are the strings "yes" and "no", not booleans, so they must be compared as
 * text: "no" would be truthy.
 */
interface Params extends DisclosureOptions {
  newAccountLayout?: string;
  newEditProfileLayout?: string;
}

const text = textsOf(ext());

/** Opens the edit form; nothing when there is nothing that the member may edit. */
function useEditProfile(
  { user }: CustomUserFieldsProps,
  newEditProfileLayout: string,
): (() => void) | undefined {
  // account_edit_disabled overrules the rest. Otherwise one editable thing is enough: the name,
  // which counts as editable when no setting says otherwise, the password if the member has one
  // and resets are enabled, or the picture. With no settings loaded the result is therefore true.
  const canEdit = useSelector((state) => {
    const auth = getPelnaSettings(state, 'auth');
    const app = getAppSettings(state);
    if (auth?.account_edit_disabled) return false;
    return Boolean(
      (auth?.attributes?.name?.editable ?? true) ||
        (user?.has_password && app?.enable_password_reset) ||
        app?.enable_profile_picture,
    );
  });
  if (!canEdit) return undefined;
  // The new form is pushed like a normal screen, the old one opens in a modal. Both get the same
  // parameters.
  const open = newEditProfileLayout === 'yes' ? navigateTo : openInModal;
  return () => open(ext('EditProfileScreen'), { newEditProfileLayout, onClose: closeModal });
}

function AccountScreenView({ style, ...props }: Props) {
  const { user, customUserFieldsToShow, navigation } = props;
  const params = getRouteParams<Params>(props);
  // The defaults select the old layout and the old form when the route carries no parameters.
  const { newAccountLayout: layout = 'no', newEditProfileLayout = 'no' } = params;
  const [isRedeeming, setRedeeming] = useState(false);
  const editProfile = useEditProfile(props, newEditProfileLayout);
  const accountDeleteDisabled = useSelector((state) =>
    Boolean(getPelnaSettings(state, 'auth')?.app_user_account_delete_disabled),
  );
  const askForLogout = useLogout();

  // The old layout has no tappable header row, so editing starts from the navigation bar. In the
  // new layout AccountHeader gets the handler instead.
  const hasEditButton = layout === 'no' && editProfile !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the button does the same at each render.
  useEffect(() => {
    // Options are set even when there is no button, because returning null removes one that an
    // earlier render put there.
    navigation.setOptions({
      headerRight: () =>
        hasEditButton ? (
          <IconNode
            iconName="edit_profile"
            iconRestProps={{ defaultIcon: 'edit' }}
            onPress={editProfile}
          />
        ) : null,
    });
  }, [navigation, hasEditButton]);
  // Without a user there is nothing to draw. The check comes after the hooks so that their order
  // stays the same once the user arrives.
  if (!user) return <Screen />;

  const dividerStyleName = layout === 'no' ? 'line' : 'line indented';
  // Custom fields are joined from the parts that exist: "Favourite bread" and "Rye bread" give
  // "Favourite bread: Rye bread", while a field without a name shows just its value, with no stray
  // colon.
  return (
    <Screen>
      <FriendInviteRedeemModal visible={isRedeeming} onFinishPressed={() => setRedeeming(false)} />
      <ScrollView>
        {layout === 'yes' ? (
          <AccountHeader user={user} onPress={editProfile} style={style} />
        ) : null}
        {layout === 'no' ? <AccountProfile user={user} /> : null}
        {customUserFieldsToShow.map(({ key, name, value }) => (
          <DetailLine key={key} text={[name, value].filter(Boolean).join(': ')} />
        ))}
        {layout === 'no' ? <Divider styleName="line md-gutter-top" /> : null}
        <PushPermissionRow
          defaultIcon="notifications"
          dividerStyleName={dividerStyleName}
          style={style}
        />
        <BackgroundCheckinRow dividerStyleName={dividerStyleName} style={style} />
        <Disclosures
          friendInvitesEnabled={params.friendInvitesEnabled}
          activityFeedLocation={params.activityFeedLocation}
          onRedeemInviteCode={() => setRedeeming(true)}
          dividerStyleName={dividerStyleName}
          style={style}
        />
        <Touchable onPress={askForLogout} testID="account.logout">
          <Divider styleName="line" />
          <Row styleName="small">
            <View styleName="vertical h-center">
              <Text>{text('accountScreen.logoutButtonText')}</Text>
            </View>
          </Row>
          <Divider styleName="line" />
        </Touchable>
        <View styleName="lg-gutter-vertical">
          <AccountCancelComponent
            text={text('accountScreen.deleteAccountButtonText')}
            accountDeleteDisabled={accountDeleteDisabled}
          />
        </View>
        <LicenseLink />
      </ScrollView>
    </Screen>
  );
}

/** The member's account. */
export const AccountScreen = loginRequired(
  withGetCustomUserFields(connectStyle(ext('AccountScreen'))(AccountScreenView)),
);
