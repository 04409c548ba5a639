/*
 * Walks the app's screens as a member and checks that they load, can be used with a screen reader
 * and take a touch at once. The first scenario follows the menu of the showcase configuration
 * recursively and gathers what a reader would miss. The others go to one place each: a sheet, a
 * search and, on Android, a phone set to another language.
 */
import showcase from '../../config/showcase.json';
import { wait } from '../hands';
import { openMenu, startAsMember } from '../member';
import { readText } from '../native/texts';
import { findUnspoken } from '../native/unspoken';
import type { Scenarios } from '../types';

interface MenuEntry {
  title: string;
  children?: MenuEntry[];
}

/** These leave the menu: for the login, the browser and another tab. */
const LEAVING = ['Abmelden', 'Website im Browser', 'Umfragen'];

export default {
  async 'every screen of the menu opens, and a screen reader finds what can be pressed there'(
    phone,
  ) {
    // Gathers names over the whole walk instead of stopping at the first, so one run reports them
    // together. As a set it keeps a name once per title.
    const unspoken = new Set();
    phone.device.animationScale = 0.05;
    await startAsMember(phone);
    await openMenu(phone);
    const visit = async ({ title, children = [] }: MenuEntry) => {
      if (LEAVING.includes(title)) return;
      await phone.press(title);
      await wait(50); // its requests start
      const isDrawn = () => phone.top().length > 0 || phone.pages.length > 0;
      await phone.until(() => isDrawn() && !phone.isLoading(), `the content of ${title}`);
      // The screen is searched once it has loaded and before its children are opened, while its
      // own views are still the ones in front.
      for (const name of findUnspoken(phone.views.list()[0][0], phone.os))
        unspoken.add(`${title}: ${name}`);
      for (const child of children) await visit(child);
      await phone.goBack();
    };
    await visit(showcase.menu);
    if (unspoken.size > 0) throw new Error(`Nobody hears of ${[...unspoken].join('; ')}`);
  },

  async 'a screen reader goes into the sheet that a press has opened'(phone) {
    await startAsMember(phone);
    // True while some view on the phone confines the screen reader to itself, as a modal sheet
    // does on iOS.
    const isLimited = () =>
      phone.views.list().some(([{ props }]) => props.accessibilityViewIsModal);
    await openMenu(phone, 'Schaufenster', 'Club', 'Vitrine', 'Prämien');
    await phone.see('Sortierung');
    // Checked before the press too: a sheet that confined the reader while closed would make the
    // check at the end pass for the wrong reason.
    if (isLimited()) throw new Error('A closed sheet keeps the reader from the screen');
    await phone.press('Sortierung');
    // The same word is on the button, so seeing it proves nothing. The reader itself must have
    // moved to a view that reads "Sortierung".
    const isRead = () => phone.readerAt && readText(phone.readerAt) === 'Sortierung';
    await phone.until(isRead, 'the title of the sheet');
    if (phone.os === 'ios' && !isLimited()) throw new Error('The reader stays in the screen below');
  },

  async 'one press opens what a search has found, with the keyboard open'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Filialfinder', 'locations.search');
    await phone.type('locations.searchField', 'Naschmarkt');
    // The other shop has to vanish first, which shows that the list has been narrowed by the
    // search.
    await phone.miss('FILIALE ALTSTADT');
    await phone.see('FILIALE NASCHMARKT');
    await wait(300); // with the answer the list moves to its top, and takes the touch meanwhile
    const [shop] = await phone.see('FILIALE NASCHMARKT');
    // Touches the view directly and once; the opening hours then show that this single touch was
    // enough.
    await phone.views.touch(shop);
    await phone.see('Montag: 06:30-18:30');
  },
} satisfies Scenarios;

export const android = {
  async "a phone of another language divides no word of the app's by its own rules"(phone) {
    // The phone is Turkish while the app's texts are German, and the long name of the reward must
    // still be found in one piece.
    phone.device.language = 'tr-TR';
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Club', 'Vitrine', 'Prämien');
    await phone.see('Frühstückskipferl');
  },
} satisfies Scenarios;
