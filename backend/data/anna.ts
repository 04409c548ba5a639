import { day } from '~/backend/data/dates';
import { createSubmissions } from '~/backend/data/forms';
import { createHistory, purchases } from '~/backend/data/history';
import { createMessages } from '~/backend/data/messages';
import type { Person } from '~/backend/members/createMember';
import { createTransfer } from '~/backend/members/transfers';
import type { PromoRecord } from '~/backend/rewards/promoRecords';

/** A code from some days ago that ends in some days. */
const promo = (rewardId: string, created: number, end: number): PromoRecord => ({
  id: `code-${rewardId}`,
  rewardId,
  created: day(created, '20:15'),
  code: `BROT-${rewardId}-A7`,
  variations: [],
  expiration_date: day(end, '23:59'),
});

/** The member of the demo: every list has something to show. */
export const createAnna = (): Person => ({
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
    '1001': { redeem_count: 1, time_range_redeem_count: 1 },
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
    gender: 'female',
    birthday: '14.03.1988',
    address: {
      street: 'Mühlgasse',
      street_number: '12',
      city_code: '8020',
      city: 'Graz',
      state: 'Steiermark',
      country: 'AT',
    },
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
});
