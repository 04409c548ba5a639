/*
 * Puts the dashboard together: `useDashboard` supplies data, switches and actions, and each entry
 * of `switches.order` is drawn by `DashboardEntry` in that order. Until there are switches, the
 * screen shows either the loading view or the failure with its retry. The invite modals and the
 * customer card are mounted beside the scroll view, so entries only get functions that open them.
 * The wrappers at the end add the login, the handling of received invites and the style.
 */
import { useCallback, useEffect, useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { IconNode } from '~/extensions/marivo.pelnova/app/components/IconNode';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  getTestProps,
  KeyboardAwareScrollView,
  RefreshControl,
  Screen,
  type Style,
} from '~/platform/kit';
import { ext } from '../const';
import { FriendInviteModal } from '../invites/FriendInviteModal';
import {
  type ReceivedInviteProps,
  withHandleReceivedFriendInvite,
} from '../invites/withHandleReceivedFriendInvite';
import { CustomerCardOverlay, useCustomerCard } from './CustomerCardOverlay';
import { DashboardEntry } from './DashboardEntry';
import { DashboardFailure } from './DashboardFailure';
import { useDashboard } from './useDashboard';

interface Props extends ScreenProps, ReceivedInviteProps {
  style: Style;
}

const accountIcon = { defaultIcon: 'user-profile' };

function LoyaltyScreenView({ navigation, route, renderFriendInviteRedeemModal, style }: Props) {
  const dashboard = useDashboard(route);
  // Runs before the data is complete, so `dashboard.data` must be an object even while loading.
  const card = useCustomerCard(dashboard.data);
  const [showFriendInviteModal, setShowFriendInviteModal] = useState(false);
  // Keeps one identity between renders, as it is handed to every entry within `ready`.
  const openFriendInvite = useCallback(() => setShowFriendInviteModal(true), []);
  // The spinner of the pull follows this run, not the first load, which has its own screen below.
  const { isRunning: isRefreshing, run } = useSingleRun();
  const { actions, data, hasFailed, switches, retry } = dashboard;

  // The header belongs to the navigator, so its button is set in an effect and not while
  // rendering. It is set again when `actions` changes, so that a press doesn't call an outdated
  // function.
  useEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <IconNode
          iconName="user_profile"
          iconRestProps={accountIcon}
          onPress={actions.openAccountScreen}
        />
      ),
    });
  }, [navigation, actions]);

  // Hooks must stay above this return, or their number would change once the switches arrive. A
  // failure that comes when switches are already there leaves the dashboard on screen.
  if (!switches) {
    return hasFailed ? (
      <DashboardFailure onRetry={retry} refreshStyle={style.refreshControl} />
    ) : (
      <LoadingScreen />
    );
  }
  // From here on `switches` is known to be set, which is what the entries' draw functions rely on.
  // `showLoyaltyCard` is undefined when no card can be shown, and its entry then hides.
  const ready = {
    ...dashboard,
    switches,
    style,
    openFriendInvite,
    showLoyaltyCard: card.show,
  };
  return (
    <Screen>
      <FriendInviteModal
        visible={showFriendInviteModal}
        onFinishPressed={() => setShowFriendInviteModal(false)}
      />
      {renderFriendInviteRedeemModal()}
      <KeyboardAwareScrollView
        {...getTestProps('loyalty.scrollView')}
        refreshControl={
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={() => run(actions.refreshLoyaltyContent)}
            style={style.refreshControl}
          />
        }
      >
        {switches.order.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order never changes, and a name may come twice
          <DashboardEntry key={index} entry={entry} dashboard={ready} />
        ))}
      </KeyboardAwareScrollView>
      <CustomerCardOverlay card={card} user={data.user} route={route} />
    </Screen>
  );
}

/** The member's points, the ways to collect more, and what they buy. */
export const LoyaltyScreen = loginRequired(
  withHandleReceivedFriendInvite(connectStyle(ext('LoyaltyScreen'))(LoyaltyScreenView)),
);
