/*
 * Builds the catalogue of rewards from three sources: hand-written ones that each show a special
 * case, a compact table of ordinary ones, and a final pair with promo codes. All of them pass
 * through one helper that supplies the defaults, so an entry states just what sets it apart. The
 * list is assembled anew on each call, which also recomputes the validity dates. Ids are partly
 * written out and partly counted up from the table position, so the three ranges have to stay
 * clear of each other.
 */
import { day } from '~/backend/data/dates';
import { sourdoughForm } from '~/backend/data/forms';
import { poolOf } from '~/backend/data/pointPools';
import type { Reward } from '~/backend/rewards/Reward';

/**
 * Requires the four fields for which inShop has no default, so forgetting one is a compile error.
 * Everything else is optional and may replace a default. The category is left optional because
 * inShop falls back to "Gebäck".
 */
type Draft = Partial<Reward> & Pick<Reward, 'id' | 'name' | 'description' | 'needed_points'>;

/** An ordinary reward: redeemed in any shop, as often as the points allow. */
function inShop(draft: Draft): Reward {
  // The draft is spread last, so any field in it beats the default. Picture addresses follow from
  // the id: 1005 gets 1005.jpg as its image and 1005-s.jpg as its preview. Arrays are replaced,
  // not joined, which is why 1001 repeats its preview next to the three detail pictures. To have
  // no picture at all, a draft must say so with an empty image and an empty list, as 1016 does;
  // leaving the fields out would bring the derived addresses back.
  return {
    category: 'Gebäck',
    contest: false,
    reward_type: 1,
    consume_points: true,
    show_progress_bar: true,
    image: `{F}/rewards/${draft.id}.jpg`,
    pictures: [{ type: 'preview', image: `{F}/rewards/${draft.id}-s.jpg` }],
    ...draft,
  };
}

/**
 * Spread at the start of a draft, so that the reward's own fields can still override it. Since
 * inShop puts the draft after its defaults, reward_type 3 replaces the usual 1. The ways to show
 * the code are not included, because they differ: 1003 offers four, 1004 just the text. Each
 * reward that uses this therefore sets promo_redeem_types itself.
 */
const promoCode: Partial<Reward> = {
  reward_type: 3,
  promo_info_text: '<p>Zeig den Code an der Kassa oder gib ihn im Online-Shop ein.</p>',
};

/** Rewards that each show one rule of the club. */
const special = (): Reward[] => [
  inShop({
    id: '1001',
    name: 'Frühstückskipferl',
    category: 'Featured',
    needed_points: 100,
    description:
      '<p>Buttrig, blättrig und noch warm vom Blech: unser <b>Frühstückskipferl</b> backen wir jeden Morgen ab fünf Uhr.</p><p>Dazu passt ein Häferl Kaffee.</p><p><img src="{F}/scenes/melange-honey.jpg" alt="Häferl Kaffee neben einem Kipferl"></p>',
    pictures: [
      { type: 'preview', image: '{F}/rewards/1001-s.jpg' },
      { type: 'detail', image: '{F}/rewards/1001-1.jpg' },
      { type: 'detail', image: '{F}/rewards/1001-2.jpg' },
      { type: 'detail', image: '{F}/rewards/1001-3.jpg' },
    ],
    throttle: { redeem_limit: 3, redeem_limit_time_range: 'week' },
    condition_id: 'KIPFERL1001',
  }),
  inShop({
    id: '1002',
    name: 'Jause nach Wahl',
    needed_points: 250,
    description:
      '<p>Ein frisch belegtes Weckerl mit einem Getränk dazu. Du sagst uns, was drauf soll.</p>',
    require_shop_when_redeemed: true,
    variations: {
      variation_groups: [
        {
          key: 'belag',
          name: 'Belag',
          placeholder: 'Belag wählen',
          options: [
            { value: 'kaese', label: 'Bergkäse' },
            { value: 'schinken', label: 'Beinschinken' },
            { value: 'gemuese', label: 'Ofengemüse' },
          ],
        },
        {
          key: 'getraenk',
          name: 'Getränk',
          options: [
            { value: 'apfelsaft', label: 'Apfelsaft' },
            { value: 'kaffee', label: 'Kleiner Brauner' },
          ],
        },
        {
          key: 'ueberraschung',
          name: 'Überraschung',
          random: true,
          options: [
            { value: 'keks', label: 'Butterkeks' },
            { value: 'krapferl', label: 'Mini-Krapferl' },
          ],
        },
      ],
    },
  }),
  inShop({
    ...promoCode,
    id: '1003',
    name: '5 € für den Online-Shop',
    category: 'Featured',
    needed_points: 300,
    description: '<p>Brot, Mehl und Marmelade kommen zu dir nach Hause, 5 € davon zahlen wir.</p>',
    promo_redeem_types: [
      { type: 'TEXT' },
      { type: 'BARCODE' },
      { type: 'QR_CODE', uri: '{W}/shop/?gutschein={{promoCode}}' },
      { type: 'LINK', uri: '{W}/shop/?gutschein={{promoCode}}' },
    ],
  }),
  inShop({
    ...promoCode,
    id: '1004',
    name: 'Gratis Versand',
    category: 'Kaffee',
    needed_points: 80,
    description:
      '<p>Aktiviere die Prämie und du bekommst deinen Code für eine Lieferung ohne Versandkosten.</p>',
    promo_redeem_types: [{ type: 'TEXT' }],
    rules: { activation: true },
  }),
  inShop({
    id: '1005',
    name: 'Brot zum halben Preis',
    needed_points: 150,
    description:
      '<p>Zuerst aktivieren, dann beim nächsten Einkauf einlösen: Ein Laib deiner Wahl zum halben Preis.</p>',
    rules: { activation: true },
  }),
  inShop({
    id: '1006',
    name: 'Doppelte Punkte am Samstag',
    needed_points: 0,
    reward_type: 7,
    consume_points: false,
    show_progress_bar: false,
    description:
      '<p>Einmal einschalten und samstags für jeden Euro 20 statt 10 Punkte sammeln.</p>',
    rules: { activation: true },
  }),
  inShop({
    id: '1007',
    name: 'Ein Monat Stammplatz',
    category: 'Kaffee',
    needed_points: 200,
    reward_type: 7,
    description: '<p>Dein Platz am Fenster: einen Monat lang halten wir ihn bis neun Uhr frei.</p>',
    rules: { activation: true },
  }),
  inShop({
    id: '1008',
    name: 'Brotsackerl aus Leinen',
    category: 'Featured',
    needed_points: 400,
    shipping: true,
    description:
      '<p>Hält Brot tagelang frisch. Wir schicken dir das Sackerl per Post nach Hause.</p>',
    redeem_success_alert_text: 'Dein Brotsackerl ist in den nächsten Tagen bei dir.',
    rules: { refusal: { code: 'LIMIT_REACHED', after: 1 } },
  }),
  inShop({
    id: '1009',
    name: 'Sauerteig-Starter',
    needed_points: 120,
    instant: true,
    app_form: sourdoughForm,
    description: '<p>Ein Glas von unserem Sauerteig, 30 Jahre alt und sehr lebendig.</p>',
    redeem_success_alert_text: 'Dein Sauerteig wartet ab morgen in deiner Filiale.',
  }),
  inShop({
    id: '1010',
    name: 'Zehnter Kaffee gratis',
    category: 'Kaffee',
    needed_points: 10,
    point_pool: poolOf('20'),
    description: '<p>Neun Stempel hast du dir ertrunken, der zehnte Kaffee geht auf uns.</p>',
  }),
  inShop({
    id: '1011',
    name: 'Hauptplatz-Brezel',
    needed_points: 50,
    shop: {
      id: '201',
      name: 'Filiale Hauptplatz',
      address: { street: 'Am Kornmarkt 4', city_code: '8010', city: 'Graz' },
    },
    description: '<p>Nur am Hauptplatz: die große Brezel mit grobem Salz.</p>',
  }),
  inShop({
    id: '1012',
    name: 'Osterpinze',
    needed_points: 180,
    limited: true,
    amount: 200,
    availability: 0,
    description: '<p>Flaumig und mit einem Hauch Anis. Heuer sind leider schon alle vergeben.</p>',
  }),
  inShop({
    id: '1013',
    name: 'Backkurs für zwei',
    category: 'Featured',
    needed_points: 5000,
    limited: true,
    amount: 12,
    availability: 7,
    description:
      '<p>Ein Vormittag in der Backstube: Ihr mischt, knetet und formt, und am Ende nehmt ihr vier Laibe mit nach Hause.</p>',
  }),
  inShop({
    id: '1014',
    name: 'Meisterfrühstück',
    category: 'Kaffee',
    needed_points: 350,
    required_status: { name: 'Meisterbäcker' },
    valid_from: day(-60),
    valid_until: day(-5, '18:00'),
    description: '<p>Das große Frühstück für unsere treuesten Gäste.</p>',
  }),
  inShop({
    id: '1015',
    name: 'Willkommenskrapfen',
    needed_points: 0,
    single_use: true,
    description: '<p>Schön, dass du da bist! Ein Krapfen zum Einstand.</p>',
  }),
  inShop({
    id: '1016',
    name: 'Kostprobe an der Theke',
    needed_points: 0,
    show_progress_bar: false,
    image: '',
    pictures: [],
    description: '',
  }),
  inShop({
    id: '1017',
    name: 'Krapfen vom Blech',
    needed_points: 90,
    description: '<p>Frisch gefüllt mit Marillenmarmelade, nur solange das Blech reicht.</p>',
    bounty_redeem_alert_header: 'Krapfen holen?',
    bounty_redeem_alert_text: 'Zeig den Gutschein gleich an der Theke, er gilt nur kurz.',
    redeem_description: '<p>Geh zur Theke und löse den Krapfen erst dort ein.</p>',
    rules: { refusal: { code: 'BOUNTY_PAUSED', after: 0 } },
  }),
];

/** Name, points, category, text. */
const ordinary: [string, number, string, string][] = [
  [
    'Kürbiskernweckerl',
    60,
    'Gebäck',
    'Mit steirischen Kürbiskernen, außen knusprig, innen saftig.',
  ],
  ['Zimtschnecke', 110, 'Gebäck', 'Viel Zimt, viel Butter und ein bisschen Zuckerguss.'],
  ['Topfengolatsche', 120, 'Gebäck', 'Plunderteig mit cremigem Topfen und Vanille.'],
  ['Kleiner Brauner', 90, 'Kaffee', 'Kräftig, mit einem Schluck Obers.'],
  ['Melange', 130, 'Kaffee', 'Milder Kaffee unter einer Haube aus Milchschaum.'],
  ['Roggenlaib', 220, 'Featured', 'Ein Kilo Natursauerteig, im Steinofen gebacken.'],
  ['Apfelstrudel', 160, 'Gebäck', 'Hauchdünn gezogen und voll mit steirischen Äpfeln.'],
  ['Kakao mit Schlag', 120, 'Kaffee', 'Dunkle Schokolade, warme Milch, eine Haube Schlagobers.'],
  ['Nussbrot', 240, 'Gebäck', 'Walnüsse und Honig machen es auch ohne Belag zum Genuss.'],
  ['Mohnflesserl', 50, 'Gebäck', 'Handgeflochten und dick mit Mohn bestreut.'],
  ['Eiskaffee', 180, 'Kaffee', 'Kalter Kaffee, zwei Kugeln Vanilleeis, Schlagobers.'],
  ['Familienfrühstück', 680, 'Featured', 'Zehn Stück Gebäck, Butter, Marmelade und vier Eier.'],
  ['Marillenmarmelade', 260, 'Featured', 'Aus Marillen, die im Juli reif vom Baum kommen.'],
];

/**
 * These take the ids right after the ordinary table, whose 13 rows fill 1018 to 1030. A fourteenth
 * row there would become 1031 and clash with the first entry here, so move these ids before adding
 * one. The first entry names no category and thus lands in "Gebäck"; the second sets its own.
 */
const promoCodes = (): Reward[] => [
  inShop({
    ...promoCode,
    id: '1031',
    name: '10 % auf dein Jausenpaket',
    needed_points: 140,
    description: '<p>Für die nächste Wanderung: Brot, Käse und Aufstrich aus dem Online-Shop.</p>',
    promo_redeem_types: [{ type: 'TEXT' }, { type: 'BARCODE' }],
    rules: { activation: true },
  }),
  inShop({
    ...promoCode,
    id: '1032',
    name: 'Kaffeebohnen minus 2 €',
    category: 'Kaffee',
    needed_points: 110,
    description: '<p>Unsere Hausröstung für daheim, im Online-Shop um 2 € günstiger.</p>',
    promo_redeem_types: [{ type: 'TEXT' }],
    rules: { activation: true },
  }),
];

/**
 * The order of the result is special, ordinary, promo codes, with ids rising from 1001 to 1032.
 * Rows of the table get their id from their position: "Zimtschnecke" has index 1 and becomes
 * "1019", so new rows belong at the end if existing ids are to stay. The text goes into the
 * paragraph unescaped and must therefore be valid HTML. Calling this needs pool "20" to exist,
 * since poolOf throws for an unknown id and no list would be returned. The reward objects are new
 * each time, but the form of 1009 is one shared object.
 */
export const createRewards = (): Reward[] => [
  ...special(),
  ...ordinary.map(([name, points, category, text], index) =>
    inShop({
      id: String(1018 + index),
      name,
      needed_points: points,
      category,
      description: `<p>${text}</p>`,
    }),
  ),
  ...promoCodes(),
];
