import type { setModalShown as Android } from './setModalShown';

/** Modals lie at the end of the page. Hidden like this, their content keeps its size. */
export const setModalShown: typeof Android = (modal, isShown) => {
  const layer = (modal as unknown as HTMLElement | null)?.closest<HTMLElement>('body > *');
  if (layer) layer.style.visibility = isShown ? '' : 'hidden';
};
