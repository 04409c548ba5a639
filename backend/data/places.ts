/*
 * Builds the full list of shops, partners and cafés from three compact tables. The tables are
 * joined in a fixed order, and the position in the joined list decides a place's id, texts, hours
 * and reward count. A few places then get fields replaced by id. Because ids come from positions,
 * the order of the rows is part of the data: rewards and polls elsewhere refer to ids such as
 * "201" and "209".
 */
import type { Place } from '~/backend/places/Place';

/** Children of "1057", the category that the app's shop list shows. */
export const placeCategories = [
  { id: '1058', name: 'Filialen' },
  { id: '1059', name: 'Partner' },
  { id: '1060', name: 'Cafés' },
];

/**
 * Places carry one of the child ids 1058 to 1060, not this one.
 */
export const PARENT_CATEGORY = '1057';

/**
 * The const assertion keeps the days as literal types instead of plain strings. The five entries
 * are shared by the places that list them, so treat them as read-only.
 */
const week = (['mon', 'tue', 'wed', 'thu', 'fri'] as const).map((day) => ({
  day,
  from_hour: '06:30',
  to_hour: '18:30',
}));
const saturday = { day: 'sat' as const, from_hour: '07:00', to_hour: '13:00' };
/**
 * Added to every third place, starting with the first: 201, 204, 207 and so on.
 */
const sunday = { day: 'sun' as const, from_hour: '07:30', to_hour: '11:30' };

/**
 * Handed out in rotation: with four texts, 201 and 205 get the same one.
 */
const texts = [
  'Hier duftet es ab halb sieben nach frischem Gebäck. Am Fenster stehen vier kleine Tische für den ersten Kaffee.',
  'Brot aus dem Steinofen, dazu Jause zum Mitnehmen. Mittags gibt es eine warme Suppe mit Weckerl.',
  'Unsere kleinste Backstube: Der Ofen steht mitten im Laden, und du kannst zuschauen.',
  'Große Brottheke, sonniger Gastgarten und am Samstag Musik zum Frühstück.',
];

/** Name, street, postcode, town, longitude, latitude. */
type Entry = [string, string, string, string, number, number];

/**
 * These 22 rows become ids 201 to 222. Inserting or removing a row shifts the ids of all rows
 * after it, partners and cafés included, and the exceptions would then hit the wrong places. The
 * last row has 0 for both coordinates, which marks a place without a fixed position.
 */
const shops: Entry[] = [
  ['Filiale Hauptplatz', 'Am Kornmarkt 4', '8010', 'Graz', 15.4383, 47.0709],
  ['Filiale Lendmarkt', 'Lindenzeile 18', '8020', 'Graz', 15.4313, 47.0758],
  ['Filiale Bahnhof', 'Schienengasse 2', '8020', 'Graz', 15.4178, 47.0722],
  ['Filiale Geidorf', 'Rosensteig 31', '8010', 'Graz', 15.4448, 47.0812],
  ['Filiale St. Peter', 'Obstgartenweg 9', '8042', 'Graz', 15.4731, 47.0553],
  ['Filiale Andritz', 'Quellenzeile 55', '8045', 'Graz', 15.4246, 47.1118],
  ['Filiale Jakomini', 'Mühlradgasse 7', '8010', 'Graz', 15.4431, 47.0638],
  ['Filiale Eggenberg', 'Schlossallee 120', '8020', 'Graz', 15.3987, 47.0732],
  ['Filiale Neubau', 'Seidenfadengasse 14', '1070', 'Wien', 16.3491, 48.2021],
  ['Filiale Naschmarkt', 'Zimtzeile 3', '1040', 'Wien', 16.3631, 48.1985],
  ['Filiale Praterstern', 'Karussellweg 1', '1020', 'Wien', 16.3922, 48.2189],
  ['Filiale Währing', 'Gartenstiege 22', '1180', 'Wien', 16.3338, 48.2261],
  ['Filiale Favoriten', 'Ziegelofenstraße 88', '1100', 'Wien', 16.3778, 48.1742],
  ['Filiale Landstraße', 'Kipferlgasse 5', '1030', 'Wien', 16.3859, 48.2048],
  ['Filiale Taubenmarkt', 'Donausteig 11', '4020', 'Linz', 14.2861, 48.3047],
  ['Filiale Urfahr', 'Uferzeile 40', '4040', 'Linz', 14.2838, 48.3139],
  ['Filiale Altstadt', 'Salzträgergasse 6', '5020', 'Salzburg', 13.0436, 47.7997],
  ['Filiale Lehen', 'Salzachzeile 73', '5020', 'Salzburg', 13.0294, 47.8136],
  ['Filiale Leoben', 'Bergmannsplatz 3', '8700', 'Leoben', 15.0949, 47.3765],
  ['Filiale Fürstenfeld', 'Thermenweg 12', '8280', 'Fürstenfeld', 16.0806, 47.0508],
  ['Filiale Leibnitz', 'Weinlandstraße 25', '8430', 'Leibnitz', 15.5384, 46.7817],
  ['Verkaufswagen', 'Jeden Tag woanders', '8010', 'Graz', 0, 0],
];

/**
 * Ids 223 to 225. The second partner has the same coordinates as the first shop, so two places
 * share one point.
 */
const partners: Entry[] = [
  ['Imkerei Honigtau', 'Am Bienenhang 2', '8043', 'Graz', 15.5012, 47.0897],
  ['Käserei Almblick', 'Sennerweg 8', '8010', 'Graz', 15.4383, 47.0709],
  ['Mühle am Bach', 'Mahlgang 1', '8501', 'Lieboch', 15.3376, 46.9745],
];

/**
 * Ids 226 and 227; the first is the one whose exception adds a link for bookings.
 */
const cafes: Entry[] = [
  ['Café Zuckerlöffel', 'Sonnenfleck 9', '8010', 'Graz', 15.4419, 47.0741],
  ['Café Zur Melange', 'Sesselgasse 17', '1010', 'Wien', 16.3709, 48.2107],
];

function createPlace(
  [name, street, city_code, city, lng, lat]: Entry,
  index: number,
  category: string,
): Place {
  // The index counts across all three tables: the first café has index 25 and becomes "226".
  const id = String(201 + index);
  // Only the longitude is tested, so 0 is reserved for "no position" and both location and coord
  // become null.
  const isKnown = lng !== 0;
  // The position is given twice: location lists longitude before latitude, coord names them. The
  // reward count cycles through 6, 9, 12, 15 and 18; index 6 gives 6 + 1 * 3 = 9.
  return {
    id,
    name,
    logo: `{F}/shops/${id}-logo.png`,
    image: `{F}/shops/${id}.jpg`,
    description: `<p>${texts[index % texts.length]}</p>`,
    address: {
      street,
      city_code,
      city,
      location: isKnown ? { coordinates: [lng, lat] } : null,
    },
    coord: isKnown ? { lat, lng } : null,
    loyalty_enabled: true,
    reward_count: 6 + (index % 5) * 3,
    homepage: `{W}/filiale.html?id=${id}`,
    email: `filiale${id}@tesmar.example`,
    phone_number: `+43 316 000${id}`,
    rsvpLink: '',
    opening_hours: {
      open: [...week, saturday, ...(index % 3 === 0 ? [sunday] : [])],
      text: 'An Feiertagen geschlossen.',
    },
    category,
    featured: false,
  };
}

/** What single places do differently from the others. */
const exceptions: Record<string, Partial<Place>> = {
  '201': {
    featured: true,
    opening_hours: { open: [...week, saturday, sunday], text: 'An Feiertagen bis 11:30 Uhr.' },
  },
  '205': { image: '', opening_hours: { text: '' }, homepage: '', email: '', phone_number: '' },
  '209': { featured: true },
  '213': { loyalty_enabled: false, reward_count: 0 },
  '222': { opening_hours: { text: 'Wo wir heute stehen, erfährst du jeden Morgen im Club.' } },
  '226': { featured: true, rsvpLink: '{W}/tisch.html' },
};

/**
 * Makes new place objects on each call, so changing a field of one place doesn't reach the next
 * list.
 */
export const createPlaces = (): Place[] =>
  [
    ...shops.map((entry) => ({ entry, category: '1058' })),
    ...partners.map((entry) => ({ entry, category: '1059' })),
    ...cafes.map((entry) => ({ entry, category: '1060' })),
  ].map(({ entry, category }, index) => {
    const place = createPlace(entry, index, category);
    // A shallow merge: an exception's opening_hours replaces the whole object. So 205 and 222 end
    // up with a text but no open list, and 201 has to repeat its week. Places without an exception
    // spread undefined, which adds nothing.
    return { ...place, ...exceptions[place.id] };
  });
