/*
 * Supplies the polls and the votes already counted for them. Questions are written as short drafts
 * and completed with defaults, while start and end are worked out relative to the current call, so
 * the set keeps its mix of running, closed and upcoming polls. Polls and votes are separate
 * structures, joined only by poll id and answer key, so renaming a key means changing both. Both
 * come from functions, which hand out a new list and new counters on each call.
 */
import { day } from '~/backend/data/dates';

export interface Poll {
  id: string;
  name: string;
  image: string;
  /** HTML */
  description: string;
  /**
   * May be 0, as in poll 305.
   */
  points: number;
  /**
   * Null sets no start; polls 302 and 305 have neither start nor end.
   */
  valid_from: string | null;
  /**
   * Not the only way a poll ends: 303 is closed although its end is still three days ahead.
   */
  valid_until: string | null;
  /**
   * Independent of the two display flags in the definition: 304 has both of those on, yet this one
   * is false.
   */
  show_results: boolean;
  definition: {
    show_results_with_progress_bar: boolean;
    show_results_with_vote_count: boolean;
    /**
     * Shown data holds one to three questions per poll; the array fixes their order.
     */
    questions: Question[];
  };
  /** Only for the server: nobody may vote any more. */
  closed?: boolean;
}

export interface Question {
  /**
   * Has to be unique within its poll, to tell the questions apart.
   */
  key: string;
  type: 'selection' | 'multiple-selection' | 'text';
  question_text: string;
  /** HTML */
  description: string;
  /**
   * True by default; poll 301 turns it off for its second and third question, so only the bread
   * must be chosen.
   */
  required: boolean;
  enable_search: boolean;
  enable_qr_code_scan: boolean;
  /**
   * Empty for a question of type text. Votes are counted by poll and answer key without the
   * question's key, so two questions of one poll should not share an answer key.
   */
  answers: { key: string; answer: string }[];
}

/**
 * Completes a question; without further details it is a required single selection. The draft comes
 * last and wins, but a field passed explicitly as undefined would also overwrite its default. The
 * empty answers array is created anew for each question, so questions never share it.
 */
const question = (
  draft: Partial<Question> & Pick<Question, 'key' | 'question_text'>,
): Question => ({
  type: 'selection',
  description: '',
  required: true,
  enable_search: false,
  enable_qr_code_scan: false,
  answers: [],
  ...draft,
});

/**
 * The keys match the counters of poll 301 in createVotes, so a new bread needs a counter there as
 * well. The array is made once and every list from createPolls refers to it, so changing it in one
 * list changes it in the others.
 */
const winterBreads = [
  { key: 'nuss', answer: 'Nussbrot mit Honig' },
  { key: 'maroni', answer: 'Maronibrot' },
  { key: 'kletzen', answer: 'Kletzenbrot' },
  { key: 'kuerbis', answer: 'Kürbiskernbrot' },
  { key: 'gewuerz', answer: 'Gewürzlaib mit Kümmel' },
  { key: 'kartoffel', answer: 'Erdäpfelbrot' },
];

/**
 * A function rather than a constant so that the dates are computed at the time of the call. The
 * offsets count in days: 301 started 9 days back and ends 21 days ahead, while 304 starts only in
 * 6 days and has no votes yet. In poll 303 the answer keys are ids of places, so they depend on
 * the order of the shop table.
 */
export const createPolls = (): Poll[] => [
  {
    id: '301',
    name: 'Unser Winterbrot',
    image: '{F}/polls/301.jpg',
    description:
      '<p>Jedes Jahr backen wir ein Brot, das ihr euch wünscht. Sag uns, was heuer in den Ofen soll!</p>',
    points: 5,
    valid_from: day(-9, '08:00'),
    valid_until: day(21, '20:00'),
    show_results: true,
    definition: {
      show_results_with_progress_bar: true,
      show_results_with_vote_count: true,
      questions: [
        question({
          key: 'brot',
          question_text: 'Welches Brot soll es werden?',
          description:
            '<p>Alle sechs haben wir schon einmal zur Probe gebacken. Das Nussbrot ist saftig und ein wenig süß, das Maronibrot mild und weich. Das Kletzenbrot hält wochenlang und passt zu Käse. Das Kürbiskernbrot kennst du vielleicht aus dem Herbst, der Gewürzlaib duftet nach Kümmel und Fenchel, und das Erdäpfelbrot bleibt besonders lang frisch.</p>',
          enable_search: true,
          answers: winterBreads,
        }),
        question({
          key: 'belag',
          type: 'multiple-selection',
          question_text: 'Was kommt bei dir drauf?',
          description: '<p>Mehrere Antworten sind möglich.</p>',
          required: false,
          answers: [
            { key: 'butter', answer: 'Butter' },
            { key: 'marmelade', answer: 'Marmelade' },
            { key: 'kaese', answer: 'Käse' },
            { key: 'nichts', answer: 'Nichts, es schmeckt auch so' },
          ],
        }),
        question({
          key: 'wunsch',
          type: 'text',
          question_text: 'Und was wünschst du dir noch?',
          required: false,
        }),
      ],
    },
  },
  {
    id: '302',
    name: 'Kost und stimm ab',
    image: '{F}/polls/302.jpg',
    description:
      '<p>An der Theke stehen drei Kostproben. Scanne den Code neben deinem Liebling.</p>',
    points: 10,
    valid_from: null,
    valid_until: null,
    show_results: true,
    definition: {
      show_results_with_progress_bar: false,
      show_results_with_vote_count: true,
      questions: [
        question({
          key: 'kostprobe',
          question_text: 'Welche Kostprobe schmeckt dir am besten?',
          enable_qr_code_scan: true,
          answers: [
            { key: 'nuss', answer: 'Nussecke' },
            { key: 'mohn', answer: 'Mohnkrone' },
            { key: 'topfen', answer: 'Topfentasche' },
          ],
        }),
      ],
    },
  },
  {
    id: '303',
    name: 'Filiale des Jahres',
    image: '{F}/polls/303.jpg',
    description: '<p>Danke für eure Stimmen! Wir zählen gerade aus.</p>',
    points: 5,
    valid_from: day(-40, '08:00'),
    valid_until: day(3, '20:00'),
    show_results: true,
    closed: true,
    definition: {
      show_results_with_progress_bar: true,
      show_results_with_vote_count: false,
      questions: [
        question({
          key: 'filiale',
          question_text: 'Wo kaufst du am liebsten ein?',
          answers: [
            { key: '201', answer: 'Hauptplatz' },
            { key: '202', answer: 'Lendmarkt' },
            { key: '209', answer: 'Wien Neubau' },
          ],
        }),
      ],
    },
  },
  {
    id: '304',
    name: 'Faschingskrapfen: Womit gefüllt?',
    image: '{F}/polls/304.jpg',
    description: '<p>In ein paar Tagen geht es los.</p>',
    points: 5,
    valid_from: day(6, '08:00'),
    valid_until: day(30, '20:00'),
    show_results: false,
    definition: {
      show_results_with_progress_bar: true,
      show_results_with_vote_count: true,
      questions: [
        question({
          key: 'fuellung',
          question_text: 'Welche Füllung magst du?',
          answers: [
            { key: 'marille', answer: 'Marille' },
            { key: 'vanille', answer: 'Vanille' },
          ],
        }),
      ],
    },
  },
  {
    id: '305',
    name: 'Kurz gefragt: Papier oder Stoff?',
    image: '',
    description: '',
    points: 0,
    valid_from: null,
    valid_until: null,
    show_results: false,
    definition: {
      show_results_with_progress_bar: false,
      show_results_with_vote_count: false,
      questions: [
        question({
          key: 'sackerl',
          question_text: 'Womit trägst du dein Brot heim?',
          answers: [
            { key: 'papier', answer: 'Im Papiersackerl' },
            { key: 'stoff', answer: 'Im Stoffsackerl' },
          ],
        }),
      ],
    },
  },
];

/** Votes so far, by poll and answer. */
export const createVotes = (): Record<string, Record<string, number>> => ({
  '301': { nuss: 128, maroni: 96, kletzen: 61, kuerbis: 143, gewuerz: 38, kartoffel: 54 },
  '302': { nuss: 42, mohn: 35, topfen: 57 },
  '303': { '201': 210, '202': 164, '209': 187 },
  '304': {},
  '305': { papier: 75, stoff: 118 },
});
