import { expect, type Locator, type Page } from '@playwright/test';
import type { ConfigurationDocument, RecordReference } from '~/config';

export interface MenuEntry {
  id: string;
  title: string;
  /** What it does in place of opening a screen: it leads to the login, or out of the app. */
  action: string | null;
  children: MenuEntry[];
}

function readEntry(document: ConfigurationDocument, { id }: RecordReference): MenuEntry {
  const { attributes, relationships } = document.included.find((record) => record.id === id)!;
  const children = [relationships?.children?.data ?? []].flat();
  return {
    id,
    title: attributes.title,
    action: attributes.action,
    children: children.map((child) => readEntry(document, child)),
  };
}

/** The menu's root, with all that lies below it. */
export function readMenu(document: ConfigurationDocument): MenuEntry {
  const [root] = [document.data.relationships!.navigation.data].flat();
  return readEntry(document, root);
}

/** What a member could press: neither a tab of the same name nor what lies behind. */
export const IN_REACH = ':not([role="tab"] *, [inert] *)';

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

/** A tab or an entry of the drawer or of the first folder, in any language. */
const findTopEntry = (page: Page, { id, title }: MenuEntry) =>
  page
    .getByRole('tab')
    .filter({ has: page.getByTestId(id) })
    .or(page.getByTestId(`tabBarItem.${title}`))
    .or(page.getByTestId(id).and(page.locator(IN_REACH)))
    .filter({ visible: true })
    .last();

/** Some screens show what lies below them by title only. */
const findInnerEntry = (page: Page, { id, title }: MenuEntry) =>
  page
    .getByTestId(id)
    .or(page.getByText(title, { exact: true }))
    .and(page.locator(IN_REACH))
    .filter({ visible: true })
    .last();

const findHeaderButton = (page: Page, name: string) =>
  page
    .getByTestId(`button.header.${name}`)
    .and(page.locator(IN_REACH))
    .filter({ visible: true })
    .last();

/**
 * Opens the entry and everything below it, one after the other, and goes back each time. `look`
 * gets the titles on the way there.
 */
export async function walk(
  page: Page,
  entry: MenuEntry,
  look: (path: string[]) => Promise<void>,
  above: string[] = [],
): Promise<void> {
  if (entry.action) return;
  const path = [...above, entry.title];
  const drawer = findHeaderButton(page, 'sidebar');
  if (above.length === 0 && (await drawer.count())) await drawer.click();
  const target = above.length > 0 ? findInnerEntry(page, entry) : findTopEntry(page, entry);
  await turnTo(page, target);
  await target.click();
  await waitForRest(page);
  await look(path);
  for (const child of entry.children) await walk(page, child, look, path);
  // Only tabs and the entries of a drawer have none.
  const back = findHeaderButton(page, 'back');
  if (above.length > 0 || (await back.count())) await back.click();
}
