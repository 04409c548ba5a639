import type { Page } from '@playwright/test';

const PRESS_SHIELD = 'pressShield';

/** Gives the page a clock that can go forward, also across restarts. */
export const installClock = (page: Page) =>
  page.addInitScript(() => {
    if (window !== window.top) return;
    let skipped = Number(sessionStorage.getItem('skipped-time'));
    for (const clock of [Date, performance]) {
      const now = clock.now.bind(clock);
      clock.now = () => now() + skipped;
    }
    const request = window.requestAnimationFrame;
    window.requestAnimationFrame = (draw) => request((time) => draw(time + skipped));
    window.skipTime = (duration) => {
      skipped += duration;
      sessionStorage.setItem('skipped-time', String(skipped));
    };
  });

declare global {
  interface Window {
    skipTime(duration: number): void;
  }
}

/** Skips the time in which another press or link would count as a repeated one. */
export const passDoublePress = (page: Page) => page.evaluate(() => window.skipTime(500));

/**
 * What a press has opened or closed is out of reach for a moment, in case a second press follows.
 * Members aren't as quick as the next step of a test, which goes on once that moment is skipped.
 * Only a double press, a single step, still meets the shield.
 */
export const skipPressShields = (page: Page) =>
  page.addLocatorHandler(
    page.getByTestId(PRESS_SHIELD).first(),
    async (shield) => {
      await shield.evaluateAll(([element]) => {
        window.skipTime(500);
        element?.remove();
      });
    },
    { noWaitAfter: true },
  );

/** For tests of the shields themselves. */
export const keepPressShields = (page: Page) =>
  page.removeLocatorHandler(page.getByTestId(PRESS_SHIELD).first());
