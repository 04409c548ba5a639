import { type ComponentType, type ReactElement, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings, isAdmitted } from '~/extensions/marivo.auth/app/state/selectors';
import { AboveScreens } from '~/extensions/marivo.pelnova/app/components/AboveScreens';
import { isBusy, isValid } from '~/platform/resource-store';
import { getCustomerRelationship, getReceivedInviteCode } from '../state/selectors';
import { FriendInviteRedeemModal } from './FriendInviteRedeemModal';

export interface ReceivedInviteProps {
  /** The modal that redeems a received code, for the screen to place. */
  renderFriendInviteRedeemModal: () => ReactElement;
  showFriendInviteRedeemModal: boolean;
}

/** A member is asked once in a run, on the first screen that can. */
let hasDecided = false;

/** Whether the member may redeem the received code; nothing while that isn't known. */
function canRedeem(state: unknown): boolean | undefined {
  const relationship = getCustomerRelationship(state);
  // Sign-up and completion take a code, too: the account tells only afterwards.
  const isKnown = isValid(relationship) && !isBusy(relationship) && isAdmitted(state);
  const hasInvites = Boolean(getPelnaSettings(state, 'friend-invites'));
  if (!isKnown || !hasInvites || getReceivedInviteCode(state) === '') return undefined;
  return relationship.can_redeem_invite_code === true;
}

/** Offers to redeem the invite code that a link has brought. */
export function withHandleReceivedFriendInvite<Props extends object>(
  Screen: ComponentType<Props & ReceivedInviteProps>,
) {
  function WithReceivedInvite(props: Props) {
    const inviteCode = useSelector(getReceivedInviteCode);
    const isOffered = useSelector(canRedeem);
    const [isVisible, setIsVisible] = useState(false);

    useEffect(() => {
      if (isOffered === undefined || hasDecided) return;
      hasDecided = true;
      setIsVisible(isOffered);
    }, [isOffered]);

    return (
      <Screen
        {...props}
        showFriendInviteRedeemModal={isVisible}
        renderFriendInviteRedeemModal={() => (
          // The link may come while the member is elsewhere.
          <AboveScreens>
            <FriendInviteRedeemModal
              inviteCode={inviteCode}
              visible={isVisible}
              onFinishPressed={() => setIsVisible(false)}
            />
          </AboveScreens>
        )}
      />
    );
  }
  return Object.assign(WithReceivedInvite, {
    displayName: `withHandleReceivedFriendInvite(${Screen.displayName || Screen.name})`,
    WrappedComponent: Screen,
  });
}
