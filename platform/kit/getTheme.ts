import { cardsTheme } from './cards/theme';
import { containersTheme } from './containers/theme';
import { dialogsTheme } from './dialogs/theme';
import { engineTheme } from './engine/theme';
import type { Style } from './engine/types';
import { feedbackTheme } from './feedback/theme';
import { htmlTheme } from './html/theme';
import { inputsTheme } from './inputs/theme';
import { mapsTheme } from './maps/theme';
import { mediaTheme } from './media/theme';
import { pagingTheme } from './paging/theme';
import { pickersTheme } from './pickers/theme';
import { picturesTheme } from './pictures/theme';
import { scrollingTheme } from './scrolling/theme';
import { sheetsTheme } from './sheets/theme';
import { textsTheme } from './texts/theme';

/** The base theme: every kit component's entry, built from the current theme variables. */
export const getTheme = (): Style => ({
  ...engineTheme(),
  ...containersTheme(),
  ...textsTheme(),
  ...picturesTheme(),
  ...scrollingTheme(),
  ...dialogsTheme(),
  ...feedbackTheme(),
  ...inputsTheme(),
  ...pagingTheme(),
  ...sheetsTheme(),
  ...htmlTheme(),
  ...pickersTheme(),
  ...cardsTheme(),
  ...mapsTheme(),
  ...mediaTheme(),
});
