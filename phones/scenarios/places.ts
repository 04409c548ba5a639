/*
 * Tests the search for places: the request made with the phone's position, the pins and groups on
 * the map, and the ways from a place to other apps. Pins are judged by their pictures, as a
 * selected one looks different from the rest, and markers given to the map are compared with the
 * pins it shows. The checks wait until the map has settled, because pins change some time after a
 * press or a move.
 */
import { findRequest, logIn, openMenu, startAsGuest, startAsMember, toLink } from '../member';
import { readText } from '../native/texts';
import type { Phone, Pin, Scenarios } from '../types';

/** The request for the shops around the member. */
const findNearby = (phone: Phone) =>
  findRequest(phone, 'GET', String(phone.device.position?.latitude));

/** How many pins of the map in front have which picture, the most frequent first. */
function countPins(phone: Phone) {
  // Pins without a picture are counted together under undefined.
  const counts = new Map<string | undefined, number>();
  for (const { picture } of phone.maps.pins()) counts.set(picture, (counts.get(picture) ?? 0) + 1);
  // Sorted by number, so the result does not depend on the order of pins: twelve pins with one
  // selected give 11 and 1.
  return [...counts.values()].sort((one, other) => other - one);
}

/**
 * Lists are compared as text, "11,1" with "11,1". The message is a function so that it tells the
 * count at the time of failure, not at the start.
 */
const seePins = (phone: Phone, ...expected: number[]) =>
  phone.until(
    () => String(countPins(phone)) === String(expected),
    () => `${expected} pins, there are ${countPins(phone)}`,
  );

export const android = {
  async 'the approximate position is one, too'(phone) {
    phone.device.answers.position = 'approximate';
    await startAsMember(phone);
    await openMenu(phone, 'Filialfinder');
    await findNearby(phone);
  },
} satisfies Scenarios;

export default {
  async 'two questions of the system at once both get an answer'(phone) {
    // Without the app's own dialogue before it, the system's question about pushes can meet the
    // one about the position.
    const firebase = { enable_custom_permission_dialogue: false };
    await phone.control('settings', { patch: { extensions: { firebase } } });
    const target = { open_type: 'app_screen', shortcut_ids: ['5db6e3e5d63e2be835ecc05d'] };
    await startAsGuest(phone, { link: toLink(phone, target) });
    await logIn(phone);
    // The two requests stand for the two answers: the position goes into this one, the permission
    // for pushes leads to the next.
    await findNearby(phone);
    await findRequest(phone, 'POST', 'fcm-registration-token');
  },

  async 'a map keeps its pins, and only the last one pressed is selected'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Filialfinder', 'locations.toggleMap');
    // A count of 0 is falsy, so the wait lasts until there are pins, and then gives their number.
    const count = await phone.until(() => phone.maps.pins().length, 'pins');
    for (const index of [4, 2, 1]) {
      const at = ({ node }: Pin) => node.props.coordinate!.latitude;
      // Sorting by latitude gives the pins a fixed order, so 4, 2 and 1 mean three different
      // places even if the map lists them differently after a press.
      const [pin] = phone.maps
        .pins()
        .sort((one, other) => at(one) - at(other))
        .slice(index);
      phone.maps.press(pin);
      // Had the pin before stayed selected, the counts would be count - 2 and 2; a lost pin would
      // lower the sum.
      await seePins(phone, count - 1, 1);
    }
    const [card] = await phone.until(
      () =>
        phone.views
          .listReachable()
          .findLast(([{ props }]) => props.testID?.startsWith('place.item')),
      'the card of the place',
    );
    await phone.press(String(card.props.testID));
    await phone.see('place.map');
    await phone.goBack();
    await phone.miss('place.map');
    // The selection has to outlast the visit to the place.
    await seePins(phone, count - 1, 1);
  },

  async 'a group of places parts at a press, and none gets lost'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Filialen', 'Liste mit Symbolen', 'locations.toggleMap');
    // These are the markers that the app hands to the map, whether or not the map shows them as
    // pins.
    const given = () => phone.views.list().filter(([{ viewName }]) => viewName === 'RNMapsMarker');
    const seeAll = () =>
      phone.until(
        () => given().length > 0 && phone.maps.pins().length === given().length,
        () => `${given().length} places, there are ${phone.maps.pins().length}`,
      );
    await seeAll();
    // A group is known by a text that begins with a digit, its number of places.
    const group = ({ node }: Pin) => /^\d/.test(readText(node));
    // From a wide region to a narrow one and back, so groups have to part and form again without
    // losing a marker.
    for (const span of [0.4, 0.05, 0.4]) {
      const region = { ...phone.device.position, latitudeDelta: span, longitudeDelta: span };
      await phone.happen('RNMapsMapView', 'topRegionChange', { region, isGesture: true });
      await seeAll();
    }
    const { node } = await phone.until(() => phone.maps.pins().find(group), 'a group');
    phone.maps.press({ node });
    // Compared by tag: the pressed group itself has to go, while other groups may stay.
    await phone.until(() => !given().some(([{ tag }]) => tag === node.tag), 'its places');
    await seeAll();
  },

  async 'places lead to the map, calls to the phone, events into the calendar'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Filialen', 'Eine Filiale', 'place.map');
    await phone.press('iconNode.directions');
    const map = phone.os === 'ios' ? 'https://maps.apple.com/' : 'geo:';
    await phone.until(() => phone.left.some((url) => url.startsWith(map)), 'the map');
    // Three screens lie above the menu by now; the next press needs it in front again.
    for (let step = 0; step < 3; step++) await phone.goBack();

    await phone.press('Inhalte');
    await phone.press('Über uns');
    await phone.press('Telefon');
    await phone.until(() => phone.left.some((url) => url.startsWith('tel:')), 'the call');
    await phone.goBack();
    await phone.press('Veranstaltungen');
    await phone.press('Zum Kalender hinzufügen');
    const event = await phone.until(() => phone.events[0], 'the event');
    // Adding one event must not need access to the member's calendars.
    if (phone.questions.includes('calendar')) throw new Error('Asked for all calendars');
    // Written as a negation so that an invalid date, which compares as false, fails as well.
    if (!(new Date(event.startDate) < new Date(event.endDate))) throw new Error('It never ends');
  },
} satisfies Scenarios;
