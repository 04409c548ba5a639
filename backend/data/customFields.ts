/** Questions of the club beyond the usual profile. */
export interface CustomField {
  /**
   * Members' answers refer to this key: members.ts stores 'roggen' under 'lieblingsbrot' in
   * custom_fields. Rename it in both places.
   */
  key: string;
  name: string;
  type: 'text' | 'number' | 'select' | 'bool' | 'date' | 'location';
  required: boolean;
  /**
   * Of the fields below, only 'lieblingsbrot' turns this on.
   */
  ask_after_login: boolean;
  editable: boolean;
  show_in_app: boolean;
  /**
   * Which entries are filled depends on the type: choices go with select, shop_category_id with
   * location, and max_length with number or text. An empty object is allowed.
   */
  metadata: {
    placeholder?: string;
    description?: string;
    max_length?: number;
    default?: string | boolean;
    /**
     * An answer holds the value, such as 'roggen', and not the title 'Roggenlaib'. Titles can be
     * reworded freely, while a changed value no longer matches stored answers.
     */
    choices?: { value: string; title: string; default?: boolean }[];
    shop_category_id?: string;
    /**
     * Keyed by the profile entry that is needed first: the newsletter names 'email' and brings the
     * text and the button label for asking for it.
     */
    requirements?: Record<string, { message: string; action_text: string }>;
  };
}

/**
 * Spread at the start of a field, so that whatever the field sets itself wins: 'lieblingsbrot'
 * replaces ask_after_login false with true, and 'kartenserie' turns off editable and show_in_app.
 */
const usual = { required: false, ask_after_login: false, editable: true, show_in_app: true };

export const customFields: CustomField[] = [
  {
    ...usual,
    key: 'newsletter',
    name: 'Backstubenpost',
    type: 'bool',
    metadata: {
      default: false,
      description: '<p>Einmal im Monat Rezepte, neue Brote und Termine per E-Mail.</p>',
      requirements: {
        email: {
          message: 'Für die Backstubenpost brauchen wir deine E-Mail-Adresse.',
          action_text: 'E-Mail-Adresse eintragen',
        },
      },
    },
  },
  {
    ...usual,
    key: 'lieblingsbrot',
    name: 'Lieblingsbrot',
    type: 'select',
    ask_after_login: true,
    metadata: {
      placeholder: 'Welches Brot magst du am liebsten?',
      choices: [
        { value: 'roggen', title: 'Roggenlaib' },
        { value: 'dinkel', title: 'Dinkelbrot' },
        { value: 'nuss', title: 'Nussbrot' },
        { value: 'weiss', title: 'Weißbrot' },
      ],
    },
  },
  {
    ...usual,
    key: 'stammfiliale',
    name: 'Stammfiliale',
    type: 'location',
    metadata: { placeholder: 'Filiale wählen', shop_category_id: '1058' },
  },
  {
    ...usual,
    key: 'namenstag',
    name: 'Namenstag',
    type: 'date',
    metadata: {
      placeholder: 'Datum wählen',
      description: '<p>Am Namenstag wartet ein Kipferl auf dich.</p>',
    },
  },
  {
    ...usual,
    key: 'haushalt',
    name: 'Personen im Haushalt',
    type: 'number',
    metadata: { placeholder: 'Anzahl', max_length: 2 },
  },
  {
    ...usual,
    key: 'spitzname',
    name: 'Spitzname',
    type: 'text',
    metadata: { placeholder: 'So nennen wir dich an der Theke', max_length: 20 },
  },
  {
    ...usual,
    key: 'kartenserie',
    name: 'Kartenserie',
    type: 'text',
    editable: false,
    show_in_app: false,
    metadata: {},
  },
];
