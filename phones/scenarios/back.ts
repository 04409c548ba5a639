/*
 * Checks how a member goes back on each system: by the back button on Android, by a swipe from the
 * edge on iPhones. The Android scenarios open layers and close them from the top down. Those for
 * iPhones also swipe where it must have no effect, then look for the same screen again. The runner
 * takes the export named after its system, so neither set runs on the other.
 */
import { wait } from '../hands';
import { openMenu, startAsGuest, startAsMember, toLink } from '../member';
import type { Scenarios } from '../types';

export const android = {
  async "Android's back closes one thing after the other, and at last the app"(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Profil', 'account.button.editProfile');
    await phone.press('Foto aufnehmen');
    await phone.see('Fotomediathek');
    // Each press has to close the top layer, so the list runs from the photo sheet down to the
    // account screen.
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
    // The first press at a tab must leave the app open. Checked before the second press, since
    // `left` would then hold 'home' either way.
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
    // Shows that the press closed the sheet alone and the map's screen is still there.
    await phone.see('screen.materialPlacesList');
    await phone.back();
    await phone.miss('screen.materialPlacesList');
  },
} satisfies Scenarios;

export const ios = {
  async 'a swipe from the edge goes back, but never past answers that nobody has sent'(phone) {
    await startAsMember(phone);
    const open = async (screen: string, props: object) => {
      await wait(500); // two links at once count as a double tap
      // The link carries the name of a screen and its props, which spares the way through the
      // menus and puts one screen over another.
      await phone.open(toLink(phone, { open_type: 'app_screen', screen, props }));
    };
    await open('marivo.poll.PollDetailScreen', { pollId: '302' });
    await phone.see('Kost und stimm ab');
    await open('marivo.poll.PollQuestionScreen', { pollId: '301' });
    await phone.see('Maronibrot');
    // The question is still unanswered, so the swipe must leave it open.
    await phone.swipeBack();
    await phone.see('Maronibrot');
    await phone.press('Maronibrot');
    for (const step of ['Nächste Frage', 'Nächste Frage', 'Voten']) await phone.press(step);
    await phone.answerAlert('Weiter zum Ergebnis');
    await phone.see('Aktuelles Ergebnis');
    // The result doesn't give way to a swipe either; 'Weiter' is the way out.
    await phone.swipeBack();
    await phone.see('Aktuelles Ergebnis');
    await phone.press('Weiter');
    await phone.miss('Aktuelles Ergebnis');
    await phone.see('Unser Winterbrot');
    // From here swipes work again: the first uncovers the poll that was opened at the beginning,
    // the second closes that one.
    await phone.swipeBack();
    await phone.miss('Unser Winterbrot');
    await phone.see('Kost und stimm ab');
    await phone.swipeBack();
    await phone.miss('Kost und stimm ab');
  },

  async 'a swipe closes a sign-up at its first step alone'(phone) {
    await phone.control('settings', { profile: 'grouped-signup' });
    await startAsGuest(phone);
    await phone.press('Neu registrieren');
    await phone.type('auth.input.email', 'nina@tesmar.example');
    await phone.type('auth.input.password', 'Kipferl2024');
    await phone.type('auth.input.passwordRepeat', 'Kipferl2024');
    await phone.press('button.next');
    await phone.see('Zum Schluss');
    // At this later step a swipe would throw away the whole sign-up, so it must do nothing. The
    // button in the header goes back one step, to the email, and there a swipe may close it.
    await phone.swipeBack();
    await phone.see('Zum Schluss');
    await wait(400); // sooner, it would be a double press
    await phone.press('header.backButton');
    await phone.see('auth.input.email');
    await phone.swipeBack();
    await phone.miss('auth.input.email');
  },

  async 'a swipe leads nobody into an app that is too old'(phone) {
    await phone.control('settings', { profile: 'outdated' });
    await phone.start();
    await phone.see('Zum Update');
    await phone.swipeBack();
    await phone.see('Zum Update');
    // 'Zum Update' could be in front of a drawn app, so the tabs are looked for as well; none may
    // exist.
    if (phone.findAll('tabBarItem.News').length > 0) throw new Error('The app lies open below');
  },
} satisfies Scenarios;
