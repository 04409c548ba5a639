const WIDTH = 390;
/** Of a phone, or what a low window has. */
const HEIGHT = 'min(844px, 100vh)';

const FRAME_STYLE = {
  background: '#ffffff',
  border: 'none',
  borderRadius: '32px',
  boxShadow: '0 12px 48px rgba(0, 0, 0, 0.25)',
  flexShrink: '0',
  height: HEIGHT,
};

const PAGE_STYLE = {
  alignItems: 'center',
  background: '#e9e7e3',
  display: 'flex',
  gap: '32px',
  justifyContent: 'center',
  minHeight: '100vh',
  overflow: 'auto',
};

const PANEL_STYLE = { height: HEIGHT, overflow: 'auto', width: '360px' };

/**
 * On a wide window the app stands in a frame of a phone's size: its layouts ask
 * for the size of the window, and its dialogs cover the whole page. With the
 * address parameter "panel" the controls of the simulated phone stand beside it.
 */
export function showPhoneFrame() {
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; clipboard-read; clipboard-write; geolocation';
  frame.width = String(WIDTH);
  Object.assign(frame.style, FRAME_STYLE);
  Object.assign(document.body.style, PAGE_STYLE);
  document.getElementById('root')?.replaceWith(frame);
  const isAsked = new URLSearchParams(window.location.search).has('panel');
  if (process.env.EXPO_PUBLIC_DEMO && isAsked) showPanel(frame);
}

async function showPanel(frame: HTMLIFrameElement) {
  const panel = document.createElement('aside');
  Object.assign(panel.style, PANEL_STYLE);
  frame.after(panel);
  const { openPanel } = await import('~/platform/device/panel');
  openPanel(panel, () => frame.contentWindow);
}
