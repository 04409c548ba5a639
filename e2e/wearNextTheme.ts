import type { Page } from '@playwright/test';

/** Dresses the running app in the next of the themes, as their picker does before the restart. */
export const wearNextTheme = (page: Page, themes: string[]) =>
  page.evaluate((ids) => {
    const theme = globalThis.device!.theme!;
    const next = ids[(ids.indexOf(theme.getWorn()!) + 1) % ids.length];
    theme.wear(next);
    return next;
  }, themes);
