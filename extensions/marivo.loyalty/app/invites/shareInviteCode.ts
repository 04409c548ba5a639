/*
 * Builds the invitation text with its link and passes it to the share sheet. A missing invite URL
 * ends in an alert before anything is opened, and a failure while sharing is shown with its own
 * message.
 */
import { parseTemplate } from '~/extensions/marivo.pelnova/app/services/format/text';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { share } from '~/platform/device/share';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { wasSharingCancelled } from '../shared/wasSharingCancelled';
import { getInviteLink } from './getInviteLink';

interface Invite {
  inviteUrl?: string;
  inviteCode: string;
  /** What the friend gets for accepting. */
  inviteeAcceptPoints: number;
  clientName: string;
}

const showError = (message: string) =>
  Alert.alert(I18n.t(ext('friendInviteScreen.errorTitle')), message);

/** Opens the share sheet with an invitation. */
export async function shareInviteCode(invite: Invite) {
  const { inviteUrl, inviteCode, inviteeAcceptPoints: count, clientName } = invite;
  if (!inviteUrl) {
    showError(I18n.t(ext('friendInviteScreen.invalidInviteUrl')));
    return;
  }
  const text = parseTemplate(I18n.t(ext('friendInviteShareMessage'), { count, inviteCode }));
  try {
    await share({
      subject: I18n.t(ext('friendInviteShareSubject'), { clientName }),
      title: '',
      message: `${text}\n${getInviteLink(inviteUrl, inviteCode)}`,
    });
  } catch (error) {
    // Closing the sheet without sharing also arrives as an error, but is the member's choice and
    // stays silent.
    if (!wasSharingCancelled(error)) showError((error as Error | undefined)?.message ?? '');
  }
}
