/*
 * Shows the member's own invite code in a modal, as text to copy, as a QR code and through the
 * system's share sheet. The code comes from the store, while the link, the points and the choice
 * to hide the QR code come from the friend-invites settings. The host owns the visibility, so
 * closing and sharing both go through its callback.
 */
import { useSelector } from 'react-redux';
import { getPelnaSettings, selectClientName } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, QrCode, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { CopyButton } from '../shared/CopyButton';
import { getInviteCode } from '../state/selectors';
import { getInviteLink } from './getInviteLink';
import { InviteModal } from './InviteModal';
import { shareInviteCode } from './shareInviteCode';

interface Props {
  visible: boolean;
  /** Asks the host to hide the modal. */
  onFinishPressed: () => void;
  style: Style;
}

/** The system can't open the share sheet while the modal is still closing. */
const CLOSING_SECONDS = 0.2;
const QR_CODE_SIZE = 110;

const codeField = { paddingVertical: 12, gap: 10 };

function FriendInviteModalView({ visible, onFinishPressed, style }: Props) {
  const clientName = useSelector(selectClientName);
  // The fallback stands outside the selector, because a selector that returns a new object on each
  // call would make useSelector render again after every store change.
  const settings = useSelector((state) => getPelnaSettings(state, 'friend-invites')) ?? {};
  const { invite_url: inviteUrl, hide_qr_code: hidesQrCode = false } = settings;
  const inviteCode = useSelector(getInviteCode);

  // The order matters: the host is asked to hide the modal, the closing time passes, and only then
  // does the share sheet open. The code and settings are those of the render in which the button
  // was pressed, so hiding the modal doesn't change what is sent.
  const shareInvite = async () => {
    onFinishPressed();
    await delay(CLOSING_SECONDS);
    const { invitee_accept_points: inviteeAcceptPoints = 0 } = settings;
    await shareInviteCode({ inviteUrl, inviteCode, inviteeAcceptPoints, clientName });
  };

  // The QR code needs both the link and the code, and is left out if either is missing or the
  // settings hide it. The share button depends on the code alone.
  return (
    <InviteModal
      visible={visible}
      onClose={onFinishPressed}
      title={I18n.t(ext('friendInviteModalTitle'))}
      picture={
        !hidesQrCode && inviteUrl && inviteCode ? (
          <View style={[style.qrCodeBox?.wrapper, style.qrCodeBox?.imageWrapper]}>
            <QrCode value={getInviteLink(inviteUrl, inviteCode)} size={QR_CODE_SIZE} />
          </View>
        ) : null
      }
      text={I18n.t(ext('friendInviteModalDescription'), {
        inviterAcceptPoints: settings.inviter_accept_points ?? 0,
      })}
      style={style}
    >
      <View styleName="horizontal center" style={codeField}>
        <Text selectable style={style.inviteCode}>{`Code: ${inviteCode}`}</Text>
        <CopyButton
          text={inviteCode}
          color={style.actionButton?.backgroundColor}
          testID="invite.copy"
        />
      </View>
      <PelnaButton
        fullWidth
        disabled={!inviteCode}
        onPress={shareInvite}
        buttonStyle={style.actionButton}
      >
        <Text style={style.actionButtonText}>{I18n.t(ext('friendInviteModalButtonText'))}</Text>
      </PelnaButton>
    </InviteModal>
  );
}

/** The member's invite code, to show, copy and send. */
export const FriendInviteModal = connectStyle(ext('FriendInviteModal'))(FriendInviteModalView);
