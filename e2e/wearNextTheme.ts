import type { Page } from '@playwright/test';
import type { App } from '~/platform/app-builder';

interface Fiber {
  child: Fiber | null;
  memoizedProps: { app?: App } | null;
}

/** Dresses the running app in the next of the themes, as their picker does before the restart. */
export const wearNextTheme = (page: Page, themes: string[]) =>
  page.evaluate((ids) => {
    const root = Object.entries(document.getElementById('root')!);
    let fiber: Fiber | null = root.find(([name]) => name.startsWith('__reactContainer$'))![1];
    while (!fiber!.memoizedProps?.app) fiber = fiber!.child;
    const { app } = fiber!.memoizedProps;
    const store = app.getStore()!;
    const worn = ids.indexOf(store.getState()['trellik.theme'].selectedTheme);
    const next = ids[(worn + 1) % ids.length];
    const { selectTheme } = app.getExtensions()['trellik.theme'];
    store.dispatch((selectTheme as (id: string) => never)(next));
    return next;
  }, themes);
