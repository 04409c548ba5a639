const WIDTH = 390;
const HEIGHT = 844;

/**
 * On a wide window the app stands in a frame of a phone's size: its layouts ask
 * for the size of the window, and its dialogs cover the whole page.
 */
export function showPhoneFrame(): HTMLIFrameElement {
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; clipboard-read; clipboard-write; geolocation';
  frame.width = String(WIDTH);
  frame.height = String(HEIGHT);
  Object.assign(frame.style, {
    border: 'none',
    borderRadius: '32px',
    boxShadow: '0 12px 48px rgba(0, 0, 0, 0.25)',
    flexShrink: '0',
  });
  Object.assign(document.body.style, {
    alignItems: 'center',
    background: '#e9e7e3',
    display: 'flex',
    justifyContent: 'center',
    minHeight: '100vh',
    overflow: 'auto',
  });
  document.getElementById('root')?.replaceWith(frame);
  return frame;
}
