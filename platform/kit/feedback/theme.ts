import type { Style } from '../engine/types';

export const feedbackTheme = (): Style => ({
  'trellik.ui.ModalLayer': { flex: 1, justifyContent: 'center' },
});
