/** Parent category, its schema and its children's names; children count up from the parent. */
const parents: [number, string, string[]][] = [
  [1327310, 'trellik.menu.Menu', ['Frühstück', 'Kaffee']],
  [1327320, 'trellik.books.Books', ['Backbücher', 'Für Kinder']],
  [1327330, 'trellik.products.Products', ['Backstube', 'Geschenke']],
  [1327340, 'trellik.events.events', ['Kurse und Feste', 'Verkostungen']],
  [1327350, 'trellik.photos.Photos', ['Aus der Backstube', 'Feste']],
  [1327360, 'trellik.video.Videos', ['Backen lernen', 'Hinter den Kulissen']],
  [1327370, 'trellik.places.places', ['Genusspartner', 'Märkte']],
];

export interface ContentCategory {
  id: string;
  /**
   * Parents get no record of their own; they appear only here.
   */
  parent: string;
  name: string;
  schema: string;
}

/**
 * "Für Kinder" is second below 1327320, so its id is "1327322". The content files repeat such ids
 * as literals, so new names belong at the end of a list. A tenth child would collide with the next
 * parent's number.
 */
export const contentCategories: ContentCategory[] = parents.flatMap(([parent, schema, names]) =>
  names.map((name, index) => ({
    id: String(parent + index + 1),
    parent: String(parent),
    name,
    schema,
  })),
);
