import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { getPelnaSettings, isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { isBusy, isValid } from '~/platform/resource-store';
import { getCustomerRelationship, getReceivedInviteCode } from '../state/selectors';
import { FriendInviteRedeemModal } from './FriendInviteRedeemModal';

export interface ReceivedInviteProps {
  customerRelationship: CustomerRelationship;
  /** The modal that redeems a received code, for the screen to place. */
  renderFriendInviteRedeemModal: () => ReactElement;
  showFriendInviteRedeemModal: boolean;
}

/** A member is asked once in a run, on the first screen that can. */
let hasDecided = false;

/** Offers to redeem the invite code that a link has brought. */
export function withHandleReceivedFriendInvite<Props extends object>(
  Screen: ComponentType<Props & ReceivedInviteProps>,
) {
  function WithReceivedInvite(props: Props) {
    const customerRelationship = useSelector(getCustomerRelationship);
    const inviteCode = useSelector(getReceivedInviteCode);
    const isLoggedIn = useSelector(isAuthenticated);
    const hasInvites = useSelector((state) => Boolean(getPelnaSettings(state, 'friend-invites')));
    const [isVisible, setIsVisible] = useState(false);

    const isReady = isValid(customerRelationship) && !isBusy(customerRelationship);
    const canDecide = isLoggedIn && isReady && hasInvites && inviteCode !== '';
    useEffect(() => {
      if (!canDecide || hasDecided) return;
      hasDecided = true;
      if (customerRelationship.can_redeem_invite_code) setIsVisible(true);
    });

    return (
      <Screen
        {...props}
        customerRelationship={customerRelationship}
        showFriendInviteRedeemModal={isVisible}
        renderFriendInviteRedeemModal={() => (
          <FriendInviteRedeemModal
            inviteCode={inviteCode}
            visible={isVisible}
            onFinishPressed={() => setIsVisible(false)}
          />
        )}
      />
    );
  }
  return Object.assign(WithReceivedInvite, {
    displayName: `withHandleReceivedFriendInvite(${Screen.displayName || Screen.name})`,
    WrappedComponent: Screen,
  });
}
