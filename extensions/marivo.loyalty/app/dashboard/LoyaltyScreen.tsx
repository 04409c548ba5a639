import { useEffect, useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { IconNode } from '~/extensions/marivo.pelnova/app/components/IconNode';
import { getTestProps } from '~/extensions/marivo.pelnova/app/services/getTestProps';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  KeyboardAwareScrollView,
  RefreshControl,
  Screen,
  type Style,
  View,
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
  const card = useCustomerCard(dashboard.data);
  const [showFriendInviteModal, setShowFriendInviteModal] = useState(false);
  const { actions, data, isReady, isReloading, hasFailed, switches, retry } = dashboard;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header takes the button once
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
  }, [navigation, switches]);

  if (hasFailed) return <DashboardFailure onRetry={retry} refreshStyle={style.refreshControl} />;
  if (!isReady || !switches) return <LoadingScreen />;
  const ready = {
    ...dashboard,
    switches,
    style,
    openFriendInvite: () => setShowFriendInviteModal(true),
    showLoyaltyCard: card.show,
  };
  return (
    <Screen>
      <FriendInviteModal
        customerRelationship={data.customerRelationship}
        visible={showFriendInviteModal}
        onFinishPressed={() => setShowFriendInviteModal(false)}
      />
      {renderFriendInviteRedeemModal()}
      <KeyboardAwareScrollView
        {...getTestProps('loyalty.scrollView')}
        refreshControl={
          <RefreshControl
            refreshing={false}
            onRefresh={actions.refreshLoyaltyContent}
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
      {isReloading ? (
        // Above the content, which keeps its place and all that was typed.
        <View styleName="fill-parent">
          <LoadingScreen />
        </View>
      ) : null}
    </Screen>
  );
}

/** The member's points, the ways to collect more, and what they buy. */
export const LoyaltyScreen = loginRequired(
  withHandleReceivedFriendInvite(connectStyle(ext('LoyaltyScreen'))(LoyaltyScreenView)),
);
