import { compare } from './compare';

/** Opens a page of its own and waits until it shows what is looked for. */
const open = (name: string, selector: string) =>
  new Promise<void>((resolve) => {
    const frame = document.createElement('iframe');
    frame.src = `/start/${name}`;
    Object.assign(frame.style, { width: '100%', height: '100%', border: 'none' });
    document.body.replaceChildren(frame);
    const look = () =>
      frame.contentDocument?.querySelector(selector) ? resolve() : requestAnimationFrame(look);
    look();
  });

compare({
  title: 'opening the app to its first tab',
  against: 'an empty root component with the same libraries',
  atMost: 1.5,
  turns: 15,
  ours: () => open('app', '[data-testid^="tabBarItem."]'),
  theirs: () => open('emptyRoot', '[data-testid="empty"]'),
  after() {
    document.body.replaceChildren();
    localStorage.clear();
    sessionStorage.clear();
  },
});
