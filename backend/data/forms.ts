/*
 * Defines the app's forms as plain data, together with two answers already sent in. A form is
 * divided into sections, and these hold the fields. Three forms are exported as one list, while
 * the form for picking up sourdough is exported separately. createSubmissions ties its records to
 * the first form by id and stores the answers under that form's field keys, so forms and
 * submissions have to change together. Its dates are counted back from the day of the call.
 */
import { day } from '~/backend/data/dates';
import type { FormSubmission } from '~/backend/members/Member';

export interface AppForm {
  /**
   * Submissions point to their form by this id and not by title, so a title can change without
   * cutting them off.
   */
  id: string;
  title: string;
  /** HTML */
  description: string;
  form_definition: {
    /**
     * Set only by quickNote; the other forms leave it out.
     */
    hide_form_submission_history?: boolean;
    /**
     * Sections only group the fields. A submission's data is one flat object without section
     * names, so a field key must be unique in the whole form. The name may be empty, as in
     * quickNote.
     */
    sections: { name: string; fields: FormField[] }[];
  };
}

interface FormField {
  /**
   * The answer is filed under this key: 'art' in the form becomes data.art in a submission.
   */
  key: string;
  name: string;
  /**
   * Answers in the submissions below are strings whatever the type: a ticked checkbox is stored as
   * 'true', and a select stores the key of the chosen option.
   */
  type: 'text' | 'multiline-text' | 'number' | 'date' | 'select' | 'image' | 'checkbox' | 'file';
  /**
   * Left out for optional fields. A submission may then lack the key altogether, as the second one
   * does with 'antwort'.
   */
  required?: boolean;
  show_title?: boolean;
  placeholder?: string;
  /**
   * Given for select fields. The key is what gets stored: '202' in a submission stands for Filiale
   * Lendmarkt.
   */
  options?: { key: string; name: string }[];
  /**
   * Goes together with value_key: the fields below set both or neither.
   */
  value_type?: 'user';
  /** Path in the member's profile. */
  value_key?: string;
  /** HTML */
  description?: string;
  /** Megabytes. */
  size_limit?: number;
  /**
   * Used on the image and file fields here: 3 for the photos, 2 for the voucher.
   */
  limit?: number;
  /**
   * Holds short names such as 'images' and 'pdf', not MIME types or file extensions.
   */
  file_types?: string[];
}

/**
 * Both forms that ask for a shop refer to this same array, so a change here reaches the two of
 * them. The keys are the shop numbers as strings, whereas history.ts has 201 and 202 as numbers.
 * Stored submissions contain '201' and '202', so these two keys must stay.
 */
const shops = [
  { key: '201', name: 'Filiale Hauptplatz' },
  { key: '202', name: 'Filiale Lendmarkt' },
  { key: '203', name: 'Filiale Bahnhof' },
];

/**
 * createSubmissions answers this form, so its keys for fields and options are also used there:
 * 'tadel' and 'lob' for 'art', for example. The name and e-mail fields point into the member's
 * profile through first_name and email.
 */
const praise: AppForm = {
  id: '8289240a-1eda-40c1-8e41-2beff08fb2e8',
  title: 'Lob & Tadel',
  description: '<p>Was hat dir geschmeckt, was können wir besser machen? Wir lesen jede Zeile.</p>',
  form_definition: {
    sections: [
      {
        name: 'Deine Nachricht',
        fields: [
          {
            key: 'art',
            name: 'Worum geht es?',
            type: 'select',
            required: true,
            show_title: true,
            options: [
              { key: 'lob', name: 'Lob' },
              { key: 'tadel', name: 'Tadel' },
              { key: 'idee', name: 'Idee' },
            ],
          },
          {
            key: 'filiale',
            name: 'Filiale',
            type: 'select',
            show_title: true,
            placeholder: 'Keine bestimmte',
            options: shops,
          },
          { key: 'text', name: 'Nachricht', type: 'multiline-text', required: true },
          { key: 'datum', name: 'Wann warst du bei uns?', type: 'date' },
          {
            key: 'fotos',
            name: 'Fotos',
            type: 'image',
            description: '<p>Ein Bild sagt oft mehr.</p>',
            limit: 3,
          },
        ],
      },
      {
        name: 'So erreichen wir dich',
        fields: [
          {
            key: 'name',
            name: 'Vorname',
            type: 'text',
            value_type: 'user',
            value_key: 'first_name',
          },
          { key: 'email', name: 'E-Mail', type: 'text', value_type: 'user', value_key: 'email' },
          {
            key: 'antwort',
            name: 'Antwort',
            type: 'checkbox',
            description: '<p>Ja, bitte meldet euch bei mir.</p>',
          },
        ],
      },
    ],
  },
};

/**
 * The value_key 'address.city' shows that a path can lead into a nested object: it matches the
 * city inside address in a member's user data. 'phone_number' lies at the top level. The {W} in
 * the link is literal text here, since these are ordinary quotes and not a template.
 */
const breadCourse: AppForm = {
  id: '58ba1256-6d9b-4239-ad0d-5090857a4eb9',
  title: 'Anmeldung zur Backschule',
  description:
    '<p>Unsere Kurse finden jeden ersten Samstag im Monat statt, von 9 bis 13 Uhr. Schürze und Mehl sind da.</p>',
  form_definition: {
    sections: [
      {
        name: 'Kurs',
        fields: [
          {
            key: 'kurs',
            name: 'Kurs',
            type: 'select',
            required: true,
            show_title: true,
            placeholder: 'Kurs wählen',
            options: [
              { key: 'sauerteig', name: 'Sauerteig für Anfänger' },
              { key: 'plunder', name: 'Plunder und Kipferl' },
              { key: 'kinder', name: 'Backen mit Kindern' },
            ],
          },
          { key: 'personen', name: 'Personen', type: 'number', required: true },
          { key: 'termin', name: 'Wunschtermin', type: 'date', required: true },
        ],
      },
      {
        name: 'Über dich',
        fields: [
          {
            key: 'telefon',
            name: 'Telefon',
            type: 'text',
            required: true,
            value_type: 'user',
            value_key: 'phone_number',
          },
          {
            key: 'ort',
            name: 'Wohnort',
            type: 'text',
            value_type: 'user',
            value_key: 'address.city',
          },
          {
            key: 'gutschein',
            name: 'Gutschein',
            type: 'file',
            description: '<p>Hast du einen Gutschein? Häng ihn als Bild oder PDF an.</p>',
            size_limit: 5,
            limit: 2,
            file_types: ['images', 'pdf'],
          },
          {
            key: 'bedingungen',
            name: 'Teilnahme',
            type: 'checkbox',
            required: true,
            description:
              '<p>Ich habe die <a href="{W}/agb.html">Teilnahmebedingungen</a> gelesen.</p>',
          },
        ],
      },
    ],
  },
};

/**
 * The smallest form: one unnamed section with one optional field, an empty description and no
 * submission history. It covers the cases in which those parts are missing.
 */
const quickNote: AppForm = {
  id: 'a3f7c0de-52c1-4c55-9a0d-6f1f5d1f6b10',
  title: 'Rezeptwunsch',
  description: '',
  form_definition: {
    hide_form_submission_history: true,
    sections: [
      {
        name: '',
        fields: [{ key: 'rezept', name: 'Welches Rezept hättest du gern?', type: 'text' }],
      },
    ],
  },
};

/**
 * Has to come after the three forms, because the array reads the constants as the module loads.
 * sourdoughForm is left out of it, so code that goes through this list won't find that form.
 */
export const forms = [praise, breadCourse, quickNote];

/** Comes with a reward: where the sourdough is picked up. */
export const sourdoughForm: AppForm = {
  id: '0b6f4a52-9e0d-4a7c-8f41-3d2f5f0a9c11',
  title: 'Sauerteig abholen',
  description: '<p>Wir füllen dein Glas am Tag davor frisch ab.</p>',
  form_definition: {
    sections: [
      {
        name: 'Abholung',
        fields: [
          {
            key: 'filiale',
            name: 'Filiale',
            type: 'select',
            required: true,
            show_title: true,
            options: shops,
          },
          { key: 'tag', name: 'Tag', type: 'date', required: true },
          { key: 'wunsch', name: 'Dein Name für den Teig', type: 'text' },
        ],
      },
    ],
  },
};

/** What Anna has sent, oldest first. */
export const createSubmissions = (): FormSubmission[] => [
  {
    id: 'einsendung-1',
    formId: praise.id,
    created: day(-44, '17:12'),
    data: {
      art: 'tadel',
      filiale: '202',
      text: 'Am Samstag um neun waren die Mohnflesserl schon aus.',
      name: 'Anna',
      email: 'anna@tesmar.example',
      antwort: 'true',
    },
  },
  {
    id: 'einsendung-2',
    formId: praise.id,
    created: day(-7, '08:31'),
    data: {
      art: 'lob',
      filiale: '201',
      text: 'Das neue Kürbiskernbrot ist großartig!',
      name: 'Anna',
      email: 'anna@tesmar.example',
    },
  },
];
