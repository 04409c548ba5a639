/*
 * Lets a member redeem a friend's invite code, typed in or already received through a link. Both
 * ways run through the same redeem function, which dispatches the action and passes it the host's
 * callback for hiding the modal. The visibility belongs to the host, while the text in the field
 * is kept here and reset from the inviteCode prop.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, Divider, type Style, Text, TextInput, useOnOpen } from '~/platform/kit';
import { ext } from '../const';
import { account } from '../shared/account';
import { getInviteCodeRedeemed, getReceivedInviteCode } from '../state/selectors';
import { InviteModal } from './InviteModal';
import { redeemInviteCode } from './redeemInviteCode';

interface Props {
  visible: boolean;
  /** Asks the host to hide the modal. */
  onFinishPressed: () => void;
  inviteCode?: string;
  style: Style;
}

function FriendInviteRedeemModalView({ visible, onFinishPressed, inviteCode = '', style }: Props) {
  const dispatch = useAppDispatch();
  const received = useSelector(getReceivedInviteCode);
  const isRedeemed = useSelector(getInviteCodeRedeemed);
  const settings = useSelector((state) => getPelnaSettings(state, 'friend-invites'));
  // Settings may be missing altogether, and then the texts speak of 0 points and the action gets a
  // timeout of 1.
  const { invitee_accept_points: count = 0, redeem_timeout: redeemTimeout = 1 } = settings ?? {};
  const [code, setCode] = useState(received);
  const { isRunning, run } = useSingleRun();

  // Both the automatic start and the button come through here, so they share one run, and
  // isRunning shows the button as loading for either. The dispatch result is returned, so that run
  // gets to see it.
  const redeem = (entered: string) =>
    run(() => dispatch(redeemInviteCode(entered, redeemTimeout, onFinishPressed)));

  // Passes the account only while the modal is visible.
  useOrderList(visible ? account : undefined);
  // Opened by a link, it redeems by itself.
  useOnOpen(() => {
    // The host's code goes before the one in the store. It defaults to an empty string, which is
    // why || is used: ?? would stop at the empty string and ignore the received code.
    const known = inviteCode || received;
    // Nothing starts while the modal is hidden, when no code is known, or when the store says that
    // one has been redeemed already.
    if (visible && !isRedeemed && known) redeem(known);
  });

  // The host decides what the field holds when the modal opens.
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening counts as well
  useEffect(() => setCode(inviteCode), [inviteCode, visible]);

  // The typed code is trimmed only when the button is pressed, so a pasted code with a space at
  // its end is sent without it while the field keeps what was entered.
  return (
    <InviteModal
      visible={visible}
      onClose={onFinishPressed}
      title={I18n.t(ext('friendInviteRedeemModalTitle'), { count })}
      text={I18n.t(ext('friendInviteRedeemModalDescription'), { count })}
      style={style}
    >
      <Divider styleName="line md-gutter-top" style={[style.divider, WIDE]} />
      <TextInput
        value={code}
        onChangeText={setCode}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        placeholder={I18n.t(ext('friendInviteRedeemPlacholderText'))}
        placeholderTextColor={style.placeholderText?.color}
        style={[style.textInputStyle, style.inviteCode, WIDE]}
        testID="invite.code"
      />
      <Divider styleName="line md-gutter-bottom" style={[style.divider, WIDE]} />
      <PelnaButton
        fullWidth
        iconName="redeem_invite_code"
        loading={isRunning}
        onPress={() => redeem(code.trim())}
        buttonStyle={style.actionButton}
        testID="invite.redeem"
      >
        <Text style={style.actionButtonText}>
          {I18n.t(ext('friendInviteRedeemModalButtonText'), { count })}
        </Text>
      </PelnaButton>
    </InviteModal>
  );
}

/**
 * Can stand below the component that uses it, because it is read only on rendering, when the whole
 * module has been evaluated.
 */
const WIDE = { alignSelf: 'stretch' };

/** Redeems the invite code that a friend has sent. */
export const FriendInviteRedeemModal = connectStyle(ext('FriendInviteRedeemModal'))(
  FriendInviteRedeemModalView,
);
