import { expect, type Locator, type Page } from '@playwright/test';
import type { ConfigurationDocument, RecordReference } from '~/config';
import { readDemoConfiguration } from '~/config/demo';

export interface MenuEntry {
  title: string;
  canonicalName: string;
  children: MenuEntry[];
}

function readEntry(document: ConfigurationDocument, { id }: RecordReference): MenuEntry {
  const { attributes, relationships } = document.included.find((record) => record.id === id)!;
  const children = [relationships?.children?.data ?? []].flat();
  return {
    title: attributes.title,
    canonicalName: attributes.canonicalName,
    children: children.map((child) => readEntry(document, child)),
  };
}

/** The tabs of the demo's menu, with all that lies below them. */
export function readMenu(): MenuEntry[] {
  const document = readDemoConfiguration('http://localhost');
  const [root] = [document.data.relationships!.navigation.data].flat();
  return readEntry(document, root).children;
}

/** What a member could press: neither a tab of the same name nor what lies behind. */
export const IN_REACH = ':not([role="tab"] *, [inert] *)';

/** These lead out of the menu: to the login, another tab or another app. */
const LEAVING = ['Abmelden', 'Website im Browser', 'Instagram', 'Online Shop'];

/** Icons can lie on several pages of a folder. */
async function turnTo(page: Page, target: Locator) {
  const dots = page.getByTestId(/^pageIndicators\./).and(page.locator(IN_REACH));
  await expect(async () => {
    for (const dot of await dots.filter({ visible: true }).all()) {
      if (await target.count()) return;
      await dot.click();
      await waitForRest(page);
    }
    await expect(target).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 30_000 });
}

/** Waits until nothing on the page has changed for a moment: it has moved in and is loaded. */
export const waitForRest = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const rest = () => {
          observer.disconnect();
          resolve();
        };
        let timer = setTimeout(rest, 200);
        const observer = new MutationObserver(() => {
          clearTimeout(timer);
          timer = setTimeout(rest, 200);
        });
        observer.observe(document.body, { subtree: true, childList: true, attributes: true });
        setTimeout(rest, 3000);
      }),
  );

/**
 * Opens the entry and everything below it, one after the other, and goes back each time. `look`
 * gets the titles on the way there.
 */
export async function walk(
  page: Page,
  entry: MenuEntry,
  look: (path: string) => Promise<void>,
  above: string[] = [],
): Promise<void> {
  if (LEAVING.includes(entry.title)) return;
  const path = [...above, entry.title];
  const target = above.length
    ? page
        .getByText(entry.title, { exact: true })
        .and(page.locator(IN_REACH))
        .filter({ visible: true })
        .last()
    : page.getByTestId(`tabBarItem.${entry.title}`);
  await turnTo(page, target);
  await target.click();
  await waitForRest(page);
  await look(path.join(' › '));
  for (const child of entry.children) await walk(page, child, look, path);
  if (above.length) {
    const back = page.getByTestId('button.header.back').and(page.locator(IN_REACH));
    await back.filter({ visible: true }).last().click();
  }
}
