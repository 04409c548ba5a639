/** Opens a page of its own, as tall as needed, and waits until it shows what is looked for. */
export const open = (name: string, selector: string, height = '100%') =>
  new Promise<void>((resolve) => {
    const frame = document.createElement('iframe');
    frame.src = `/start/${name}`;
    Object.assign(frame.style, { width: '100%', height, border: 'none' });
    document.body.replaceChildren(frame);
    const look = () =>
      frame.contentDocument?.querySelector(selector) ? resolve() : requestAnimationFrame(look);
    look();
  });

/** The next page opened is a first start again. */
export function forget() {
  document.body.replaceChildren();
  localStorage.clear();
  sessionStorage.clear();
}
