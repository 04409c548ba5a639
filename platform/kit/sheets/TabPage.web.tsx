import type { TabPage as phones } from './TabPage';

const noBox = { display: 'contents' };

/** The keyboard must not reach the pages beside the shown one: the browser would scroll to them. */
export const TabPage: typeof phones = ({ isShown, children }) => (
  <div inert={!isShown} style={noBox}>
    {children}
  </div>
);
