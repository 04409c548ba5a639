/*
 * Checks the figures and texts that are derived from a reward record: progress, available
 * quantity, amounts, variations and the requirements shown to the member. The tables hand partial
 * records to the `reward` helper, which adds only an id and a name, so a field that a row leaves
 * out is really absent. Formatting runs under a German locale with English texts.
 */
import dayjs from 'dayjs';
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Bounty, PromoRecord } from '../state/types';
import { en } from '../translations/en';
import { getRequirementsForReward, getRequirementsForSweepstake } from './details/requirements';
import {
  formatVariations,
  getBountyVariations,
  getSelectedVariationsText,
  initVariationsState,
} from './redemption/variations';
import { getAvailableQuantityForBounty, getRewardProgress } from './rewardRecord';
import { getRewardRedeemAmountMessage, getRewardReedemableAmountMessage } from './rewardTexts';

// The locale is read from the state of the running app, which doesn't exist here. This bare state
// supplies "de", hence the dots in figures such as 1.200.
jest.mock('~/extensions/trellik.state/app/getApp', () => ({
  getApp: () => ({ getStore: () => ({ getState: () => ({ 'trellik.i18n': { locale: 'de' } }) }) }),
}));

const reward = (fields: Partial<Bounty>): Bounty => ({ id: '1', name: 'Strudel', ...fields });
const member = (fields: Partial<CustomerRelationship> = {}): CustomerRelationship => ({
  points: 10,
  ...fields,
});
const STAMPS = { id: '3', type: 'SC', name: 'Kaffeepass' } as const;
const SHOP = { id: '201', name: 'Hauptplatz' };

beforeAll(() => {
  I18n.store({ en });
  jest.spyOn(console, 'debug').mockImplementation(() => {});
});

// Without cr_points the member has 0, which gives the sliver and not 0. Where nothing is needed
// the result is 1 without a division, and 300 of 200 points stay at 1.5 uncapped.
test.each([
  [{ needed_points: 200 }, 0.0001],
  [{ needed_points: 0, cr_points: 5 }, 1],
  [{ needed_points: 200, cr_points: 300 }, 1.5],
])('%j has the progress %p', (fields, progress) => {
  expect(getRewardProgress(reward(fields))).toBe(progress);
});

// With 5 available, a limit of 3 and 1 redeemed, min(5, 3 - 1) is 2; with 1 available the stock
// decides. Without availability the limit alone counts, 3 - 3 = 0, as -1 must not win as the
// minimum. A limit given as a string is no integer and is ignored, so 5 remains.
test.each([
  [{}, -1],
  [{ availability: 5, throttle: { redeem_limit: 3 }, time_range_redeem_count: 1 }, 2],
  [{ availability: 1, throttle: { redeem_limit: 3 }, time_range_redeem_count: 1 }, 1],
  [{ throttle: { redeem_limit: 3 }, time_range_redeem_count: 3 }, 0],
  [{ availability: 5, throttle: { redeem_limit: '3' as never }, time_range_redeem_count: 3 }, 5],
])('of %j the member may have %p more', (fields, quantity) => {
  expect(getAvailableQuantityForBounty(reward(fields))).toBe(quantity);
});

// Only plain points show the needed amount behind a slash, and that figure is inserted
// unformatted: 1500 there, but 1.500 in the second text.
test.each([
  [{}, 'Points: 1.200 / 1500', 'Points: 1.500'],
  [{ shop: SHOP }, 'Hauptplatz Points: 1.200', 'Hauptplatz Points: 1.500'],
  [{ point_pool: STAMPS }, 'Stamps: 1.200', 'Stamps: 1.500'],
  [{ point_pool: STAMPS, shop: SHOP }, 'Hauptplatz Stamps: 1.200', 'Hauptplatz Stamps: 1.500'],
])('the amounts of %j read "%s" and "%s"', (fields, collected, needed) => {
  const record = reward({ needed_points: 1500, cr_points: 1200, ...fields });
  expect(getRewardRedeemAmountMessage(record)).toBe(collected);
  expect(getRewardReedemableAmountMessage(record)).toBe(needed);
});

describe('variations', () => {
  // The second group has a placeholder but no name; the last two lack options or a key, and must
  // add nothing to what is sent.
  const groups = [
    { key: 'size', name: 'Size', options: [{ value: 'm', label: 'Medium' }] },
    {
      key: 'colour',
      placeholder: 'Choose …',
      options: [{ value: 'red', label: 'Red' }],
    },
    { key: 'empty', options: [] },
    { key: '', options: [{ value: 'x', label: 'X' }] },
  ];
  const shirt = reward({ variations: { variation_groups: groups } });

  test('start on the first option, and send nothing for a placeholder', () => {
    const selection = initVariationsState(getBountyVariations(shirt));
    // The placeholder comes before the first option, so Red isn't chosen on the member's behalf.
    expect(selection.colour.label).toBe('Choose …');
    expect(formatVariations(selection)).toEqual([{ key: 'size', value: 'm' }]);
  });

  // A group without a name is shown by its key, and a group that the reward no longer has by its
  // raw key and value. An unknown value in a known group makes the whole text null.
  test.each([
    [{ key: 'colour', value: 'red' }, 'Size: Medium, colour: Red'],
    [{ key: 'gone', value: 'x' }, 'Size: Medium, gone: x'],
    [{ key: 'colour', value: 'blue' }, null],
  ])('with %j read "%s" after the redemption', (variation, text) => {
    const redeemed = { variations: [{ key: 'size', value: 'm' }, variation] } as PromoRecord;
    expect(getSelectedVariationsText(redeemed, shirt)).toBe(text);
  });
});

const past = dayjs().subtract(1, 'day').toISOString();
const future = dayjs().add(1, 'day').toISOString();

// Each row pairs a reward with the lines expected for it, in order, and whether each is fulfilled.
// The line on points comes first. A limited reward without availability gets no line on stock,
// whereas 0 of 9 gives an unfulfilled one.
test.each<[Partial<Bounty>, [string | RegExp, boolean][]]>([
  [{ needed_points: 200, cr_points: 50 }, [['50 of 200 points already collected', false]]],
  [{ needed_points: 0, cr_points: 10 }, [['Enough points already collected', true]]],
  [{ needed_points: 0, point_pool: STAMPS }, [[/without stamps|no stamps/i, true]]],
  [
    { valid_until: past },
    [
      [/^Enough/, true],
      [/until/, false],
    ],
  ],
  [
    { valid_from: past, valid_until: future },
    [
      [/^Enough/, true],
      [/from .* until/, true],
    ],
  ],
  [
    { valid_from: future },
    [
      [/^Enough/, true],
      [/from/, false],
    ],
  ],
  [
    { limited: true, availability: 0, amount: 9 },
    [
      [/^Enough/, true],
      [/^0\/9/, false],
    ],
  ],
  [{ limited: true, amount: 9 }, [[/^Enough/, true]]],
  [{ single_use: true }, [[/^Enough/, true]]],
  [
    { single_use: true, redeem_count: 1 },
    [
      [/^Enough/, true],
      [/already redeemed/, false],
    ],
  ],
  [
    { required_status: { name: 'Gold' } },
    [
      [/^Enough/, true],
      [/Gold/, true],
    ],
  ],
  [
    { required_status: { name: 'gold' } },
    [
      [/^Enough/, true],
      [/gold/, false],
    ],
  ],
  [
    { required_status: { name: '' } },
    [
      [/^Enough/, true],
      [/status/, false],
    ],
  ],
])('the reward %j asks for %j', (fields, lines) => {
  // The member holds "Gold" and a status with an empty name. So "gold" fails on its case alone,
  // and an empty required name stays unfulfilled although an equal one is held.
  const relationship = member({
    status: [
      { id: 1, name: 'Gold' },
      { id: 2, name: '' },
    ],
  });
  const requirements = getRequirementsForReward(reward(fields), relationship);
  // The whole array is compared, so an additional, missing or reordered line fails too.
  expect(requirements).toEqual(
    lines.map(([title, fulfilled]) => ({ title: expect.stringMatching(title), fulfilled })),
  );
});

// A relationship without points counts as not loaded. The same empty reward with a loaded account
// would give the line on enough points.
test('nothing is asked before the account is loaded', () => {
  expect(getRequirementsForReward(reward({}), {} as CustomerRelationship)).toEqual([]);
  expect(getRequirementsForSweepstake(undefined, member())).toEqual([]);
});
