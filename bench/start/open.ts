export const TAB = '[data-testid^="tabBarItem."]';
export const REWARD = '[data-testid^="reward.item."]';
/** Shows the rewards, too, which stand below the dashboard's other entries. */
export const TALL = '2400px';

/** Opens a page of its own, as tall as needed, and waits until it shows what is looked for. */
export const open = (page: string, selector: string, height = '100%') =>
  new Promise<Document>((resolve) => {
    const frame = document.createElement('iframe');
    frame.src = `/${page}`;
    Object.assign(frame.style, { width: '100%', height, border: 'none' });
    document.body.append(frame);
    const look = () => {
      const shown = frame.contentDocument;
      if (shown?.querySelector(selector)) resolve(shown);
      else requestAnimationFrame(look);
    };
    look();
  });

/** The next page opened is a first start again. */
export function forget() {
  document.body.replaceChildren();
  localStorage.clear();
  sessionStorage.clear();
}
