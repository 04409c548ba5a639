/*
 * Shows the invitation picture, text and a button that shares the member's invite code.
 * `useInviteCode` reads the code from the store and asks for the account when it is missing; its
 * result decides between spinner and content and whether the button can be pressed. Image, link
 * and points come from the 'friend-invites' settings, while the route's shortcut settings choose
 * the titles and the button size. A press hands everything to `shareInviteCode`.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getPelnaSettings, selectClientName } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useWhileInFront } from '~/extensions/marivo.pelnova/app/services/useWhileInFront';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import {
  Alert,
  connectStyle,
  Image,
  Screen,
  ScrollView,
  Spinner,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { isBusy } from '~/platform/resource-store';
import { ext } from '../const';
import { fetchCustomerRelationship } from '../state/actions';
import { getCustomerRelationship } from '../state/selectors';
import { shareInviteCode } from './shareInviteCode';

const text = textsOf(ext('friendInviteScreen'));

/** The invite code is part of the member's account, which a first screen may have to load. */
function useInviteCode() {
  // Both flags are false once a code is in the store, so a reload behind an existing code shows no
  // spinner and starts no further request. Without a code, a busy relationship means loading and
  // an idle one means missing.
  const dispatch = useAppDispatch();
  const relationship = useSelector(getCustomerRelationship);
  const isLoading = !relationship?.invite_code && isBusy(relationship);
  const isMissing = !relationship?.invite_code && !isLoading;
  // Asked for once with each visit.
  useWhileInFront(() => {
    if (!isMissing) return;
    afterInteractions(async () => {
      // A failed request becomes undefined here, so it ends in the same alert as an answer without
      // a code.
      const answer = await dispatch(fetchCustomerRelationship()).catch(() => undefined);
      if (!answer?.payload?.invite_code) Alert.alert(text('errorTitle'), text('noInviteCode'));
    });
  }, []);
  // The empty string stands for "no code" and keeps the share button disabled.
  return { inviteCode: relationship?.invite_code ?? '', isLoading };
}

function FriendInviteScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  // Without a shortcut in the route the defaults hold: the navigation bar is left alone, the title
  // stands in the screen and the button is medium.
  const {
    enableTitleNavBar = false,
    showTitle = true,
    showLargeButton = false,
  } = getRouteParams(props).shortcut?.settings ?? {};
  const clientName = useSelector(selectClientName);
  const settings = useSelector((state) => getPelnaSettings(state, 'friend-invites')) ?? {};
  // All hooks have to run before the early return for the spinner below, as React needs them in
  // the same order on each render.
  const { inviteCode, isLoading } = useInviteCode();

  const { navigation } = props;
  const { navBarTitle } = style;
  useEffect(() => {
    // Left off, the header keeps the options it already has.
    if (!enableTitleNavBar) return;
    navigation.setOptions({
      headerTitle: text('navBarTitle'),
      headerTitleAlign: 'center',
      headerTitleStyle: navBarTitle,
      // Drawing nothing here leaves the header without a background of its own.
      headerBackground: () => null,
    });
  }, [navigation, enableTitleNavBar, navBarTitle]);

  if (isLoading) {
    return (
      <Screen styleName="center">
        <Spinner />
      </Screen>
    );
  }
  const { app_invite_image_url: image, inviter_accept_points: inviterAcceptPoints = 0 } = settings;
  const { parentStyle, buttonStyle, textStyle } = style.button ?? {};
  return (
    <Screen>
      <ScrollView contentContainerStyle={style.container}>
        {image ? <Image source={{ uri: image }} style={style.image} /> : null}
        <View style={style.textWrapper}>
          {showTitle ? (
            <Text styleName="bold" style={style.title}>
              {text('title')}
            </Text>
          ) : null}
          <Text style={style.text}>{text('text', { inviterAcceptPoints })}</Text>
        </View>
        <PelnaButton
          styleName={`general ${showLargeButton ? 'lg' : 'md'}-pelna-button`}
          viewStyle={parentStyle}
          buttonStyle={buttonStyle}
          disabled={!inviteCode}
          onPress={() =>
            shareInviteCode({
              inviteUrl: settings.invite_url,
              inviteCode,
              inviteeAcceptPoints: settings.invitee_accept_points ?? 0,
              clientName,
            })
          }
        >
          <Text style={textStyle}>{text('buttonText')}</Text>
        </PelnaButton>
      </ScrollView>
    </Screen>
  );
}

/** Invites friends to the club. */
export const FriendInviteScreen = loginRequired(
  connectStyle(ext('FriendInviteScreen'))(FriendInviteScreenView),
);
