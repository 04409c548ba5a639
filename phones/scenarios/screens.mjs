/*
 * Opens the screens of the menu one after another as a member and waits until each has content and
 * has stopped loading. The menu comes from the showcase configuration, so a new entry there is
 * visited without a change here.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { wait } from '../hands.mjs';
import { openMenu, startAsMember } from '../member.mjs';

const file = join(import.meta.dirname, '../../config/showcase.json');
const { menu } = JSON.parse(readFileSync(file, 'utf8'));
/** These leave the menu: for the login, the browser and another tab. */
const LEAVING = ['Abmelden', 'Website im Browser', 'Umfragen'];

export default {
  async 'every screen of the menu opens'(phone) {
    phone.device.animationScale = 0.05;
    await startAsMember(phone);
    await openMenu(phone);
    const visit = async ({ title, children = [] }) => {
      if (LEAVING.includes(title)) return;
      await phone.press(title);
      await wait(50); // its requests start
      // A screen that hasn't begun to load isn't loading either, so something must be drawn as
      // well.
      const isDrawn = () => phone.top().length > 0 || phone.pages.length > 0;
      await phone.until(() => isDrawn() && !phone.isLoading(), `the content of ${title}`);
      // Children are pressed on their parent's screen, so the way back comes after them.
      for (const child of children) await visit(child);
      await phone.goBack();
    };
    await visit(menu);
  },
};
