/*
 * Checks the fields of a sign-up, creates an empty member and fills it through `updateUser`, as a
 * profile change would. The member joins the world last, so a refusal on the way leaves the list
 * as it was.
 */
import { Refusal } from '~/backend/http/refusal';
import { createMember } from '~/backend/members/createMember';
import type { Member } from '~/backend/members/Member';
import { filledAttributes, updateUser } from '~/backend/members/updateUser';
import type { World } from '~/backend/world';

/** A new member from the sign-up form, or from whatever a login without an account knows. */
export function signUp(world: World, fields: Record<string, unknown>): Member {
  const email = String(fields.email ?? '');
  if (email && world.memberByEmail(email)) throw new Refusal(400, 'USER_ALREADY_EXISTS');
  if (email && !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new Refusal(400, 'INVALID_EMAIL');
  // A missing password passes, and the member stays without one.
  if (fields.password && String(fields.password).length < 8) {
    throw new Refusal(400, 'INVALID_PASSWORD');
  }
  // With four members the next is "neu5" with the invite code "NEU5AA". The numbers stay unique as
  // long as nobody leaves the list.
  const number = world.members.length + 1;
  const member = createMember({
    key: `neu${number}`,
    password: '',
    inviteCode: `NEU${number}`.padEnd(6, 'A'),
    canRedeemInviteCode: true,
    user: {
      email: '',
      customer_id: String(900600 + number),
      has_password: false,
      allow_set_password: true,
      accepted_tos_version: world.currentTosVersion,
      date_joined: new Date().toISOString(),
    },
  });
  // A missing email goes in as an empty text, which equals the member's own, so `updateUser`
  // doesn't try to check it.
  updateUser(world, member, { ...fields, email });
  // Needed for members without an email, for whom the default of `createMember` would stay true.
  member.user.notificationpreferences.is_email_verified = false;
  // Only what a member adds later brings points.
  member.user.awarded_points.attribute_points = filledAttributes(member.user);
  world.members.push(member);
  return member;
}
