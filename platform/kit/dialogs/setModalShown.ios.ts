import type { setModalShown as Android } from './setModalShown';

// As a prop of React's, it would take the content away for good.
export const setModalShown: typeof Android = (modal, isShown) =>
  modal?.setNativeProps({ visible: isShown });
