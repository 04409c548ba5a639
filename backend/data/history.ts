/*
 * Puts together the activity history from two sources: receipts and other bookings such as
 * rewards, coupons and transfers. Both are kept as a number of days ago plus a time, so the
 * history moves along with the calendar. createHistory turns receipts into bookings, merges and
 * sorts the two lists, and only then works out real dates and calls createActivity. The receipts
 * are exported as well, with ids that come from their position in the list.
 */
import { day } from '~/backend/data/dates';
import { type Activity, type Booking, createActivity } from '~/backend/members/Activity';

/**
 * Receipts and bookings refer to this one object, so a changed title shows up in all of them. The
 * value matches the key '201' in forms.ts, but as a number.
 */
const hauptplatz = { title: 'Filiale Hauptplatz', value: 201 };
const lendmarkt = { title: 'Filiale Lendmarkt', value: 202 };

/** Anna's receipts: days ago, time, shop, euros. Each euro brings 10 points. */
export const purchases = (
  [
    [1, '07:42', hauptplatz, 12.4],
    [4, '16:18', lendmarkt, 8.9],
    [9, '08:05', hauptplatz, 21.5],
    [15, '07:31', hauptplatz, 6.2],
    [23, '10:47', lendmarkt, 15.8],
    [38, '17:02', hauptplatz, 9.6],
    [61, '08:20', hauptplatz, 18.3],
    [95, '09:11', lendmarkt, 24.7],
    [140, '07:55', hauptplatz, 7.4],
    [212, '11:26', hauptplatz, 13.9],
    [343, '08:33', lendmarkt, 11.6],
    [350, '16:40', hauptplatz, 19.7],
  ] as const
).map(([daysAgo, time, shop, total], index) => ({
  id: `bon-${index + 1}`,
  daysAgo,
  time,
  shop,
  total,
}));

/**
 * A booking before it has a date. daysAgo and time exist only for sorting and for computing the
 * date, and are removed before createActivity.
 */
interface Dated extends Booking {
  /**
   * Counts backwards as a positive number: 4 means four days ago. The sign is turned around when
   * day is called.
   */
  daysAgo: number;
  /**
   * Must be HH:mm with a leading zero, because the sort compares it as text: '9:11' would count as
   * later than '16:25'.
   */
  time: string;
}

/**
 * The order here doesn't matter, since createHistory sorts the merged list. Points carry their
 * sign: rewards and sent points are negative, and a profile change can bring 0.
 */
const otherBookings: Dated[] = [
  {
    daysAgo: 2,
    time: '08:12',
    message: 'Frühstückskipferl eingelöst',
    activity_code: 'REWARD',
    points: -100,
  },
  {
    daysAgo: 3,
    time: '19:30',
    message: 'Umfrage beantwortet',
    activity_code: 'POLL',
    points: 5,
  },
  {
    daysAgo: 4,
    time: '16:25',
    message: 'Danke für deine Bewertung',
    activity_code: 'RATING',
    points: 10,
    shop: lendmarkt,
  },
  {
    daysAgo: 6,
    time: '12:04',
    message: 'Punkte verschickt',
    activity_code: 'WALLET_TRANSFER',
    points: -20,
  },
  {
    daysAgo: 9,
    time: '08:06',
    message: 'Stempel im Kaffeepass',
    activity_code: 'COUPON',
    points: 7,
    point_pool_type: 'SC',
  },
  {
    daysAgo: 10,
    time: '20:15',
    message: '5 € für den Online-Shop',
    activity_code: 'REWARD',
    points: -300,
  },
  {
    daysAgo: 12,
    time: '13:37',
    message: '10 % auf dein Jausenpaket',
    activity_code: 'REWARD',
    points: -140,
  },
  {
    daysAgo: 18,
    time: '09:48',
    message: 'Gutschein vom Tag des Brotes',
    activity_code: 'COUPON',
    points: 25,
  },
  {
    daysAgo: 21,
    time: '18:22',
    message: 'Punkte an Petra verschickt',
    activity_code: 'WALLET_TRANSFER',
    points: -30,
  },
  {
    daysAgo: 30,
    time: '10:00',
    message: 'Treuebonus der Filiale',
    activity_code: 'COUPON',
    points: 25,
    shop: hauptplatz,
    customer_relationship: { shop: hauptplatz },
  },
  {
    daysAgo: 48,
    time: '15:09',
    message: 'Kaffeebohnen minus 2 €',
    activity_code: 'REWARD',
    points: -110,
  },
  {
    daysAgo: 80,
    time: '11:11',
    message: 'Neue Stammfiliale: Hauptplatz',
    activity_code: 'PROFILE',
    points: 0,
  },
  {
    daysAgo: 352,
    time: '09:14',
    message: 'Adresse ergänzt',
    activity_code: 'PROFILE',
    points: 50,
  },
  {
    daysAgo: 352,
    time: '09:13',
    message: 'Geburtstag eingetragen',
    activity_code: 'PROFILE',
    points: 50,
  },
  {
    daysAgo: 353,
    time: '17:45',
    message: 'Petra hat deine Einladung angenommen',
    activity_code: 'INVITE',
    points: 100,
  },
];

/** Anna's whole history, newest first. */
export function createHistory(): Activity[] {
  // A total of 12.4 becomes the message 'Einkauf um 12,40 €' and 124 points. Rounding keeps the
  // points whole, as multiplying decimal fractions can leave a tiny remainder. Only 'bon-3', the
  // third receipt, also gets a type in its metadata, so a row inserted before it would pass that
  // type to another purchase.
  const receipts = purchases.map(
    ({ id, daysAgo, time, shop, total }): Dated => ({
      daysAgo,
      time,
      message: `Einkauf um ${total.toFixed(2).replace('.', ',')} €`,
      activity_code: 'PURCHASE',
      points: Math.round(total * 10),
      shop,
      metadata: { receipt_id: id, ...(id === 'bon-3' && { type: 'vat_refund' }) },
    }),
  );
  // Fewer days ago comes first, and on the same day the later time. Four days ago, the rating at
  // 16:25 therefore stands before the purchase at 16:18. The spread makes a new array, so sorting
  // leaves otherBookings untouched.
  return [...receipts, ...otherBookings]
    .sort((a, b) => a.daysAgo - b.daysAgo || b.time.localeCompare(a.time))
    .map(({ daysAgo, time, ...booking }) =>
      createActivity({ ...booking, date: day(-daysAgo, time) }),
    );
}
