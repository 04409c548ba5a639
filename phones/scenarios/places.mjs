/*
 * Follows one member from a shop to the map, from a contact to a call and from an event to the
 * calendar. Each step waits until the phone has been left for the right address or has got the
 * event.
 */
import { openMenu, startAsMember } from '../member.mjs';

export default {
  async 'places lead to the map, calls to the phone, events into the calendar'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Filialen', 'Eine Filiale', 'place.map');
    await phone.press('iconNode.directions');
    const map = phone.os === 'ios' ? 'https://maps.apple.com/' : 'geo:';
    await phone.until(() => phone.left.some((url) => url.startsWith(map)), 'the map');
    for (let step = 0; step < 3; step++) await phone.goBack();

    await phone.press('Inhalte');
    await phone.press('Über uns');
    await phone.press('Telefon');
    await phone.until(() => phone.left.some((url) => url.startsWith('tel:')), 'the call');
    await phone.goBack();
    await phone.press('Veranstaltungen');
    await phone.press('Zum Kalender hinzufügen');
    const event = await phone.until(() => phone.events[0], 'the event');
    if (phone.questions.includes('calendar')) throw new Error('Asked for all calendars');
    // The negated comparison also catches unreadable dates, since comparing NaN gives false.
    if (!(new Date(event.startDate) < new Date(event.endDate))) throw new Error('It never ends');
  },
};
