/*
 * Creates the club's members, whose accounts differ in points, status, login and fraud state.
 * createMembers starts with the draft from createAnna, adds partial drafts for the others and
 * sends the whole list through createMember, so a draft states only what is particular to that
 * member. The helper complete supplies profile answers and is spread in before the member's own
 * fields. Dates come from day and are therefore counted from the moment of the call. Some values
 * have a counterpart elsewhere: 'lieblingsbrot' and 'roggen' must exist in customFields.ts, and
 * the transfer id is quoted in messages.ts.
 */
import { createAnna } from '~/backend/data/anna';
import { day } from '~/backend/data/dates';
import { createMember } from '~/backend/members/createMember';
import type { Member } from '~/backend/members/Member';
import type { User } from '~/backend/members/records';
import { createTransfer } from '~/backend/members/transfers';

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

/**
 * Two drafts refer to this same object, and it is created once for the module and not once per
 * call. Treat it as read-only: a change made to it in place would carry over to the other member
 * and to later calls of createMembers. A member who needs different values should get a new
 * object.
 */
const unverified = { is_email_verified: false, is_phone_number_verified: false };

/**
 * The second draft does without complete, so its gender, birthday, address and favourite bread
 * stay open. Three members come from short rows, because they differ only in key, name, gender,
 * fraud status, invite code and customer id. There, "as const" keeps 'female' and 'male' as
 * literal types; as plain strings they wouldn't fit the gender parameter of complete. Drafts
 * without points or statusIds leave these to createMember. The transfer 't-petra-1' belongs to the
 * last message in messages.ts: both use day(-60, '14:14'), so the id and the time have to be
 * changed in both files.
 */
export const createMembers = (): Member[] =>
  [
    createAnna(),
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
