/*
 * Compares the versions in pressing two tabs again. The page is opened, and both tabs pressed for
 * the first time, inside once, so later turns reuse that page with its tabs already open.
 */
import { logIn } from '../start/member';
import { REWARD } from '../start/open';
import { compareVersions, once, openVersion, untilItStands } from './versions';

async function pressBothTabs(app: Document) {
  for (const title of ['News', 'Tesmar Club']) {
    app.querySelector<HTMLElement>(`[data-testid="tabBarItem.${title}"]`)!.click();
    await untilItStands(app);
  }
}

const openBothTabs = once(async (version) => {
  logIn();
  const app = await openVersion(version, REWARD);
  await pressBothTabs(app);
  return app;
});

compareVersions('press on two tabs that were open before, until they stand', async (version) =>
  pressBothTabs(await openBothTabs(version)),
);
