import { day } from '~/backend/data/dates';
import { createSubmissions } from '~/backend/data/forms';
import { createHistory, purchases } from '~/backend/data/history';
import { createMessages } from '~/backend/data/messages';
import { statuses } from '~/backend/data/statuses';
import { type Activity, createActivity } from '~/backend/members/Activity';
import type { Member } from '~/backend/members/Member';
import type { Address, User } from '~/backend/members/records';
import { createTransfer } from '~/backend/members/transfers';
import type { PromoRecord } from '~/backend/rewards/promoRecords';

const PASSWORD = 'Kipferl2024';

interface Person extends Partial<Omit<Member, 'key' | 'user' | 'relationship'>> {
  key: string;
  user: Partial<User>;
  /** One purchase brought them, when there is no other history. */
  points?: number;
  statusIds?: number[];
  inviteCode: string;
  canRedeemInviteCode?: boolean;
}

export const noAddress: Address = {
  street: '',
  street_number: '',
  city: '',
  city_code: '',
  state: '',
  country: '',
};

function firstPurchase(points: number) {
  const message = `Einkauf um ${(points / 10).toFixed(2).replace('.', ',')} €`;
  return createActivity({ message, activity_code: 'PURCHASE', points, date: day(-2, '09:20') });
}

/** Stamps and the points of single shops are counted apart. */
function balanceOf(activities: Activity[]) {
  const signs = [1, -1, 0];
  return activities
    .filter((each) => !each.point_pool_type && !each.customer_relationship.shop)
    .reduce((sum, each) => sum + signs[each.activity_class] * each.points, 0);
}

/** A member of whom the club knows nothing but the key. */
export function createMember(person: Person): Member {
  const {
    key,
    user,
    points = 0,
    statusIds = [],
    inviteCode,
    canRedeemInviteCode,
    ...rest
  } = person;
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

/** What the app asks for after a login, so that only the members made for it are asked. */
const complete = (
  gender: User['gender'],
  birthday: string,
  street: string,
  number: string,
  code: string,
  city: string,
  state: string,
): Partial<User> => ({
  gender,
  birthday,
  address: { street, street_number: number, city_code: code, city, state, country: 'AT' },
  custom_fields: [{ key: 'lieblingsbrot', value: 'roggen' }],
});

/** A code from some days ago that ends in some days. */
const promo = (rewardId: string, created: number, end: number): PromoRecord => ({
  id: `code-${rewardId}`,
  rewardId,
  created: day(created, '20:15'),
  code: `BROT-${rewardId}-A7`,
  variations: [],
  expiration_date: day(end, '23:59'),
});

const unverified = { is_email_verified: false, is_phone_number_verified: false };

export const createMembers = (): Member[] =>
  [
    {
      key: 'anna',
      statusIds: [3, 5],
      inviteCode: 'ANNA12',
      activities: createHistory(),
      pools: { '20': 7, '21': 18, '22': 2 },
      shops: [
        {
          id: '201',
          shop: { value: 201, title: 'Filiale Hauptplatz', logo: '{F}/shops/201-logo.png' },
          points: 134,
          checkin_count: 23,
        },
        {
          id: '202',
          shop: { value: 202, title: 'Filiale Lendmarkt', logo: '{F}/shops/202-logo.png' },
          points: 61,
          checkin_count: 9,
        },
      ],
      rewardUses: {
        '1001': { redeem_count: 14, time_range_redeem_count: 1 },
        '1003': { redeem_count: 1, time_range_redeem_count: 1 },
        '1015': { redeem_count: 1 },
        '1031': { is_activated: true },
        '1032': { is_activated: true },
        '2002': { is_participating: true },
        '2003': { is_participating: true, cr_rank: 4 },
      },
      favourites: [{ id: 'ziel-1013', reward: '1013' }],
      expiring: [
        { uuid: 'expiring-1', daysLeft: 15, points: 60 },
        { uuid: 'expiring-2', daysLeft: 22, points: 35 },
      ],
      fetchedPromos: [promo('1003', -10, 20)],
      messages: createMessages(),
      submissions: createSubmissions(),
      archivedReceipts: [2, 19, 64].map((daysAgo, index) => ({
        id: `archiv-${index + 1}`,
        image: `{F}/receipts/archiv-${index + 1}.png`,
        created: day(-daysAgo, '18:20'),
      })),
      digitalReceipts: purchases.map(({ id, daysAgo, time, total }) => ({
        id,
        image: `{F}/receipts/${id}.png`,
        total,
        created: day(-daysAgo, time),
      })),
      transfers: [
        createTransfer({
          id: 't-anna-3',
          points: 20,
          created: day(-6, '12:04'),
          expiration_timestamp: day(1, '23:59'),
        }),
        createTransfer({
          id: 't-anna-2',
          points: 30,
          status: 'REDEEMED',
          created: day(-21, '18:22'),
          expiration_timestamp: day(-14, '23:59'),
          invalidation_date: day(-20, '07:50'),
        }),
        createTransfer({
          id: 't-anna-1',
          points: 15,
          status: 'EXPIRED',
          created: day(-70, '10:30'),
          expiration_timestamp: day(-63, '23:59'),
        }),
      ],
      activatedPromos: [promo('1031', -12, 18), promo('1032', -48, -18)],
      user: {
        ...complete('female', '14.03.1988', 'Mühlgasse', '12', '8020', 'Graz', 'Steiermark'),
        first_name: 'Anna',
        last_name: 'Berger',
        phone_number: '+43 316 000012',
        customer_id: '900100',
        date_joined: '2023-05-02T09:12:00+02:00',
        custom_fields: [
          { key: 'newsletter', value: true },
          { key: 'lieblingsbrot', value: 'nuss' },
          {
            key: 'stammfiliale',
            value: {
              name: 'Filiale Hauptplatz',
              id: '201',
              logo: '{F}/shops/201-logo.png',
              value: '201',
            },
          },
          { key: 'namenstag', value: '2026-07-26' },
          { key: 'haushalt', value: '3' },
          { key: 'spitzname', value: 'Anni' },
        ],
        photos: [{ id: 1, order: 1, photo_url: '{F}/members/anna.jpg' }],
        awarded_points: { attribute_points: { birthday: true, address: true } },
      },
    },
    {
      key: 'bernd',
      points: 180,
      inviteCode: 'BERND2',
      user: {
        first_name: 'Bernd',
        last_name: 'Hofer',
        phone_number: '+43 1 0000021',
        customer_id: '900110',
      },
    },
    {
      key: 'clara',
      points: 20,
      inviteCode: 'CLARA3',
      canRedeemInviteCode: true,
      user: {
        ...complete('female', '02.11.1995', 'Lerchenweg', '3', '4020', 'Linz', 'Oberösterreich'),
        first_name: 'Clara',
        last_name: 'Moser',
        customer_id: '900120',
        date_joined: day(-3, '16:05'),
        notificationpreferences: unverified,
      },
    },
    {
      key: 'clemens',
      points: 45,
      inviteCode: 'CLEM44',
      user: {
        ...complete('male', '19.06.1979', 'Bachzeile', '27', '5020', 'Salzburg', 'Salzburg'),
        first_name: 'Clemens',
        last_name: 'Auer',
        customer_id: '900130',
        date_joined: day(-20, '08:40'),
        notificationpreferences: unverified,
      },
    },
    {
      key: 'doris',
      points: 320,
      statusIds: [3],
      inviteCode: 'DORIS5',
      user: {
        ...complete('female', '30.01.1966', 'Gartensteig', '8', '1180', 'Wien', 'Wien'),
        first_name: 'Doris',
        last_name: 'Steiner',
        customer_id: '900140',
        accepted_tos_version: 1,
        locale: 'en',
      },
    },
    ...(
      [
        ['frida', 'Frida', 'female', 'confirmed', 'FRIDA6', '900150'],
        ['fritz', 'Fritz', 'male', 'deleted_registered', 'FRITZ7', '900160'],
        ['franz', 'Franz', 'male', 'multiple_devices_used', 'FRANZ8', '900170'],
      ] as const
    ).map(([key, firstName, gender, fraudStatus, inviteCode, customerId]) => ({
      key,
      inviteCode,
      user: {
        ...complete(gender, '05.05.1990', 'Feldrain', '1', '8010', 'Graz', 'Steiermark'),
        first_name: firstName,
        last_name: 'Egger',
        customer_id: customerId,
        fraud_status: fraudStatus,
      },
    })),
    {
      key: 'greta',
      points: 75,
      inviteCode: 'GRETA9',
      user: {
        ...complete('female', '21.09.1983', 'Lindenhof', '5', '8045', 'Graz', 'Steiermark'),
        first_name: 'Greta',
        last_name: 'Winkler',
        is_mergeable: true,
      },
    },
    {
      key: 'hans',
      points: 560,
      statusIds: [9],
      inviteCode: 'HANS11',
      isManager: true,
      user: {
        ...complete('male', '11.12.1971', 'Kornweg', '14', '8010', 'Graz', 'Steiermark'),
        first_name: 'Hans',
        last_name: 'Pichler',
        phone_number: '+43 316 000034',
        customer_id: '900180',
      },
    },
    {
      key: 'otto',
      points: 95,
      inviteCode: 'OTTO12',
      user: {
        ...complete('male', '08.08.1958', 'Sonnleiten', '2', '8700', 'Leoben', 'Steiermark'),
        first_name: 'Otto',
        last_name: 'Reiter',
        customer_id: '900190',
      },
    },
    {
      key: 'gina',
      points: 130,
      inviteCode: 'GINA13',
      password: '',
      user: {
        ...complete(
          'female',
          '17.04.2001',
          'Uferpromenade',
          '31',
          '4020',
          'Linz',
          'Oberösterreich',
        ),
        first_name: 'Gina',
        last_name: 'Lang',
        customer_id: '900200',
        has_password: false,
        allow_set_password: true,
        is_logged_in_with_google: true,
      },
    },
    {
      key: 'karl',
      points: 210,
      inviteCode: 'KARL14',
      password: '',
      user: {
        ...complete('male', '01.02.1990', 'Hangweg', '6', '8280', 'Fürstenfeld', 'Steiermark'),
        email: '',
        first_name: 'Karl',
        last_name: 'Baumann',
        customer_id: '900500',
        has_password: false,
        allow_set_password: true,
      },
    },
    {
      key: 'nora',
      inviteCode: 'NORA15',
      canRedeemInviteCode: true,
      user: {
        ...complete('female', '23.10.1999', 'Blütenweg', '9', '1070', 'Wien', 'Wien'),
        first_name: 'Nora',
        last_name: 'Fuchs',
        customer_id: '900210',
        date_joined: day(0, '00:00'),
        photos: [{ id: 1, order: 1, photo_url: '{B}/static/img/profile.png' }],
      },
    },
    {
      key: 'petra',
      points: 300,
      statusIds: [3],
      inviteCode: 'PETRA1',
      transfers: [createTransfer({ id: 't-petra-1', points: 25, created: day(-60, '14:14') })],
      user: {
        ...complete('female', '06.07.1974', 'Alte Zeile', '40', '8010', 'Graz', 'Steiermark'),
        first_name: 'Petra',
        last_name: 'Kern',
        phone_number: '+43 316 000056',
        customer_id: '900220',
      },
    },
  ].map(createMember);
