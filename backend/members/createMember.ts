/*
 * Turns the short description of a person into a complete member. Defaults come first and the
 * person's own fields are laid over them, for the member as well as for the nested user. The
 * balance is never taken from the person directly but summed from the history, so the two agree
 * from the start; later bookings have to change both.
 */
import { day } from '~/backend/data/dates';
import { statuses } from '~/backend/data/statuses';
import { type Activity, createActivity } from '~/backend/members/Activity';
import type { Member } from '~/backend/members/Member';
import type { Address, User } from '~/backend/members/records';

/**
 * Only a default: a person's own password replaces it, as the empty one from `signUp` does.
 */
const PASSWORD = 'Kipferl2024';

/** A member as the demo data names it: only what differs from a new account. */
export interface Person extends Partial<Omit<Member, 'key' | 'user' | 'relationship'>> {
  /**
   * Also becomes the user's id and, unless an email is given, the first part of the address.
   */
  key: string;
  user: Partial<User>;
  /** One purchase brought them, when there is no other history. */
  points?: number;
  /**
   * Each must be a key of `statuses`, since it is looked up there without a check.
   */
  statusIds?: number[];
  inviteCode: string;
  canRedeemInviteCode?: boolean;
}

/**
 * Shared by all members without an address, so it must be replaced and not changed in place.
 * `updateUser` keeps to this by building a new object.
 */
const noAddress: Address = {
  street: '',
  street_number: '',
  city: '',
  city_code: '',
  state: '',
  country: '',
};

function firstPurchase(points: number) {
  // Ten points stand for one euro: 1240 points give "Einkauf um 124,00 €".
  const message = `Einkauf um ${(points / 10).toFixed(2).replace('.', ',')} €`;
  return createActivity({ message, activity_code: 'PURCHASE', points, date: day(-2, '09:20') });
}

/** Stamps and the points of single shops are counted apart. */
function balanceOf(activities: Activity[]) {
  // Indexed by `activity_class`, because activities hold their points without a sign. A credit of
  // 100 and a debit of 30 add up to 70.
  const signs = [1, -1, 0];
  return activities
    .filter((each) => !each.point_pool_type && !each.customer_relationship.shop)
    .reduce((sum, each) => sum + signs[each.activity_class] * each.points, 0);
}

/** A member of whom the club knows nothing but the key. */
export function createMember(person: Person): Member {
  // What is named here is not copied by `...rest`: these fields are either no part of a member or
  // are worked out below.
  const {
    key,
    user,
    points = 0,
    statusIds = [],
    inviteCode,
    canRedeemInviteCode,
    ...rest
  } = person;
  // A given history wins, even an empty one, and `points` is then ignored.
  const activities = rest.activities ?? (points > 0 ? [firstPurchase(points)] : []);
  return {
    key,
    password: PASSWORD,
    isManager: false,
    pools: {},
    shops: [],
    rewardUses: {},
    favourites: [],
    expiring: [],
    fetchedPromos: [],
    activatedPromos: [],
    usedCodes: [],
    messages: [],
    changedResources: [],
    pushToken: '',
    archivedReceipts: [],
    digitalReceipts: [],
    uploadedReceipts: [],
    submissions: [],
    votedPolls: [],
    ratedEvents: [],
    hasRatedApp: false,
    hasPosted: false,
    transfers: [],
    ...rest,
    activities,
    user: {
      id: key,
      email: `${key}@tesmar.example`,
      first_name: '',
      last_name: '',
      phone_number: '',
      gender: '',
      birthday: '',
      customer_id: '',
      locale: 'de',
      address: noAddress,
      custom_fields: [],
      notificationpreferences: { is_email_verified: true, is_phone_number_verified: false },
      date_joined: day(-200, '10:30'),
      fraud_status: '',
      is_mergeable: false,
      accepted_tos_version: 2,
      photos: [],
      userGroups: [],
      instagram_username: '',
      has_password: true,
      allow_set_password: false,
      can_edit_email: true,
      is_logged_in_with_facebook: false,
      is_logged_in_with_google: false,
      is_logged_in_with_apple_id: false,
      awarded_points: { attribute_points: {} },
      ...user,
    },
    relationship: {
      points: balanceOf(activities),
      status: statusIds.map((id) => statuses[id]),
      invite_code: inviteCode,
      can_redeem_invite_code: canRedeemInviteCode ?? false,
    },
  };
}
