import type { CSSProperties, ReactElement } from 'react';
import { createPortal } from 'react-dom';

// Browsers draw modals at the end of the page, at a height of 9999.
const layer: CSSProperties = {
  position: 'fixed',
  inset: 0,
  zIndex: 10_000,
  pointerEvents: 'none',
};

/** Draws its content over everything, open modals included. */
export const OnTop = ({ children }: { children: ReactElement }) =>
  createPortal(<div style={layer}>{children}</div>, document.body);
