/*
 * Checks an invite code and books points for the newcomer and the inviter, with amounts taken from
 * the friend-invites extension. The right to redeem is a flag on the member's relationship, which
 * a refusal leaves as it is and a success takes away.
 */
import { book } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';
import type { World } from '~/backend/world';

/** Codes that promise the points for later. */
const PENDING: Record<string, string> = {
  EMAIL1: 'INVITE_NEEDS_EMAIL_VERIFICATION',
  KAUF11: 'INVITE_NEEDS_PURCHASE_VERIFICATION',
};

/** Rewards both members, the one who invited and the one who came. */
export function redeemInviteCode(world: World, member: Member, typedCode: unknown) {
  const refuse = (reason: string) => ({ success: false, code: reason });
  const code = String(typedCode ?? '').toUpperCase();
  if (!code) return refuse('MISSING_INVITE_CODE_PARAM');
  if (!member.relationship.can_redeem_invite_code) return refuse('CANNOT_REDEEM_INVITE_CODE');

  const settings = world.settings.extensions['friend-invites'] ?? {};
  const points = Number(settings.invitee_accept_points ?? 0);
  // Pending codes use up the right to redeem and name the points, but book nothing for either
  // side.
  if (Object.hasOwn(PENDING, code)) {
    member.relationship.can_redeem_invite_code = false;
    return { success: true, points, code: PENDING[code] };
  }
  const inviter = world.members.find(({ relationship }) => relationship.invite_code === code);
  // A member's own code counts as invalid, otherwise one account would get both bookings.
  if (!inviter || inviter === member) return refuse('INVITE_CODE_INVALID');

  const booking = { message: 'Einladung angenommen', activity_code: 'INVITE' };
  book(member, { ...booking, points });
  book(inviter, { ...booking, points: Number(settings.inviter_accept_points ?? 0) });
  member.relationship.can_redeem_invite_code = false;
  return { success: true, points };
}
