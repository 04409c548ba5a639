/*
 * Builds a list of contests as Reward objects, each from a short draft laid over shared defaults.
 * The list comes from a function, so the day offsets are worked out anew on every call and the
 * caller gets fresh objects that it may change without touching a later list.
 */
import { day } from '~/backend/data/dates';
import type { Reward } from '~/backend/rewards/Reward';

/**
 * Partial makes the fields optional and Pick makes three of them required again; the id has to be
 * there because the picture paths are built from it.
 */
type Draft = Partial<Reward> & Pick<Reward, 'id' | 'name' | 'description'>;

/**
 * The draft is spread last, so its fields win over the defaults: needed_points 50 replaces 0, and
 * reward_type 8 replaces 1. A draft with its own pictures would replace the whole array, not add
 * to it.
 */
function sweepstake(draft: Draft): Reward {
  return {
    category: 'Gewinnspiel',
    contest: true,
    reward_type: 1,
    needed_points: 0,
    consume_points: false,
    image: `{F}/contests/${draft.id}.jpg`,
    pictures: [{ type: 'preview', image: `{F}/contests/${draft.id}-s.jpg` }],
    ...draft,
  };
}

/**
 * Some numbers stand both in a field and in the German text, such as 50 and 3000 points or the ten
 * ranks; change them together.
 */
export const createSweepstakes = (): Reward[] => [
  sweepstake({
    id: '2001',
    name: 'Ein Jahr lang frisches Brot',
    needed_points: 50,
    consume_points: true,
    point_contest: true,
    manual_claim: true,
    valid_from: day(-12),
    valid_until: day(18, '23:59'),
    description:
      '<p>Jede Woche ein Laib, ein ganzes Jahr lang: Setz 50 Punkte ein und du bist dabei.</p><p>Wir verlosen drei Brotabos unter allen, die mitmachen.</p>',
  }),
  sweepstake({
    id: '2002',
    name: 'Frühstück im Heißluftballon',
    manual_claim: true,
    valid_from: day(-20),
    valid_until: day(10, '23:59'),
    description: '<p>Über den Weinbergen schmeckt das Kipferl gleich noch einmal so gut.</p>',
  }),
  sweepstake({
    id: '2003',
    name: 'Die Brotkönigin, der Brotkönig',
    highscore_contest: true,
    show_ranking: true,
    ranks: 10,
    valid_from: day(-25),
    valid_until: day(5, '23:59'),
    description:
      '<p>Wer in diesem Monat die meisten Punkte sammelt, gewinnt. Die ersten zehn bekommen einen Geschenkkorb.</p>',
  }),
  sweepstake({
    id: '2004',
    name: 'Küchenmaschine für Meister',
    needed_points: 3000,
    point_contest: true,
    valid_until: day(40, '23:59'),
    description: '<p>Ab 3000 Punkten nimmst du an der Verlosung der großen Knetmaschine teil.</p>',
  }),
  sweepstake({
    id: '2005',
    name: 'Adventkalender aus Lebkuchen',
    manual_claim: true,
    is_expired: true,
    valid_from: day(30),
    valid_until: day(54, '23:59'),
    description: '<p>24 Türchen, 24 Lebkuchen. Bald geht es los!</p>',
  }),
  sweepstake({
    id: '2006',
    name: 'Überraschung aus der Backstube',
    reward_type: 8,
    valid_until: day(30, '23:59'),
    description: '<p>Wird erst am Tag der Verlosung verraten.</p>',
  }),
  sweepstake({
    id: '2007',
    name: 'Picknickkorb für vier',
    manual_claim: true,
    valid_until: day(14, '23:59'),
    description: '<p>Brot, Käse, Obst und eine Decke dazu. Der Korb reicht für vier.</p>',
    rules: { refusal: { code: 'BOUNTY_NOT_PARTICIPATED', after: 0 } },
  }),
];
