import type { raiseModal as phones } from './raiseModal';

/** Each modal has its place at the end of the page since it was first drawn, open or not. */
export const raiseModal: typeof phones = (modal) => {
  const layer = (modal as unknown as HTMLElement).closest('body > *');
  let above = layer?.nextElementSibling;
  while (above && !above.hasChildNodes()) above = above.nextElementSibling;
  if (layer && above) document.body.append(layer);
};
