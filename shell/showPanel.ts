/**
 * Puts the controls of the simulated phone beside its frame, or over the lower
 * half of a page that is as narrow as a phone itself.
 */
export async function showPanel(frame?: HTMLIFrameElement) {
  const { openPanel } = await import('~/platform/device/panel');
  const container = document.createElement('aside');
  Object.assign(container.style, {
    background: '#fff',
    boxSizing: 'border-box',
    font: '13px system-ui, sans-serif',
    overflow: 'auto',
    padding: '0 16px',
  });
  const place = frame
    ? { borderRadius: '12px', height: `${frame.height}px`, marginLeft: '32px', width: '340px' }
    : { bottom: '0', height: '45%', left: '0', position: 'fixed', right: '0', zIndex: '1' };
  Object.assign(container.style, place);
  document.body.append(container);
  openPanel(container, () => (frame ? frame.contentWindow : window));
}
