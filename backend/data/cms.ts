/*
 * Holds the demo data for the kinds of entries that the club defines itself: the models, and the
 * entries filed under them. An entry belongs to the model whose key it names, and the keys in its
 * data, images and files repeat the keys of that model's fields. The compiler checks none of these
 * links, because all of them are plain strings, so a renamed key must be changed on both sides.
 * The models are a constant, while the entries come from a function, since their dates are counted
 * from the day of the call.
 */
import { day } from '~/backend/data/dates';
import type { CmsInstance, CmsModel } from './CmsModel';

/**
 * The background of a recipe is looked up by its value for "art": "brot" gives #FFF6E6, while
 * "pikant" has no colour in the map. For courses, the path "data.status" starts at the entry
 * itself, hence the leading "data". The model "leer" has neither fields nor entries, so it covers
 * the case of an empty list.
 */
export const cmsModels: CmsModel[] = [
  {
    key: 'rezepte',
    definition: {
      title: 'Rezepte',
      description: 'Noch hat niemand ein Rezept geteilt. Magst du den Anfang machen?',
      header_components: [
        { name: 'TextComponent', props: { type: 'TITLE', text: 'Rezepte aus dem Club' } },
      ],
      style: {
        background_color: {
          key: 'art',
          values: { brot: '#FFF6E6', suess: '#FDF0EC', backgroundColor: '#FFFFFF' },
        },
        value_text: { color: '#33241A' },
      },
      enable_instance_remove_by_user: true,
      fields: [
        { key: 'name', name: 'Name', type: 'text', required: true },
        {
          key: 'art',
          name: 'Art',
          type: 'select',
          required: true,
          options: [
            { name: 'Brot', value: 'brot' },
            { name: 'Süßes', value: 'suess' },
            { name: 'Pikantes', value: 'pikant' },
          ],
        },
        { key: 'minuten', name: 'Minuten', type: 'number' },
        { key: 'zubereitung', name: 'Zubereitung', type: 'multiline-text' },
        { key: 'gebacken', name: 'Zuletzt gebacken', type: 'date' },
        { key: 'geteilt', name: 'Geteilt', type: 'datetime', hide_on_create: true },
        { key: 'bild', name: 'Bild', type: 'image' },
        { key: 'schnitt', name: 'Anschnitt', type: 'image' },
        { key: 'blatt', name: 'Rezeptblatt', type: 'file', hide_on_create: true },
        { key: 'link', name: 'Mehr dazu', type: 'url', hide_on_create: true },
      ],
    },
  },
  {
    key: 'kurse',
    html_layout: '{W}/cms-item.html',
    definition: {
      title: 'Kurse',
      description: 'Bald gibt es neue Termine.',
      style: { height: 220 },
      enable_instance_edit_by_user: false,
      show_details_requirements: [
        {
          source: 'user_status',
          key: 'data.status',
          alert: {
            title: 'Noch nicht freigeschaltet',
            message: 'Dieser Kurs ist unseren Meisterbäckern vorbehalten.',
          },
        },
      ],
      fields: [
        { key: 'name', name: 'Kurs', type: 'text' },
        { key: 'termin', name: 'Termin', type: 'datetime' },
        { key: 'status', name: 'Status', type: 'text' },
      ],
    },
  },
  {
    key: 'leer',
    definition: {
      title: 'Tauschbörse',
      description: 'Hier kannst du bald Sauerteig, Mehl und Backformen tauschen.',
      enable_instance_edit_by_user: false,
      fields: [],
    },
  },
  {
    key: 'aktionen',
    definition: {
      title: 'Aktionen',
      description: 'Gerade läuft keine Aktion.',
      enable_instance_edit_by_user: false,
      fields: [
        { key: 'name', name: 'Aktion', type: 'text' },
        { key: 'bis', name: 'Gültig bis', type: 'date' },
        { key: 'bild', name: 'Bild', type: 'image' },
      ],
    },
  },
];

/**
 * Fills in empty lists, so each entry has images and files even when it brings none. The
 * attachments are spread last and replace a whole list instead of adding to it. Model and id are
 * both strings: swapped arguments would still compile.
 */
const instance = (
  model: string,
  id: string,
  data: Record<string, unknown>,
  attachments: Partial<CmsInstance> = {},
): CmsInstance => ({ id, model, data, images: [], files: [], ...attachments });

/**
 * Counts on day() putting the date into the first ten characters: "2023-05-02T09:12:00+02:00"
 * would become "2023-05-02". Used for the fields of type "date"; those of type "datetime" keep the
 * whole text.
 */
const date = (offset: number) => day(offset).slice(0, 10);

/**
 * Each call returns new objects, so a change to one set of entries doesn't reach another. The
 * offsets keep the story consistent on whatever day it runs: the first recipe was baked six days
 * ago and shared five days ago, the courses lie 12 and 19 days ahead, and the offers still run for
 * 4 and 11 days. The third recipe has just the two required fields, which shows an entry without
 * pictures or text.
 */
export const createCmsInstances = (): CmsInstance[] => [
  instance(
    'rezepte',
    'rezept-1',
    {
      name: 'Omas Bauernbrot',
      art: 'brot',
      minuten: '75',
      zubereitung:
        'Sauerteig am Vorabend ansetzen. Mit Roggenmehl, Wasser und Salz kneten, zwei Stunden rasten lassen und bei 230 Grad kräftig anbacken.',
      gebacken: date(-6),
      geteilt: day(-5, '19:20'),
      link: '{W}/rezept.html',
    },
    {
      images: [
        { key: 'bild', image: '{F}/recipes/bauernbrot.jpg' },
        { key: 'schnitt', image: '{F}/recipes/bauernbrot-schnitt.jpg' },
      ],
      files: [{ key: 'blatt', file: '{F}/bauernbrot.pdf' }],
    },
  ),
  instance(
    'rezepte',
    'rezept-2',
    {
      name: 'Zimtschnecken',
      art: 'suess',
      minuten: '50',
      zubereitung: 'Germteig dünn ausrollen, mit Butter, Zucker und Zimt bestreichen, einrollen.',
      gebacken: date(-14),
      geteilt: day(-13, '10:05'),
    },
    { images: [{ key: 'bild', image: '{F}/recipes/zimtschnecken.jpg' }] },
  ),
  instance('rezepte', 'rezept-3', { name: 'Kürbiscracker', art: 'pikant' }),
  instance('kurse', 'kurs-1', {
    name: 'Sauerteig für Anfänger',
    termin: day(12, '09:00'),
    status: 'Stammgast',
  }),
  instance('kurse', 'kurs-2', {
    name: 'Laugenbrezeln für Profis',
    termin: day(19, '14:00'),
    status: 'Meisterbäcker',
  }),
  instance(
    'aktionen',
    'aktion-1',
    { name: 'Vier Semmeln zum Preis von drei', bis: date(4) },
    { images: [{ key: 'bild', image: '{F}/recipes/semmeln.jpg' }] },
  ),
  instance(
    'aktionen',
    'aktion-2',
    { name: 'Kaffee und Kipferl um 3,50 €', bis: date(11) },
    { images: [{ key: 'bild', image: '{F}/recipes/kaffee.jpg' }] },
  ),
];
