import type { Style } from '~/platform/kit';
import { getContentStyles } from './styles/content';
import { getControlStyles } from './styles/controls';
import { getFilterStyles } from './styles/filters';
import { getNavigationStyles } from './styles/navigation';
import { getOverlayStyles } from './styles/overlays';

/** The entries of the components that every feature is built from. */
export const createStyles = (): Style => ({
  ...getControlStyles(),
  ...getContentStyles(),
  ...getFilterStyles(),
  ...getNavigationStyles(),
  ...getOverlayStyles(),
});
