/*
 * Checks on Android that the back button closes what lies on top and leaves the app last. Each
 * scenario opens several layers, presses back once for each and waits for the expected one to
 * vanish. The phone notes in `left` where the app was left for.
 */
import { openMenu, startAsMember } from '../member.mjs';

export const android = {
  async "Android's back closes one thing after the other, and at last the app"(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Profil', 'account.button.editProfile');
    await phone.press('Foto aufnehmen');
    await phone.see('Fotomediathek');
    // Listed from the top layer down; another order would wait for a screen that is still covered.
    for (const closed of [
      'Fotomediathek',
      'screen.materialeditprofile',
      'screen.materialaccount',
    ]) {
      await phone.back();
      await phone.miss(closed);
    }
    await openMenu(phone, 'Backschule', 'Backschule-Anmeldung', 'Kurs wählen');
    await phone.see('Plunder und Kipferl');
    for (const closed of ['Plunder und Kipferl', 'screen.form', 'Backschule-Anmeldung']) {
      await phone.back();
      await phone.miss(closed);
    }
    await phone.press('tabBarItem.News');
    await phone.back();
    // At the first tab one press must not leave yet; the second has to lead to the home screen.
    if (phone.left.length > 0) throw new Error('One press was enough to leave');
    await phone.back();
    await phone.until(() => phone.left.includes('home'), 'the home screen');
  },

  async "Android's back closes the sheet in the map before the map"(phone) {
    await phone.control('settings', { profile: 'map-button' });
    await startAsMember(phone);
    for (const step of ['tabBarItem.Mehr', 'header.map', 'mapModal.toggle', 'Filiale Naschmarkt']) {
      await phone.press(step);
    }
    await phone.see('placeDetailsOverlay');
    await phone.back();
    await phone.miss('placeDetailsOverlay');
    await phone.see('screen.materialPlacesList');
    await phone.back();
    await phone.miss('screen.materialPlacesList');
  },
};
