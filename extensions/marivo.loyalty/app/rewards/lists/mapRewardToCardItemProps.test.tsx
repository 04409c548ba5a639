/*
 * Checks which card props come out of a record, for rewards and sweepstakes and for members and
 * guests. The expected texts are German, so the translations are stored and the locale is set
 * before the first test.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { Bounty } from '../../state/types';
import { de } from '../../translations/de';
import { mapRewardToCardItemProps } from './mapRewardToCardItemProps';

// Jest lifts this call above the imports, so the modules under test already get this getApp when
// they load.
jest.mock('~/extensions/trellik.state/app/getApp', () => ({
  getApp: () => ({ getStore: () => ({ getState: () => ({ 'trellik.i18n': { locale: 'de' } }) }) }),
}));

const record = (fields: Partial<Bounty>): Bounty => ({ id: '1', name: 'Strudel', ...fields });

beforeAll(() => {
  I18n.store({ de });
  I18n.locale = 'de';
});

test('a reward shows its picture, what the member has of it, and how far that is', () => {
  const card = mapRewardToCardItemProps(
    record({
      image: 'https://club.example/strudel.jpg',
      needed_points: 200,
      cr_points: 50,
      show_progress_bar: true,
      shop: undefined,
    }),
    true,
  );
  // 50 of 200 points make a progress of 0.25. The record names no end, which gives an empty
  // validUntil.
  expect(card).toEqual({
    title: 'Strudel',
    subtitle: 'Punkte: 50 / 200',
    imageSource: { uri: 'https://club.example/strudel.jpg' },
    progress: 0.25,
    showProgressBar: true,
    validUntil: '',
  });
});

const shop = { id: '7', name: 'Hauptplatz' };

// Each row has a title, the record's fields, whether the member is logged in, and the expected
// props. The free reward and the sweepstake with the member in it both ask for a progress bar and
// get none: one costs nothing, the other is already entered.
test.each<[string, Partial<Bounty>, boolean, object]>([
  ['a free reward', { needed_points: 0, show_progress_bar: true }, true, { subtitle: '' }],
  ['a reward, logged out', { shop, needed_points: 5 }, false, { subtitle: 'Hauptplatz' }],
  ['one to be had, logged out', { shop, is_redeemable: true }, false, { subtitle: '' }],
  [
    'a sweepstake with the member in it',
    { contest: true, is_participating: true, show_progress_bar: true, needed_points: 5 },
    true,
    { subtitle: 'Du nimmst teil!', additionalContent: undefined },
  ],
  [
    'a sweepstake for enough points',
    { contest: true, point_contest: true, needed_points: 5, cr_points: 5 },
    true,
    { subtitle: 'TEILNEHMEN', progress: 1 },
  ],
  [
    'a sweepstake for a rank',
    { contest: true, show_ranking: true, cr_rank: 12, ranks: 10 },
    true,
    { subtitle: 'Deine Platzierung: 12' },
  ],
  ['a sweepstake, logged out', { contest: true }, false, { subtitle: undefined }],
])('%s', (_, fields, isLoggedIn, expected) => {
  const card = mapRewardToCardItemProps(record(fields), isLoggedIn);
  // Only the named keys are compared, and a hidden bar is expected in each row.
  expect(card).toMatchObject({ showProgressBar: false, ...expected });
});

// Cards spread these props after their own button, so the mere presence of the key would remove
// it. That is why the test asks for a missing key and not for undefined.
test("only a sweepstake's card says what stands below: a reward's keeps its button", () => {
  expect(mapRewardToCardItemProps(record({ shop }), true)).not.toHaveProperty('additionalContent');
  const sweepstake = mapRewardToCardItemProps(record({ contest: true, shop }), false);
  expect(sweepstake.additionalContent).toMatchObject({ props: { children: 'Hauptplatz' } });
});
