import { openMenu, startAsMember } from '../member.mjs';

export default {
  async 'a shop shows its way on the map, an event goes into the calendar'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Filialen', 'Eine Filiale', 'place.map');
    await phone.press('iconNode.directions');
    const map = phone.os === 'ios' ? 'https://maps.apple.com/' : 'geo:';
    await phone.until(() => phone.left.some((url) => url.startsWith(map)), 'the map');
    for (let step = 0; step < 3; step++) await phone.goBack();

    await phone.press('Inhalte');
    await phone.press('Veranstaltungen');
    await phone.press('Zum Kalender hinzufügen');
    const event = await phone.until(() => phone.events[0], 'the event');
    if (!(new Date(event.startDate) < new Date(event.endDate))) throw new Error('It never ends');
  },
};
